/*
 * Joins the form, the lookup of the position and the saving into what the screen needs. A submit
 * saves at once if the position needs no new check, and otherwise opens the map; confirming there
 * submits the form again with the chosen point. Both paths run through one `save`, which also
 * reports errors.
 */
import { useState } from 'react';
import { cacheHelper } from '~/client/cacheHelper';
import { errorMessage } from '~/client/errorMessage';
import { TYPED_ADDRESS_QUERY } from '~/client/localState';
import { pointValues } from '~/components/address/AddressForm/addressValues';
import { useAddressForm } from '~/components/address/AddressForm/useAddressForm';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useOneAtATime } from '~/hooks/useOneAtATime';
import { useNavigator } from '~/navigation/useNavigator';
import type { Position } from '~/platform/position';
import { useGetCoords } from './useGetCoords';
import { useSaveAddress } from './useSaveAddress';

export type AddressEdit = ReturnType<typeof useAddressEdit>;

/** The state of an address's form. The customer confirms the position on the map before the address is saved. */
export function useAddressEdit() {
  const { showSnackbar } = useSnackBar();
  const { isSaved, saveAddress, currentAddress, isLoading, ...address } = useSaveAddress();
  const { getLocation, showMap, coordinates, onChangeShowMap } = useGetCoords();
  const { params = {} } = useNavigator<'address_form'>();
  // Read once on mount, so clearing the typed address after a creation doesn't empty the form that
  // is still open. Editing by id or with a given address ignores it.
  const [typedAddress] = useState(() =>
    params.id || params.address ? null : cacheHelper.readQuery(TYPED_ADDRESS_QUERY)?.typedAddress,
  );
  const addressForm = useAddressForm({
    currentAddress: currentAddress ?? typedAddress,
    isLoading,
    beginsAddress: Boolean(typedAddress), // the customer may want to add another one
  });

  // Errors stop here as a snackbar, so the form's submit finishes normally and the customer can
  // press again.
  const [save] = useOneAtATime(async (action: () => Promise<void>) => {
    try {
      await action();
    } catch (error) {
      showSnackbar(errorMessage(error), 'danger');
    }
  });

  return {
    ...address,
    addressForm,
    showAddressMap: showMap,
    setShowAddressMap: onChangeShowMap,
    coordinates,

    onSubmit: addressForm.handleSubmit((values) =>
      save(async () => {
        // Values saved by an earlier press skip the map: after a failed request for the stores,
        // only that request is repeated.
        if (isSaved(values) || !addressForm.revalidateCoords) await saveAddress(values);
        else await getLocation(values);
      }),
    ),

    async handleConfirmCoords(point: Position) {
      // The map closes first and the save follows, so a later press finds showMap false.
      if (!showMap) return; // pressed again while the map slides away
      onChangeShowMap(false);
      // handleSubmit returns a function, hence the call at the end. The typed values stay the
      // first argument without the point, because isSaved compares them with the form's on the
      // next press.
      await addressForm.handleSubmit((values) =>
        save(() => saveAddress(values, { ...values, ...pointValues(point) })),
      )();
    },
  };
}
