import { useRef, useState } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useLookup } from '~/hooks/useLookup';
import { translate } from '~/i18n/translate';
import { Service, UnknownPostalCodeError, useInjection, type FoundAddress } from '~/services';
import { addressDefaultValues, type AddressFormValues } from './addressValues';

const lookupDelay = 200;

/** Whether a masked postal code has all its digits. */
const isComplete = (postalCode: string) => postalCode.length >= 9;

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

export interface PostalCodeOptions {
  /** Whether each postal code begins a new address: the former house number goes. */
  beginsAddress?: boolean;
  /** Whether the customer reads that a postal code is unknown. */
  tellsUnknown?: boolean;
}

/** Looks up the postal code that the customer types, and fills in the rest of the address. */
export function usePostalCode(
  { getValues, reset, resetField, setValue }: UseFormReturn<AddressFormValues>,
  { beginsAddress = false, tellsUnknown = false }: PostalCodeOptions,
) {
  const { showSnackbar } = useSnackBar();
  const postalCodes = useInjection(Service.PostalCode);
  const { isPending, lookUp, cancel } = useLookup(lookupDelay);
  const [cityNameIsEnabled, setCityNameIsEnabled] = useState(true);
  const [failedPostalCode, setFailedPostalCode] = useState<string>();
  /** The values that came with the last postal code, to tell them from what the customer has typed since. */
  const former = useRef<Partial<AddressFormValues>>({});
  /** The complete postal code that the form's address belongs to, or an empty text. */
  const lastPostalCode = useRef('');

  const start = (values: AddressFormValues) => {
    cancel();
    former.current = values;
    lastPostalCode.current = isComplete(values.postalCode) ? values.postalCode : '';
    reset(values);
  };
  const resetForm = (postalCode = '') => start({ ...addressDefaultValues, postalCode });

  async function find(postalCode: string) {
    try {
      return valuesFound(await postalCodes.getAddress(postalCode));
    } catch (error) {
      if (error instanceof UnknownPostalCodeError) return 'unknown';
      throw error;
    }
  }

  function fill(found: ReturnType<typeof valuesFound>) {
    former.current = found;
    for (const [name, value] of Object.entries(found)) {
      setValue(name as keyof AddressFormValues, value, { shouldValidate: true, shouldDirty: true });
    }
  }

  /** Clears what belonged to the last postal code's house, before the customer types the new one's. */
  function beginAddress() {
    for (const name of ['number', 'complement', 'type'] as const)
      resetField(name, { defaultValue: addressDefaultValues[name] });
  }

  /** Clears the city and street of the last postal code, and keeps what the customer has typed since. */
  function keepTyped() {
    const { street, neighborhood, ...typed } = getValues();
    const unlessFormer = (value: string, before?: string) => (value === before ? '' : value);
    const values = {
      ...typed,
      street: unlessFormer(street, former.current.street),
      neighborhood: unlessFormer(neighborhood, former.current.neighborhood),
      cityName: '',
      cityId: '',
      federativeUnit: '',
    };
    reset(values, { keepDefaultValues: true });
  }

  function onPostalCodeChange(text: string) {
    setFailedPostalCode(undefined);
    if (!text) return resetForm();
    if (!isComplete(text)) return cancel();
    if (beginsAddress && lastPostalCode.current && text !== lastPostalCode.current) beginAddress();
    lastPostalCode.current = text;
    lookUp(
      () => find(text),
      (found) => {
        const isFound = found !== null && found !== 'unknown';
        setCityNameIsEnabled(isFound);
        if (isFound) return fill(found);
        if (found) {
          if (tellsUnknown) showSnackbar(translate('screen.address_form.postal_code_not_found'), 'danger');
          return resetForm(text);
        }
        setFailedPostalCode(text);
        keepTyped();
      },
    );
  }

  return {
    start,
    resetForm,
    isPostalCodeLoading: isPending,
    /** Whether the city comes from the postal code. Otherwise the customer chooses state and city. */
    cityNameIsEnabled,
    setCityNameIsEnabled,
    onPostalCodeChange,
    /** Undefined unless the last lookup has failed. */
    askForPostalCodeAgain: failedPostalCode && (() => onPostalCodeChange(failedPostalCode)),
  };
}
