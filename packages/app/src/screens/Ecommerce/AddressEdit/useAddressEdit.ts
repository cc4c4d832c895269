import { useState } from 'react';
import { errorMessage } from '~/client/errorMessage';
import { pointValues, type AddressFormValues } from '~/components/address/AddressForm/addressValues';
import { useAddressForm } from '~/components/address/AddressForm/useAddressForm';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import type { Position } from '~/platform/position';
import { useGetCoords } from './useGetCoords';
import { useSaveAddress } from './useSaveAddress';

export type AddressEdit = ReturnType<typeof useAddressEdit>;

/** Takes an address from its form to the stores that serve it. */
export function useAddressEdit() {
  const { showSnackbar } = useSnackBar();
  const { isSaved, saveAddress, currentAddress, isLoading, ...address } = useSaveAddress();
  const { getLocation, showMap, coordinates, onChangeShowMap } = useGetCoords();
  const [saving, setSaving] = useState(false);
  const [waitingForPoint, setWaitingForPoint] = useState<AddressFormValues>();
  const addressForm = useAddressForm({ currentAddress, isLoading });

  async function save(action: () => Promise<void>) {
    setSaving(true);
    try {
      await action();
    } catch (error) {
      showSnackbar(errorMessage(error), 'danger');
    } finally {
      setSaving(false);
    }
  }

  return {
    ...address,
    addressForm,
    saving,
    showAddressMap: showMap,
    setShowAddressMap: onChangeShowMap,
    coordinates,

    onSubmit: addressForm.handleSubmit((values) =>
      save(async () => {
        if (isSaved(values) || !addressForm.revalidateCoords) return saveAddress(values);
        setWaitingForPoint(values);
        await getLocation(values);
      }),
    ),

    async handleConfirmCoords(point: Position) {
      onChangeShowMap(false);
      // the button can be pressed again while the map slides away
      if (!waitingForPoint) return;
      setWaitingForPoint(undefined);
      await save(() => saveAddress(waitingForPoint, { ...waitingForPoint, ...pointValues(point) }));
    },
  };
}
