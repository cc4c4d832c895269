import { useRef, useState } from 'react';
import { cacheHelper } from '~/client/cacheHelper';
import { client } from '~/client/client';
import { TYPED_ADDRESS_QUERY, type DeliveryAddress } from '~/client/localState';
import { announceAddress, answerAskingSheet } from '~/components/address/AddressBottomSheet/newAddress';
import type { AddressFormValues } from '~/components/address/AddressForm/addressValues';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { usePurchaseNote } from '~/contexts/session/usePurchaseNote';
import { GET_ALL_STORES_QUERY } from '~/graphql/stores/getAllStores';
import { useNavigation } from '~/navigation/library';
import { useNavigator } from '~/navigation/useNavigator';
import { parseAddress } from './addressRecords';
import { saveStep } from './saveStep';
import { useAddressRecords } from './useAddressRecords';

interface Saved {
  typed: AddressFormValues;
  values: AddressFormValues;
  address: DeliveryAddress;
}

/** Saves an address, makes it the chosen one, and opens the stores that deliver to it. */
export function useSaveAddress() {
  const { navigate, back, params = {} } = useNavigator<'address_form'>();
  const navigation = useNavigation();
  const { isLoggedIn, addressData, saveAddressCache, handleChangeFavoriteDeliveryType } = useConsumer();
  const [, keepInvoiceAddress] = usePurchaseNote('invoiceAddress');
  const { currentAddress, isLoading, createAddress, updateAddress } = useAddressRecords(params.id);
  const [showNoStoresSheet, setShowNoStoresSheet] = useState(false);
  // what an earlier press has saved, if then no store was found or the request for the stores failed
  const saved = useRef<Saved>(undefined);
  const created = useRef<DeliveryAddress>(undefined);

  const storeParams = { firstTime: String(params.firstTime === 'true') };

  const record = () => currentAddress ?? created.current;
  const stepFor = (typed: AddressFormValues) =>
    saveStep({ typed, saved: saved.current?.typed, hasRecord: Boolean(record()) });

  async function persist(values: AddressFormValues, step: 'update' | 'create'): Promise<DeliveryAddress> {
    const known = record();
    if (!isLoggedIn) return parseAddress(values);
    if (step === 'update' && known) {
      await updateAddress(known.id, values);
      return parseAddress(values, known);
    }
    const address = await createAddress(values);
    created.current = address;
    cacheHelper.writeQuery(TYPED_ADDRESS_QUERY, { typedAddress: null });
    if (!navigation.isFocused()) return address;
    if (params.saveOnCache === 'false') {
      keepInvoiceAddress(address.id); // the page that asked is gone in the storefront
      answerAskingSheet(address);
    } else announceAddress(address);
    return address;
  }

  async function isServed({ coordinates, postalCode }: AddressFormValues) {
    const variables = { coordinates: coordinates ?? null, postalCode, pickup: null };
    const { data } = await client.query({ query: GET_ALL_STORES_QUERY, variables });
    return Boolean(data?.stores?.length);
  }

  return {
    currentAddress,
    isLoading,
    showNoStoresSheet,
    onCloseNoStoresSheet: () => setShowNoStoresSheet(false),

    /** Whether an earlier press has saved these values, so that only the stores have to be requested again. */
    isSaved: (typed: AddressFormValues) => stepFor(typed) === 'nothing',

    /** `values` are the typed ones with the position that the customer has confirmed on the map. */
    async saveAddress(typed: AddressFormValues, values = typed) {
      const step = stepFor(typed);
      if (step !== 'nothing') saved.current = { typed, values, address: await persist(values, step) };
      const done = saved.current;
      if (!done) return;

      const goesBack = params.origin === 'addressSheet' || params.origin === 'configuration';
      const canGoOn = goesBack || (await isServed(done.values));
      const isChosen = Boolean(addressData?.id) && addressData?.id === done.address.id;
      const isHere = navigation.isFocused();
      if (isChosen || (isHere && params.saveOnCache !== 'false')) saveAddressCache(done.address);

      if (!isHere) return; // a customer who has gone back finds the address in their list
      if (goesBack) back();
      else if (!canGoOn) setShowNoStoresSheet(true);
      else {
        // the customer may have chosen to pick up, because no store delivered to an earlier address
        handleChangeFavoriteDeliveryType('DELIVERY');
        const { postalCode, latitude = 0, longitude = 0 } = done.values;
        navigate('select_store', { ...storeParams, type: 'postalCode', postalCode, latitude, longitude });
      }
    },

    /** The saved address stays in the customer's list. What they type next is created as another address. */
    onFillAnother() {
      created.current = undefined;
      setShowNoStoresSheet(false);
    },

    onPickup() {
      setShowNoStoresSheet(false);
      handleChangeFavoriteDeliveryType('PICK_UP');
      navigate('select_store', storeParams);
    },
  };
}
