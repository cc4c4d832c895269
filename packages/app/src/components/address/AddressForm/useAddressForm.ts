import { valibotResolver } from '@hookform/resolvers/valibot';
import { useEffect, useEffectEvent, useState } from 'react';
import { useForm } from 'react-hook-form';
import type { DeliveryAddress } from '~/client/localState';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useApp } from '~/contexts/app/AppProvider';
import { useLookup } from '~/hooks/useLookup';
import { translate } from '~/i18n/translate';
import { useRouter } from '~/navigation/useRouter';
import { Service, useInjection, type FoundAddress } from '~/services';
import { AddressFormSchema } from './AddressFormSchema';
import {
  addressDefaultValues,
  addressParser,
  movesAddress,
  pointValues,
  type AddressFormValues,
} from './addressValues';
import { handedValues } from './handedValues';

interface AddressFormOptions {
  /** The stored address to edit. */
  currentAddress?: DeliveryAddress | null;
  /** It is still on its way. */
  isLoading?: boolean;
}

/** Gives the screen time to slide in before the fields are drawn. */
const drawDelay = 100;
const lookupDelay = 200;

const valuesFound = ({ id, street, neighborhood, city }: FoundAddress) => {
  const { federativeUnit } = city.state;
  return {
    street,
    neighborhood,
    federativeUnit,
    cityName: [city.name, federativeUnit].filter(Boolean).join(', '),
    cityId: id,
  };
};

export type AddressForm = ReturnType<typeof useAddressForm>;

/** An address that a screen asks for; `AddressFields` shows it. It keeps its values while they aren't shown. */
export function useAddressForm({ currentAddress, isLoading = false }: AddressFormOptions = {}) {
  const { query = {} } = useRouter<{ address: string; saveOnCache: string }>();
  const { company } = useApp();
  const { showSnackbar } = useSnackBar();
  const postalCodes = useInjection(Service.PostalCode);
  const { isPending, lookUp, cancel } = useLookup(lookupDelay);
  const { control, formState, handleSubmit, reset, setFocus, setValue } = useForm<AddressFormValues>({
    resolver: valibotResolver(AddressFormSchema),
    mode: 'all',
    defaultValues: addressDefaultValues,
  });
  const hasMoved = movesAddress(formState.dirtyFields);
  const addressId = currentAddress?.id ?? null;
  const [drawnId, setDrawnId] = useState<string | null>();
  const [cityNameIsEnabled, setCityNameIsEnabled] = useState(true);

  const start = (values: AddressFormValues) => {
    cancel();
    reset(values);
  };
  const resetForm = (postalCode = '') => start({ ...addressDefaultValues, postalCode });

  const showAddress = useEffectEvent(() => {
    const values = addressParser(currentAddress);
    if (values) start({ ...values, id: currentAddress?.id, ...pointValues(currentAddress?.coordinates) });
  });
  useEffect(() => {
    showAddress();
    const timer = setTimeout(() => {
      if (addressId) setCityNameIsEnabled(true);
      setDrawnId(addressId);
    }, drawDelay);
    return () => clearTimeout(timer);
  }, [addressId]);

  const showHandedAddress = useEffectEvent(() => {
    if (!query.address) return;
    try {
      start(handedValues(query.address));
    } catch {
      showSnackbar(translate('errors.unexpected'), 'danger');
    }
  });
  useEffect(() => showHandedAddress(), []);

  const startEmpty = useEffectEvent(resetForm);
  useEffect(() => {
    if (query.saveOnCache) startEmpty();
  }, [query.saveOnCache]);

  const hasPoint = Boolean(pointValues(currentAddress?.coordinates).coordinates);

  return {
    control,
    setFocus,
    setValue,
    /** False until the fields can be drawn. */
    fetched: drawnId === addressId && !isLoading,
    isPostalCodeLoading: isPending,
    /** The postal code says which city it is; otherwise the customer picks state and city. */
    cityNameIsEnabled,
    // a new postal code and the earlier one's street are no address
    isValid: formState.isValid && !isPending,
    /** The retailer goes by the place on the map, and the address has none that is sure to be its own. */
    revalidateCoords: Boolean(company?.filterByGeoLocalization) && (!hasPoint || hasMoved),

    /** As any form's: shows what is wrong, or hands on the values. */
    handleSubmit: (onValid: (values: AddressFormValues) => unknown) =>
      handleSubmit((values) => onValid(hasMoved ? { ...values, ...pointValues(null) } : values)),

    onPostalCodeChange(text: string) {
      if (!text) return resetForm();
      if (text.length < 9) return cancel();
      lookUp(
        () => postalCodes.getAddress(text),
        (address) => {
          setCityNameIsEnabled(Boolean(address));
          if (!address) return resetForm(text);
          for (const [name, value] of Object.entries(valuesFound(address))) {
            setValue(name as keyof AddressFormValues, value, { shouldValidate: true, shouldDirty: true });
          }
        },
      );
    },
  };
}
