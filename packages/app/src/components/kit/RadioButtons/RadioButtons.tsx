/*
 * Shows one form field as radio buttons side by side, with a title above and the field's error
 * below. `useController` ties them to the form: an option is active when its `value` strictly
 * equals the field's, and a press writes that value back. The component keeps no choice of its
 * own, so the buttons follow the form when the value is set elsewhere.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useController, type FieldValues } from 'react-hook-form';
import { space, touchSize, type FontSize } from '~/theme/tokens';
import type { IconName } from '../AwesomeIcon/AwesomeIcon';
import { Container } from '../Container/Container';
import { errorOf, type FormField } from '../Field/Field';
import { IconButton } from '../IconButton/IconButton';
import { Text, textOf } from '../Text/Text';

interface Option {
  /**
   * Has to differ between the options, as it is the React key as well as what the form stores.
   */
  value: string;
  label: string;
  icon?: IconName;
  accessibilityLabel?: string;
  testID?: string;
}

type RadioButtonsProps<Values extends FieldValues, Output> = FormField<Values, Output> & {
  title: string;
  options: readonly Option[];
  fontSize?: FontSize;
  disabled?: boolean;
};

/**
 * The width at a font scale of 1. At a scale of 2 the basis is 180, so two options need 360 plus
 * the gap and wrap in a narrower row.
 */
const smallestWidth = 90;

/** Two or three options side by side, of which one can be chosen. */
export function RadioButtons<Values extends FieldValues, Output = Values>({
  control,
  name,
  title,
  options,
  fontSize = 'md',
  disabled = false,
}: RadioButtonsProps<Values, Output>) {
  const { field, fieldState } = useController({ control, name });
  // with large letters, each option takes a row of its own
  const flexBasis = smallestWidth * useWindowDimensions().fontScale;
  // The group's spoken name is this text without colons and asterisks: "Size:*" becomes "Size".
  const shownTitle = textOf(title);
  // The live region below stays mounted while there is no error, because screen readers announce
  // changes inside a region that is already there.
  const error = errorOf(fieldState);
  return (
    <Container mb="t5">
      <Text raw fontWeight="600" mb="t1">
        {shownTitle}
      </Text>
      <View role="radiogroup" aria-label={shownTitle.replace(/[:*]/g, '')} style={styles.options}>
        {options.map(({ value, icon, ...option }) => (
          <IconButton
            key={value}
            role="radio"
            aria-checked={field.value === value}
            variant="form"
            active={field.value === value}
            iconName={icon}
            LabelProps={{ fontSize, textAlign: 'center', ml: icon ? 't1' : 't0' }}
            style={[styles.option, { flexBasis }]}
            disabled={disabled}
            onPress={() => field.onChange(value)}
            {...option}
          />
        ))}
      </View>
      <Container aria-live="polite" mt="t1">
        {error === undefined ? null : (
          <Text fontWeight="500" color="danger.color">
            {error}
          </Text>
        )}
      </Container>
    </Container>
  );
}

const styles = StyleSheet.create({
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: space.t1 },
  option: { flexGrow: 1, minWidth: 0, minHeight: touchSize, paddingHorizontal: space.t2 },
});
