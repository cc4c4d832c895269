/*
 * Offers two linked selects, where the chosen state decides which cities can be picked. The list
 * of states is imported after mount, and the form itself holds the choice, which is watched here
 * to derive the cities. Choosing a state clears the city's name and code, and choosing a city
 * writes both.
 */
import { useEffect, useMemo, useState } from 'react';
import { useWatch } from 'react-hook-form';
import type { IbgeState } from '~/utils/ibge';
import { loadCode } from '~/utils/loadCode';
import { Container } from '~/components/kit/Container/Container';
import { Select } from '~/components/kit/Select/Select';
import { citiesOf } from './citiesOf';
import { spoken } from './spoken';
import type { AddressForm } from './useAddressForm';

const changed = { shouldDirty: true };

/** Lets the customer choose state and city when the lookup of the postal code hasn't found them. */
export function StateAndCity({
  control,
  setValue,
  disabled,
}: Pick<AddressForm, 'control' | 'setValue'> & { disabled: boolean }) {
  const federativeUnit = useWatch({ control, name: 'federativeUnit' });
  const [states, setStates] = useState<readonly IbgeState[]>([]);
  // Until the import arrives `states` is empty, so neither select has items. The result of
  // `loadCode` is returned as the effect's cleanup.
  useEffect(
    () =>
      loadCode(
        () => import('~/utils/ibge'),
        ({ ibgeStatesCities }) => setStates(ibgeStatesCities),
      ),
    [],
  );
  const cities = useMemo(() => citiesOf(states, federativeUnit), [states, federativeUnit]);

  return (
    <Container flexDirection="row" gap="t2">
      <Select
        name="federativeUnit"
        control={control}
        label="screen.address_form.state"
        items={states.map(({ label }) => ({ label, value: label }))}
        disabled={disabled}
        onChange={(state) => {
          // The old city can't stay under a new state. Validation is requested here just when the
          // state was cleared, so picking a state doesn't at once demand a city.
          setValue('cityName', '', { ...changed, shouldValidate: !state });
          setValue('cityId', '', changed);
        }}
        inputAccessibilityLabel={spoken('state_name')}
        inputTestID={spoken('state_name')}
        ContainerProps={{ flex: 1 }}
      />
      <Select
        name="cityName"
        control={control}
        label="screen.address_form.city"
        items={cities.map(({ label }) => ({ label, value: label }))}
        disabled={disabled || !federativeUnit}
        onChange={(name) =>
          setValue('cityId', String(cities.find(({ label }) => label === name)?.value ?? ''), changed)
        }
        inputAccessibilityLabel={spoken('city_name')}
        inputTestID={spoken('city_name')}
        ContainerProps={{ flex: 2 }}
      />
    </Container>
  );
}
