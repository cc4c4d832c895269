/*
 * Ties a box and its label to one form field. The outer touchable takes presses on the label and
 * the children, the inner box takes its own; both run `toggle`, and only the box then calls
 * `onValueChange`. The mark follows the field's value, so it changes once the form has.
 */
import type { ReactNode } from 'react';
import { useController, type FieldValues } from 'react-hook-form';
import { translate } from '~/i18n/translate';
import { Container, type ContainerProps } from '../Container/Container';
import type { FormField } from '../Field/Field';
import { Text, textOf } from '../Text/Text';
import { Touchable } from '../Touchable/Touchable';
import { CheckboxBase } from './CheckboxBase';

type CheckboxProps<Values extends FieldValues, Output = Values> = FormField<Values, Output> & {
  /**
   * Drawn beside the box and used in its spoken name; without it the field's name is spoken.
   */
  label?: string;
  children?: ReactNode;
  /**
   * Spread after the row's own props, so it can replace the direction and the alignment.
   */
  ContainerProps?: ContainerProps;
  /** Runs after a press on the box itself, not after one on its label. */
  onValueChange?: (checked: boolean) => void;
  /** Runs in place of changing the value. */
  onPress?: () => void;
  accessibilityLabel?: string;
  testID?: string;
};

export function Checkbox<Values extends FieldValues, Output = Values>({
  name,
  control,
  label,
  children,
  ContainerProps,
  onValueChange,
  onPress,
  accessibilityLabel,
  testID = `select-${name}`,
}: CheckboxProps<Values, Output>) {
  const { field } = useController({ control, name });
  // With `onPress` the field is left alone, and the caller has to change it.
  const toggle = onPress ?? (() => field.onChange(!field.value));
  return (
    // the keyboard and screen readers reach only the box inside
    <Touchable role={undefined} accessible={false} tabIndex={-1} accessibilityLabel={null} onPress={toggle}>
      <Container flexDirection="row" alignItems="center" {...ContainerProps}>
        <CheckboxBase
          iconSize={10}
          checked={!!field.value}
          accessibilityLabel={
            accessibilityLabel ??
            translate('accessibility.component.checkbox.label', { name: label ? textOf(label) : name })
          }
          testID={testID}
          onChange={() => {
            toggle();
            // `field.value` is still the value of this render, even after `toggle`: from false the
            // form gets true, and so does this callback.
            onValueChange?.(!field.value);
          }}
        />
        {label ? (
          <Text ml="t5/2" fontSize="md" fontWeight="600">
            {label}
          </Text>
        ) : null}
        {children}
      </Container>
    </Touchable>
  );
}
