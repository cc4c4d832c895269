import { useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, type View } from 'react-native';
import { spokenField } from '../Field/Field';
import { useFrame } from '../Field/frame';
import { Text } from '../Text/Text';
import { Touchable } from '../Touchable/Touchable';

type OptionFieldProps = {
  ref?: Ref<View>;
  id: string;
  /** The spoken name. */
  name: string;
  value?: string;
  error?: string;
  disabled?: boolean;
  testID?: string;
  /** The arrow at the end, which shows that there is a list. */
  children?: ReactNode;
  onOpen: () => void;
};

/** Looks like a text field; a press opens the list that its value comes from. */
export function OptionField({
  ref,
  id,
  name,
  value,
  error,
  disabled,
  testID,
  children,
  onOpen,
}: OptionFieldProps) {
  const [focused, setFocused] = useState(false);
  const frame = useFrame({ focused, failed: !!error, disabled });
  return (
    <Touchable
      {...spokenField({ id, name, error })}
      ref={ref}
      role="combobox"
      accessibilityLabel={name}
      accessibilityValue={{ text: value }} // for phones; browsers read the text inside
      aria-haspopup="dialog"
      aria-expanded={false}
      testID={testID}
      disabled={disabled}
      hitSlop={0}
      onPress={onOpen}
      onFocus={() => setFocused(true)}
      onBlur={() => setFocused(false)}
      style={[frame.box, styles.box]}
    >
      <Text raw numberOfLines={1} style={[frame.text, styles.value]}>
        {value}
      </Text>
      {children}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', paddingVertical: 0, paddingRight: 0 },
  value: { flex: 1 },
});
