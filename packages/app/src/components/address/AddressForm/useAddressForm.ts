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
import { usePostalCode, type PostalCodeOptions } from './usePostalCode';

interface AddressFormOptions extends PostalCodeOptions {
  /** The stored address to edit. */
  currentAddress?: DeliveryAddress | null;
  /** Whether the stored address is still loading. */
  isLoading?: boolean;
}

/** Gives the screen time to slide in before the fields are drawn. */
const drawDelay = 100;

export type AddressForm = ReturnType<typeof useAddressForm>;

/** The state of an address form, which `AddressFields` shows. It keeps its values while the fields are unmounted. */
export function useAddressForm({ currentAddress, isLoading = false, ...options }: AddressFormOptions = {}) {
  const { query = {} } = useRouter<'address_form'>();
  const { company } = useApp();
  const { showSnackbar } = useSnackBar();
  const form = useForm<AddressFormValues>({
    resolver: valibotResolver(AddressFormSchema),
    mode: 'all',
    defaultValues: addressDefaultValues,
  });
  const { control, formState, handleSubmit, setFocus, setValue } = form;
  const { start, resetForm, setCityNameIsEnabled, ...postalCode } = usePostalCode(form, options);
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

  const startEmpty = useEffectEvent(() => currentAddress || resetForm());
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
    // while a new postal code is looked up, the form still holds the street of the old one
    isValid: formState.isValid && !postalCode.isPostalCodeLoading,
    /** Locks the fields while the address is being saved: a change would be lost. */
    isSubmitting: formState.isSubmitting && formState.isValid,
    /**
     * Whether the address has to be found on the map: the retailer chooses stores by position, and the address has no
     * point or has been changed since.
     */
    revalidateCoords: Boolean(company?.filterByGeoLocalization) && (!hasPoint || hasMoved),

    /** Like the form library's own, but an address that has been changed loses its old point on the map. */
    handleSubmit: (onValid: (values: AddressFormValues) => unknown) =>
      handleSubmit((values) => onValid(hasMoved ? { ...values, ...pointValues(null) } : values)),
  };
}
