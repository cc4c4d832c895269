import { StyleSheet, View } from 'react-native';
import { useController, type FieldPath } from 'react-hook-form';
import { space } from '~/theme/tokens';
import { Container } from '~/components/kit/Container/Container';
import { IconButton } from '~/components/kit/IconButton/IconButton';
import { Input } from '~/components/kit/Input/Input';
import { Shimmer } from '~/components/kit/Shimmer/Shimmer';
import { Text, textOf } from '~/components/kit/Text/Text';
import type { AddressFormValues } from './addressValues';
import { spoken } from './spoken';
import { StateAndCity } from './StateAndCity';
import type { AddressForm } from './useAddressForm';

const names = (name: string) => ({ accessibilityLabel: spoken(name), testID: spoken(name) });

/** The fields of an address, for the screen that owns the form. */
export const AddressFields = ({ form }: { form: AddressForm }) => (
  <>
    <Text role="heading" fontSize="lg" fontWeight="600">
      screen.address_form.address
    </Text>
    <Text color="gray.600" mb="t5">
      screen.register.natural_person_validation.description
    </Text>
    {form.fetched ? (
      <>
        <PlaceFields {...form} />
        <TypeButtons control={form.control} />
      </>
    ) : (
      <Shimmer shape={{ parts: placeholder }} />
    )}
  </>
);

function PlaceFields({ control, setFocus, setValue, ...form }: AddressForm) {
  const goesTo = (next: FieldPath<AddressFormValues>) =>
    ({
      returnKeyType: 'next',
      submitBehavior: 'submit',
      onSubmitEditing: () => setFocus(next),
    }) as const;

  return (
    <>
      <Input
        name="postalCode"
        control={control}
        label="screen.address_form.postal_code"
        mask="CEP"
        canClear
        loading={form.isPostalCodeLoading}
        onChangeText={form.onPostalCodeChange}
        {...goesTo('neighborhood')}
        {...names('postal_code')}
      />
      {form.cityNameIsEnabled ? (
        <Input
          name="cityName"
          control={control}
          label="screen.address_form.city"
          editable={false}
          {...names('city_name')}
        />
      ) : (
        <StateAndCity control={control} setValue={setValue} />
      )}
      <Input
        name="neighborhood"
        control={control}
        label="screen.address_form.neighborhood"
        autoCapitalize="words"
        canClear
        {...goesTo('street')}
        {...names('neighborhood')}
      />
      <View style={styles.row}>
        <Input
          name="street"
          control={control}
          label="screen.address_form.street"
          autoCapitalize="words"
          canClear
          ContainerProps={{ flexGrow: 1, flexShrink: 1, flexBasis: 180 }}
          {...goesTo('number')}
          {...names('street_name')}
        />
        <Input
          name="number"
          control={control}
          label="screen.address_form.number"
          mask="NO_SPECIAL_CHARACTERS"
          ContainerProps={{ width: 104 }}
          {...goesTo('complement')}
          {...names('address_number')}
        />
      </View>
      <Input
        name="complement"
        control={control}
        label="screen.address_form.complement"
        canClear
        returnKeyType="done"
        {...names('address_complement')}
      />
    </>
  );
}

const types = [
  { type: 'HOME', name: 'home', icon: 'house' },
  { type: 'WORK', name: 'work', icon: 'briefcase' },
  { type: 'OTHER', name: 'other', icon: undefined },
] as const;

function TypeButtons({ control }: Pick<AddressForm, 'control'>) {
  const { field, fieldState } = useController({ control, name: 'type' });
  const title = textOf('screen.address_form.address_type');
  return (
    <>
      <Text raw fontWeight="600" mb="t2">
        {title}
      </Text>
      <View role="radiogroup" aria-label={title.replace(/[:*]/g, '')} style={styles.types}>
        {types.map(({ type, name, icon }) => (
          <IconButton
            key={type}
            role="radio"
            aria-checked={field.value === type}
            variant="form"
            active={field.value === type}
            iconName={icon}
            label={`screen.address_form.${name}`}
            style={styles.type}
            onPress={() => field.onChange(type)}
            {...names(`icon_button.${name}`)}
          />
        ))}
      </View>
      <Container aria-live="polite" mt="t1">
        {fieldState.error && <Text color="danger.color">{fieldState.error.message}</Text>}
      </Container>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: space.t2 },
  type: { flexGrow: 1, minWidth: 0, paddingHorizontal: space.t2 },
  types: { flexDirection: 'row', flexWrap: 'wrap', gap: space.t2 },
});

const field = { width: '100%', height: 48, marginTop: 24, marginBottom: 24 } as const;

const placeholder = [
  ...[0, 1, 2, 3, 4].map((turn) => ({ ...field, turn })),
  { width: '100%', height: 20, marginBottom: space.t2, turn: 5 } as const,
  { width: '100%', height: 36, turn: 6 } as const,
];
