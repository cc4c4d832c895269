/*
 * Holds an address form's state in a React context: the fields, the delayed postal code lookup and
 * what the screen is told. Values come from the stored address, from JSON in the route's
 * `address`, or from the customer; the first two go through `start`, which cancels the lookup
 * before it resets the form. Effects run in the order written, so at mount a handed address
 * replaces a stored one. The parent receives a submit function through `onSubmit` at mount, and
 * each change of status through `onFormStatusChange`.
 */
import { valibotResolver } from '@hookform/resolvers/valibot';
import {
  createContext,
  useContext,
  useEffect,
  useEffectEvent,
  useState,
  type PropsWithChildren,
} from 'react';
import { useForm } from 'react-hook-form';
import type { DeliveryAddress } from '~/client/localState';
import { useApp } from '~/contexts/app/AppProvider';
import { useLookup } from '~/hooks/useLookup';
import { useRouter } from '~/navigation/useRouter';
import { translate } from '~/i18n/translate';
import { Service, useInjection, type FoundAddress } from '~/services';
import { useFormBlock, type FormBlockProps } from '~/components/kit/FormBlock/formBlock';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { AddressFormSchema } from './AddressFormSchema';
import {
  addressDefaultValues,
  addressParser,
  movesAddress,
  pointValues,
  type AddressFormValues,
} from './addressValues';
import { handedValues } from './handedValues';

export interface AddressFormStatus {
  isDirty: boolean;
  /**
   * False while a postal code is being looked up, even if the schema accepts the values.
   */
  isValid: boolean;
  /** The retailer goes by the place on the map, and the address has none that is sure to be its own. */
  revalidateCoords: boolean;
}

export interface AddressFormProps extends FormBlockProps<AddressFormValues> {
  onFormStatusChange?: (status: AddressFormStatus) => void;
  /** The stored address to edit. */
  currentAddress?: DeliveryAddress | null;
  /** It is still on its way. */
  isLoading?: boolean;
}

/** Gives the screen time to slide in before the fields are drawn. */
const drawDelay = 100;
const lookupDelay = 200;

/**
 * "Campinas" and "SP" become "Campinas, SP"; the filter drops an empty part, so no comma is left
 * dangling.
 */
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

function useAddressFormValue({
  onSubmit,
  onFormStatusChange,
  currentAddress,
  isLoading = false,
  ...block
}: AddressFormProps) {
  const { query = {} } = useRouter<{ address: string; saveOnCache: string }>();
  const { company } = useApp();
  const { showSnackbar } = useSnackBar();
  const postalCodes = useInjection(Service.PostalCode);
  const { isPending, lookUp, cancel } = useLookup(lookupDelay);
  const form = useForm<AddressFormValues>({
    resolver: valibotResolver(AddressFormSchema),
    mode: 'all',
    defaultValues: addressDefaultValues,
  });
  // Reading these during render subscribes to them: the form library updates just the parts of
  // `formState` that are read.
  const { isDirty, dirtyFields } = form.formState;
  // a new postal code and the earlier one's street are no address
  const isValid = form.formState.isValid && !isPending;
  useFormBlock(block, isValid);
  const addressId = currentAddress?.id ?? null;
  // Starts as undefined, not null, so that `fetched` is false during the first delay even when
  // there is no stored address and `addressId` is null.
  const [drawnId, setDrawnId] = useState<string | null>();
  const [cityNameIsEnabled, setCityNameIsEnabled] = useState(true);

  // The values passed to `reset` become the new defaults, so afterwards nothing counts as dirty
  // until the next change.
  const start = (values: AddressFormValues) => {
    cancel();
    form.reset(values);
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
    // If the address changes within the delay, the earlier timer must not mark the former id as
    // drawn.
    return () => clearTimeout(timer);
  }, [addressId]);

  const showHandedAddress = useEffectEvent(() => {
    if (!query.address) return;
    try {
      // `handedValues` throws before `start` is entered, so broken JSON leaves the form as it was.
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

  // Runs once, at mount. The promise resolves with the checked values, and rejects without a
  // reason if the schema refuses them.
  const giveHandle = useEffectEvent(() =>
    onSubmit(
      () =>
        new Promise((resolve, reject) => {
          const finish = form.handleSubmit(
            (values) => {
              // Read from `form` at submission: this closure dates from the first render, whose
              // `dirtyFields` would be out of date.
              const hasMoved = movesAddress(form.formState.dirtyFields);
              resolve(hasMoved ? { ...values, ...pointValues(null) } : values);
            },
            () => reject(),
          );
          void finish();
        }),
    ),
  );
  useEffect(() => giveHandle(), []);

  const hasPoint = Boolean(pointValues(currentAddress?.coordinates).coordinates);
  // With the filter on, a stored point of -22.9, -47 and a changed complement give false; a
  // changed number, or a latitude of 0, gives true.
  const revalidateCoords =
    Boolean(company?.filterByGeoLocalization) && (!hasPoint || movesAddress(dirtyFields));
  const tellStatus = useEffectEvent((status: AddressFormStatus) => onFormStatusChange?.(status));
  useEffect(() => tellStatus({ isDirty, isValid, revalidateCoords }), [isDirty, isValid, revalidateCoords]);

  return {
    form,
    show: block.show,
    fetched: drawnId === addressId && !isLoading,
    isPostalCodeLoading: isPending,
    /** The postal code says which city it is; otherwise the customer picks state and city. */
    cityNameIsEnabled,

    onPostalCodeChange(text: string) {
      if (!text) return resetForm();
      // "13101-20" has 8 characters, so a lookup for the code as it stood before is dropped and
      // the other fields stay.
      if (text.length < 9) return cancel();
      lookUp(
        () => postalCodes.getAddress(text),
        (address) => {
          setCityNameIsEnabled(Boolean(address));
          if (!address) return resetForm(text);
          // House number, complement and type aren't among the found values, so what was typed
          // there stays.
          for (const [name, value] of Object.entries(valuesFound(address))) {
            form.setValue(name as keyof AddressFormValues, value, {
              shouldValidate: true,
              shouldDirty: true,
            });
          }
        },
      );
    },
  };
}

/**
 * Outside the provider `useAddressForm` returns this empty object, so its members are undefined
 * there and no error points to the missing provider.
 */
const AddressFormContext = createContext({} as ReturnType<typeof useAddressFormValue>);

/** Above a screen's frame it keeps what was typed while the frame shows that the phone is offline. */
export const AddressFormProvider = ({ children, ...props }: PropsWithChildren<AddressFormProps>) => (
  <AddressFormContext value={useAddressFormValue(props)}>{children}</AddressFormContext>
);

export const useAddressForm = () => useContext(AddressFormContext);
