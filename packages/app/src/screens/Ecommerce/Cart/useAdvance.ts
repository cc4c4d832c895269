import { useState } from 'react';
import { client } from '~/client/client';
import { errorMessage } from '~/client/errorMessage';
import { inTime } from '~/client/inTime';
import { formatAddressGraphql } from '~/components/address/AddressForm/geocodingText';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useApp } from '~/contexts/app/AppProvider';
import type { Cart } from '~/rules/product';
import { useCart } from '~/contexts/cart/CartProvider';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useUpdateConsumerAddressMutation } from '~/graphql/addresses/updateConsumerAddress';
import { ME_QUERY } from '~/graphql/consumer/me';
import { useOneAtATime } from '~/hooks/useOneAtATime';
import { useNavigation } from '~/navigation/library';
import { useNavigator } from '~/navigation/useNavigator';
import { translate } from '~/i18n/translate';
import type { Position } from '~/platform/position';
import { Service, useInjection } from '~/services';
import { mapsKeyOf } from '~/services/location/maps';
import { AppError } from '~/utils/AppError';
import { advanceStep } from './advanceStep';
import type { DeliveryRegion } from './components/SelectRegionBottomSheet/Region';

interface Options {
  /** Whether the cart reaches the store's minimum order. */
  isEnough: (cart: Cart) => boolean;
  openMap: () => void;
  closeMap: () => void;
  askForRegion: () => void;
}

/** Opens the checkout, after the steps that are still missing. Nothing opens once the customer has left the cart. */
export function useAdvance({ isEnough, openMap, closeMap, askForRegion }: Options) {
  const { company } = useApp();
  const { refetchCart, whenAtRest, saveCartDeliveryType } = useCart();
  const { favoriteStore: store, favoriteDeliveryType: deliveryType, ...session } = useConsumer();
  const { addressData: address, saveAddressCache } = session;
  const geocoding = useInjection(Service.Geocoding);
  const [updateAddress] = useUpdateConsumerAddressMutation();
  const { showSnackbar } = useSnackBar();
  const navigation = useNavigation();
  const { navigate, push } = useNavigator();
  const [coordinates, setCoordinates] = useState<Position | null>(null);
  const [regions, setRegions] = useState<readonly DeliveryRegion[]>([]);

  /** Runs an action. The function that it returns opens the next step, unless the customer has left the cart. */
  const [run, isAdvancing] = useOneAtATime(async (action: () => Promise<(() => void) | undefined>) => {
    try {
      const openNextStep = await inTime(action);
      if (navigation.isFocused()) openNextStep?.();
    } catch (error) {
      showSnackbar(errorMessage(error), 'danger');
    }
  });

  /** Waits until every tap is saved. If the cart still belongs to another store, it is loaded again. */
  async function settledCart() {
    const cart = await whenAtRest();
    return cart && cart.storeId !== store?.ecommerceId ? refetchCart() : cart;
  }

  async function confirmPoint() {
    if (!address) return undefined;
    const point = await geocoding.getLocation(formatAddressGraphql(address), mapsKeyOf(company));
    return () => {
      setCoordinates(point);
      openMap();
    };
  }

  async function saveDelivery() {
    const saved = await saveCartDeliveryType();
    const offered = saved?.saveCartDeliveryType?.availableRegions;
    if (!offered?.length) return () => navigate('checkout');
    return () => {
      setRegions(offered);
      askForRegion();
    };
  }

  return {
    isAdvancing,
    coordinates,
    regions,

    onPressAdvanceButton: () =>
      run(async () => {
        const cart = await settledCart();
        if (cart && !isEnough(cart)) return undefined; // a tap was refused, and the warning shows by now
        switch (advanceStep({ cart, store, deliveryType, address })) {
          case 'chooseAddress':
            throw new AppError(translate('screen.cart.select_address'));
          case 'confirmPoint':
            return confirmPoint();
          case 'saveDelivery':
            return saveDelivery();
          case 'moveCart':
            // the cart's changed items open a sheet that asks whether to move the cart to this store
            if (!cart?.changedCartItems?.length) throw new Error('Another store keeps the cart');
        }
        return undefined;
      }),

    onConfirmMapViewSheet: (point: Position) =>
      run(async () => {
        closeMap();
        if (!address) return undefined;
        const { id, main } = address;
        await updateAddress({ variables: { data: { id, coordinates: point, main } } });
        saveAddressCache({ ...address, coordinates: point });
        // the answer doesn't contain the saved address, which other screens show
        client.query({ query: ME_QUERY }).catch(console.warn);
        await saveCartDeliveryType();
        return () => push('checkout');
      }),
  };
}
