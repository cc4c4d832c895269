/*
 * Shares the state of the address form, the map and the saving through a context. The form reports
 * its status upwards and hands over a submit function, which onSubmit calls to get the values.
 * They are then either saved at once or parked until the customer confirms the point on the map.
 */
import { createContext, useContext, useRef, useState, type PropsWithChildren } from 'react';
import { errorMessage } from '~/client/errorMessage';
import {
  AddressFormProvider,
  type AddressFormStatus,
} from '~/components/address/AddressForm/AddressFormProvider';
import { pointValues, type AddressFormValues } from '~/components/address/AddressForm/addressValues';
import type { SubmitHandle } from '~/components/kit/FormBlock/formBlock';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import type { Position } from '~/platform/position';
import { useGetCoords } from './useGetCoords';
import { useSaveAddress } from './useSaveAddress';

function useAddressEditValue(status: AddressFormStatus | undefined) {
  const { showSnackbar } = useSnackBar();
  const { isSaved, saveAddress, ...address } = useSaveAddress();
  const { getLocation, showMap, coordinates, onChangeShowMap } = useGetCoords();
  const [saving, setSaving] = useState(false);
  const addressFormSubmitEventRef = useRef<SubmitHandle<AddressFormValues>>(undefined);
  // Values that wait for the map. A ref is enough, since nothing on the screen shows them.
  const pendingValues = useRef<AddressFormValues>(undefined);

  // Errors end here as a snackbar, so callers don't see a rejection, and the finally block unlocks
  // the form in both cases.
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
    addressFormSubmitEventRef,
    saving,
    formIsValid: status?.isValid ?? false,
    showAddressMap: showMap,
    setShowAddressMap: onChangeShowMap,
    coordinates,

    async onSubmit() {
      // A form that hasn't registered its submit function and one that rejects both give
      // undefined.
      const values = await addressFormSubmitEventRef.current?.().catch(() => undefined);
      if (!values) return; // the form shows what is wrong
      await save(async () => {
        if (isSaved(values) || !status?.revalidateCoords) return saveAddress(values);
        // Stored before the lookup, because getLocation opens the map and handleConfirmCoords then
        // reads the values from here.
        pendingValues.current = values;
        await getLocation(values);
      });
    },

    async handleConfirmCoords(point: Position) {
      onChangeShowMap(false);
      // the button can be pressed again while the map slides away
      const values = pendingValues.current;
      // Cleared before the save is awaited, so a second press finds nothing to save.
      pendingValues.current = undefined;
      // The typed values go along unchanged, since isSaved later compares the form with them; only
      // the second argument has the confirmed point.
      if (values) await save(() => saveAddress(values, { ...values, ...pointValues(point) }));
    },
  };
}

const AddressEditContext = createContext({} as ReturnType<typeof useAddressEditValue>);

export const useAddressEdit = () => useContext(AddressEditContext);

/** Stands above the screen's frame, as the form's own provider does: what was typed outlives the offline notice. */
export function AddressEditProvider({ children }: PropsWithChildren) {
  const [status, setStatus] = useState<AddressFormStatus>();
  // The status makes a round trip: the form provider below sets it, and this render turns it into
  // formIsValid and the choice between map and save.
  const value = useAddressEditValue(status);
  const { addressFormSubmitEventRef, currentAddress, isLoading } = value;
  return (
    <AddressEditContext value={value}>
      <AddressFormProvider
        show
        currentAddress={currentAddress}
        isLoading={isLoading}
        onFormStatusChange={setStatus}
        onSubmit={(submit) => {
          addressFormSubmitEventRef.current = submit;
        }}
      >
        {children}
      </AddressFormProvider>
    </AddressEditContext>
  );
}
