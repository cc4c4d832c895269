/*
 * Puts the browser's `select` inside the kit's frame. Options are known by their place in the
 * list, and the blank first one has the value -1, so picking it reports that nothing is chosen.
 * The browser returns values as text, hence the conversion: "2" reaches `onChoose` as 2.
 */
import { useState } from 'react';
import { StyleSheet, View, type TextStyle } from 'react-native';
import { AwesomeIcon } from '../AwesomeIcon/AwesomeIcon';
import { spokenField } from '../Field/Field';
import { useFrame } from '../Field/frame';
import type { ChoiceProps } from './Choice';

/** The browser's own list: customers know it from their device, and can type an option's first letters to find it. */
export function Choice({
  ref,
  id,
  name,
  options,
  chosen,
  error,
  disabled,
  testID,
  onChoose,
  onBlur,
}: ChoiceProps) {
  const [focused, setFocused] = useState(false);
  const frame = useFrame({ focused, failed: !!error, disabled });
  // A `select` is a plain browser element that takes no React Native style list, so the frame's
  // text style is flattened and its values are passed singly.
  const { fontFamily, fontSize, color } = StyleSheet.flatten<TextStyle>(frame.text);
  // `accessibilityHint` belongs to React Native and would be an unknown attribute on a `select`.
  const { accessibilityHint: _, ...spoken } = spokenField({ id, name, error });
  return (
    <View style={[frame.box, styles.box]}>
      <select
        {...spoken}
        ref={ref}
        data-testid={testID}
        disabled={disabled}
        value={chosen}
        onChange={(event) => onChoose(Number(event.target.value))}
        onFocus={() => setFocused(true)}
        onBlur={() => {
          // The frame loses its focused look, and the caller hears of the blur as well.
          setFocused(false);
          onBlur();
        }}
        style={{ ...plain, fontFamily, fontSize, color: String(color) }}
      >
        <option value={-1} />
        {options.map((option, index) => (
          <option key={index} value={index}>
            {option}
          </option>
        ))}
      </select>
      {disabled ? null : <AwesomeIcon icon="chevron-down" size="lg" style={styles.icon} />}
    </View>
  );
}

/**
 * Without `appearance: 'none'` the browser would draw its own arrow beside the icon. The right
 * padding of 42 keeps a long option clear of it.
 */
const plain = {
  appearance: 'none',
  width: '100%',
  minHeight: 46,
  margin: 0,
  padding: '0 42px 0 16px',
  border: 0,
  outline: 0,
  borderRadius: 'inherit',
  background: 'none',
  opacity: 1,
  textOverflow: 'ellipsis',
} as const;

/**
 * The icon lies over the `select` and lets presses through, so pressing it opens the list too.
 */
const styles = StyleSheet.create({
  box: { paddingVertical: 0, paddingHorizontal: 0, justifyContent: 'center' },
  icon: { position: 'absolute', right: 16, pointerEvents: 'none' },
});
