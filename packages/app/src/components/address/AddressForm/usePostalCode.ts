import { useRef, useState } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import { useLookup } from '~/hooks/useLookup';
import { Service, UnknownPostalCodeError, useInjection, type FoundAddress } from '~/services';
import { addressDefaultValues, type AddressFormValues } from './addressValues';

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

/** Fills an address's form by its postal code. */
export function usePostalCode({ getValues, reset, setValue }: UseFormReturn<AddressFormValues>) {
  const postalCodes = useInjection(Service.PostalCode);
  const { isPending, lookUp, cancel } = useLookup(lookupDelay);
  const [cityNameIsEnabled, setCityNameIsEnabled] = useState(true);
  const [lostPostalCode, setLostPostalCode] = useState<string>();
  /** What stood in the form with its postal code, before the customer typed anything else. */
  const former = useRef<Partial<AddressFormValues>>({});

  const start = (values: AddressFormValues) => {
    cancel();
    former.current = values;
    reset(values);
  };
  const resetForm = (postalCode = '') => start({ ...addressDefaultValues, postalCode });

  async function find(postalCode: string) {
    try {
      return valuesFound(await postalCodes.getAddress(postalCode));
    } catch (error) {
      if (error instanceof UnknownPostalCodeError) return 'nowhere';
      throw error;
    }
  }

  function fill(found: ReturnType<typeof valuesFound>) {
    former.current = found;
    for (const [name, value] of Object.entries(found)) {
      setValue(name as keyof AddressFormValues, value, { shouldValidate: true, shouldDirty: true });
    }
  }

  /** The former postal code's street and city go, and what was typed since stays. */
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
    setLostPostalCode(undefined);
    if (!text) return resetForm();
    if (text.length < 9) return cancel();
    lookUp(
      () => find(text),
      (found) => {
        const isFound = found !== null && found !== 'nowhere';
        setCityNameIsEnabled(isFound);
        if (isFound) return fill(found);
        if (found) return resetForm(text);
        setLostPostalCode(text);
        keepTyped();
      },
    );
  }

  return {
    start,
    resetForm,
    isPostalCodeLoading: isPending,
    /** The postal code says which city it is; otherwise the customer picks state and city. */
    cityNameIsEnabled,
    setCityNameIsEnabled,
    onPostalCodeChange,
    /** There only where the answer got lost. */
    askForPostalCodeAgain: lostPostalCode && (() => onPostalCodeChange(lostPostalCode)),
  };
}
