import { valibotResolver } from '@hookform/resolvers/valibot';
import { useEffect, useEffectEvent, useState } from 'react';
import { useForm } from 'react-hook-form';
import type { DeliveryAddress } from '~/client/localState';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useApp } from '~/contexts/app/AppProvider';
import { translate } from '~/i18n/translate';
import { useRouter } from '~/navigation/useRouter';
import { AddressFormSchema } from './AddressFormSchema';
import {
  addressDefaultValues,
  addressParser,
  movesAddress,
  pointValues,
  type AddressFormValues,
} from './addressValues';
import { handedValues } from './handedValues';
import { usePostalCode } from './usePostalCode';

interface AddressFormOptions {
  /** The stored address to edit. */
  currentAddress?: DeliveryAddress | null;
  /** It is still on its way. */
  isLoading?: boolean;
}

/** Gives the screen time to slide in before the fields are drawn. */
const drawDelay = 100;

export type AddressForm = ReturnType<typeof useAddressForm>;

/** An address that a screen asks for; `AddressFields` shows it. It keeps its values while they aren't shown. */
export function useAddressForm({ currentAddress, isLoading = false }: AddressFormOptions = {}) {
  const { query = {} } = useRouter<{ address: string; saveOnCache: string }>();
  const { company } = useApp();
  const { showSnackbar } = useSnackBar();
  const form = useForm<AddressFormValues>({
    resolver: valibotResolver(AddressFormSchema),
    mode: 'all',
    defaultValues: addressDefaultValues,
  });
  const { control, formState, handleSubmit, setFocus, setValue } = form;
  const { start, resetForm, setCityNameIsEnabled, ...postalCode } = usePostalCode(form);
  const hasMoved = movesAddress(formState.dirtyFields);
  const addressId = currentAddress?.id ?? null;
  const [drawnId, setDrawnId] = useState<string | null>();

  const showAddress = useEffectEvent(() => {
    const values = addressParser(currentAddress);
    if (!values) return;
    setCityNameIsEnabled(true);
    start({ ...values, id: currentAddress?.id, ...pointValues(currentAddress?.coordinates) });
  });
  useEffect(() => {
    showAddress();
    const timer = setTimeout(() => setDrawnId(addressId), drawDelay);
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
    ...postalCode,
    /** False until the fields can be drawn. */
    fetched: drawnId === addressId && !isLoading,
    // a new postal code and the earlier one's street are no address
    isValid: formState.isValid && !postalCode.isPostalCodeLoading,
    /** What is changed while the address is on its way would be lost: the fields are locked. */
    isSubmitting: formState.isSubmitting && formState.isValid,
    /** The retailer goes by the place on the map, and the address has none that is sure to be its own. */
    revalidateCoords: Boolean(company?.filterByGeoLocalization) && (!hasPoint || hasMoved),

    /** As any form's: shows what is wrong, or hands on the values. */
    handleSubmit: (onValid: (values: AddressFormValues) => unknown) =>
      handleSubmit((values) => onValid(hasMoved ? { ...values, ...pointValues(null) } : values)),
  };
}
