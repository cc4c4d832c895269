/*
 * Draws the fields of an address from the state and callbacks in `form`, and a shimmer until
 * `form.fetched` is true. What is typed as postal code goes to `form.onPostalCodeChange`; the
 * loading state and the offer to try again come back through the same object. `cityNameIsEnabled`
 * decides whether the city appears as a field that can't be typed in or is chosen with
 * `StateAndCity`. During submission the fields that can be edited are locked.
 */
import { StyleSheet, View } from 'react-native';
import { useWatch, type FieldPath } from 'react-hook-form';
import { restOfRow } from '~/theme/restOfRow';
import { space, type FontSize } from '~/theme/tokens';
import type { IconName } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { Button } from '~/components/kit/Button/Button';
import { Container } from '~/components/kit/Container/Container';
import { Input } from '~/components/kit/Input/Input';
import { RadioButtons } from '~/components/kit/RadioButtons/RadioButtons';
import { Shimmer } from '~/components/kit/Shimmer/Shimmer';
import { Text } from '~/components/kit/Text/Text';
import type { ConsumerAddressType } from '~/graphql/enums';
import type { AddressFormValues } from './addressValues';
import { spoken } from './spoken';
import { StateAndCity } from './StateAndCity';
import type { AddressForm } from './useAddressForm';

/**
 * The same key serves as label and test ID, so renaming it also changes what tests have to look
 * for.
 */
const spokenAs = (name: string) => ({ accessibilityLabel: spoken(name), testID: spoken(name) });

interface AddressFieldsProps {
  form: AddressForm;
  /** Null for no title. */
  titleSize?: FontSize | null;
}

/** The fields of an address, for the screen that owns the form. */
export const AddressFields = ({ form, titleSize = 'lg' }: AddressFieldsProps) => (
  <>
    {titleSize && (
      <Text role="heading" fontSize={titleSize} fontWeight="600">
        screen.address_form.address
      </Text>
    )}
    <Text color="gray.600" mb="t5">
      screen.register.natural_person_validation.description
    </Text>
    {form.fetched ? (
      <>
        <PlaceFields {...form} />
        <RadioButtons
          control={form.control}
          name="type"
          title="screen.address_form.address_type"
          options={types}
          disabled={form.isSubmitting}
        />
      </>
    ) : (
      <Shimmer shape={{ parts: placeholder }} />
    )}
  </>
);

/**
 * `form` holds only what is left after the members named here, so `form.control` doesn't exist
 * inside this function.
 */
function PlaceFields({ control, setFocus, setValue, isSubmitting, ...form }: AddressForm) {
  const editable = !isSubmitting;
  // Watched, so that the field is drawn again when the form fills in or clears the city. The field
  // is never editable, but it is marked as read-only only once it has a value.
  const isCityFound = Boolean(useWatch({ control, name: 'cityName' }));
  // Makes the keyboard's next key lead to another field. The chain runs from postal code to
  // neighborhood, street, number and complement; it passes over the city, which isn't typed. With
  // `submitBehavior` set to "submit" the field keeps its focus until `setFocus` moves it, so the
  // keyboard doesn't close in between.
  const nextKeyFocuses = (next: FieldPath<AddressFormValues>) =>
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
        editable={editable}
        label="screen.address_form.postal_code"
        mask="CEP"
        canClear
        loading={form.isPostalCodeLoading}
        onChangeText={form.onPostalCodeChange}
        {...nextKeyFocuses('neighborhood')}
        {...spokenAs('postal_code')}
      />
      {form.askForPostalCodeAgain && (
        <Container flexDirection="row" alignItems="center" gap="t3" mb="t5">
          <Text flex={1} color="danger.color">
            errors.unexpected
          </Text>
          <Button size="sm" disabled={isSubmitting} onPress={form.askForPostalCodeAgain}>
            error.try_again
          </Button>
        </Container>
      )}
      {form.cityNameIsEnabled ? (
        <Input
          name="cityName"
          control={control}
          label="screen.address_form.city"
          editable={false}
          readOnly={isCityFound}
          {...spokenAs('city_name')}
        />
      ) : (
        <StateAndCity control={control} setValue={setValue} disabled={isSubmitting} />
      )}
      <Input
        name="neighborhood"
        control={control}
        editable={editable}
        label="screen.address_form.neighborhood"
        autoCapitalize="words"
        canClear
        {...nextKeyFocuses('street')}
        {...spokenAs('neighborhood')}
      />
      <View style={styles.row}>
        <Input
          name="street"
          control={control}
          editable={editable}
          label="screen.address_form.street"
          autoCapitalize="words"
          canClear
          ContainerProps={restOfRow(180)}
          {...nextKeyFocuses('number')}
          {...spokenAs('street_name')}
        />
        <Input
          name="number"
          control={control}
          editable={editable}
          label="screen.address_form.number"
          mask="NO_SPECIAL_CHARACTERS"
          ContainerProps={{ width: 104 }}
          {...nextKeyFocuses('complement')}
          {...spokenAs('address_number')}
        />
      </View>
      <Input
        name="complement"
        control={control}
        editable={editable}
        label="screen.address_form.complement"
        canClear
        returnKeyType="done"
        {...spokenAs('address_complement')}
      />
    </>
  );
}

/**
 * `value` is what the form stores, while `name` only selects the texts: "home" leads to
 * `screen.address_form.home` for the label and to `icon_button.home` for the spoken one.
 */
const typeOption = (value: ConsumerAddressType, name: string, icon?: IconName) => ({
  value,
  icon,
  label: `screen.address_form.${name}`,
  ...spokenAs(`icon_button.${name}`),
});

const types = [
  typeOption('HOME', 'home', 'house'),
  typeOption('WORK', 'work', 'briefcase'),
  typeOption('OTHER', 'other'),
];

/**
 * In a row too narrow for both, wrapping lets the number move below the street.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: space.t2 },
});

/**
 * With its margins each bar takes 24 + 48 + 24 = 96 in height.
 */
const field = { width: '100%', height: 48, marginTop: 24, marginBottom: 24 } as const;

/**
 * Five bars stand for the five rows of `PlaceFields`, where street and number share one; the last
 * two stand for the title and options of the address type. `turn` counts on from 0 to 6, so
 * another bar among the first five means renumbering the last two.
 */
const placeholder = [
  ...[0, 1, 2, 3, 4].map((turn) => ({ ...field, turn })),
  { width: '100%', height: 20, marginBottom: space.t2, turn: 5 } as const,
  { width: '100%', height: 36, turn: 6 } as const,
];
