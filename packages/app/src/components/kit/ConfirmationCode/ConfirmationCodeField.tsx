import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { useSecretOnScreen } from '~/hooks/useSecretOnScreen';
import { makeStyles } from '~/theme/ThemeContext';
import { radius, space } from '~/theme/tokens';
import { spokenField } from '../Field/Field';
import { Text, textOf } from '../Text/Text';
import { Cursor } from './Cursor';
import { onPressAt } from './onPressAt';

type ConfirmationCodeFieldProps = {
  ref?: Ref<TextInput>;
  id: string;
  value: string;
  onChange: (value: string) => void;
  onBlur?: () => void;
  error?: string;
};

const cells = [0, 1, 2, 3, 4, 5];
export const codeLength = cells.length;
const cellWidth = 45;
const gap = space.t2;

/** The width of all cells and the gaps between them; a narrow screen gives them less. */
export const codeWidth = cells.length * (cellWidth + gap) - gap;

/** An invisible text field lies over the cells that show its digits: pasting and autofill need a single field. */
export function ConfirmationCodeField({
  ref,
  id,
  value,
  onChange,
  onBlur,
  error,
}: ConfirmationCodeFieldProps) {
  const [focused, setFocused] = useState(false);
  const styles = useStyles();
  useSecretOnScreen();
  const input = useRef<TextInput>(null);
  const [width, setWidth] = useState(codeWidth);
  useImperativeHandle(ref, () => input.current as TextInput);

  useEffect(() => {
    if (value.length === codeLength) input.current?.blur(); // closes the keyboard
  }, [value]);

  /** What a phone's text field still holds before the new digits, if they are typed quickly. */
  const former = useRef('');

  function enter(text: string) {
    const digits = text.replace(/\D/g, '');
    // digits behind a refused code, or behind a part of one, begin a new code
    const isNew = error && digits.length > codeLength;
    const before = (isNew && [former.current, value].find((one) => one && digits.startsWith(one))) || '';
    const code = digits.slice(before.length, before.length + codeLength);
    former.current = code.length < codeLength ? before : '';
    // the same code may be given again, such as after a check that has failed
    if (code !== value || before || (error && text === value)) onChange(code);
  }

  return (
    <View style={layout.row} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {cells.map((cell) => {
        const isNext = focused && cell === Math.min(value.length, cells.length - 1);
        return (
          <View key={cell} aria-hidden style={[styles.cell, isNext && styles.next, error && styles.failed]}>
            {value[cell] || !isNext ? (
              <Text raw fontSize="3xl" fontWeight="500">
                {value[cell]}
              </Text>
            ) : (
              <Cursor />
            )}
          </View>
        );
      })}
      <TextInput
        {...spokenField({
          id,
          name: textOf('accessibility.component.forget_password.recovery_methods.token_input'),
          error,
        })}
        ref={input}
        testID="recoveryTokenInput"
        value={value}
        onChangeText={enter}
        // a press on a digit deletes that digit and those after it, so that they can be typed again
        {...onPressAt((x) => {
          const pressed = Math.floor((x / (width + gap)) * cells.length);
          if (pressed < value.length) onChange(value.slice(0, pressed));
        })}
        onFocus={() => setFocused(true)}
        onBlur={() => {
          setFocused(false);
          onBlur?.();
        }}
        keyboardType="number-pad"
        autoComplete="one-time-code"
        caretHidden
        style={layout.input}
      />
    </View>
  );
}

const layout = StyleSheet.create({
  row: { flexDirection: 'row', gap },
  // iOS sends no touches to a view whose opacity is 0
  input: {
    ...StyleSheet.absoluteFill,
    height: '100%',
    opacity: 0.02,
    fontSize: 16,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});

const useStyles = makeStyles(({ colors }) => ({
  cell: {
    width: cellWidth,
    flexShrink: 1,
    minHeight: 58,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: radius.panel,
    borderColor: colors.gray[200],
    backgroundColor: colors.white,
  },
  next: { borderColor: colors.gray[800] },
  failed: { borderColor: colors.danger.color },
}));
