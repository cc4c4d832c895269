import { createContext, useContext, useState } from 'react';
import type { FieldValues } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { AwesomeIcon } from '../AwesomeIcon/AwesomeIcon';
import { Input, type InputProps } from '../Input/Input';
import { Touchable } from '../Touchable/Touchable';

const Visibility = createContext({ isShown: false, toggle: () => {} });

/**
 * The eye at the field's end. `SuffixComponent` takes no props, and a component made anew for each render would lose
 * the focus when it is pressed. So the button reads its state from a context.
 */
function PasswordVisibilityButton() {
  const { isShown, toggle } = useContext(Visibility);
  return (
    <Touchable
      mr={5}
      accessibilityLabel={`accessibility.component.password_field.${isShown ? 'hide' : 'show'}`}
      onPress={toggle}
    >
      <AwesomeIcon icon={isShown ? 'eye-slash' : 'eye'} type="regular" size="2xl" color="gray.600" />
    </Touchable>
  );
}

export type PasswordFieldProps<Values extends FieldValues, Output> = Omit<
  InputProps<Values, Output>,
  'secureTextEntry' | 'SuffixComponent' | 'mask' | 'autoComplete'
> & {
  /** Tells password managers whether to fill in the saved password or to suggest a new one. */
  autoComplete: 'current-password' | 'new-password';
};

/** A password, hidden until the customer wants to read it. */
export function PasswordField<Values extends FieldValues, Output = Values>(
  props: PasswordFieldProps<Values, Output>,
) {
  const [isShown, setShown] = useState(false);
  return (
    <Visibility value={{ isShown, toggle: () => setShown(!isShown) }}>
      <Input
        autoCapitalize="none"
        autoCorrect={false}
        spellCheck={false}
        {...props}
        secureTextEntry={!isShown}
        SuffixComponent={PasswordVisibilityButton}
        style={styles.field}
      />
    </Visibility>
  );
}

const styles = StyleSheet.create({ field: { paddingRight: 48 } });
