import { useId, useImperativeHandle, useRef, useState, type ComponentType, type Ref } from 'react';
import { StyleSheet, TextInput, View, type TextInputProps } from 'react-native';
import { useController, type FieldValues } from 'react-hook-form';
import { useSecretOnScreen } from '~/hooks/useSecretOnScreen';
import { stylePropsOf, type StyleProps } from '~/theme/styleProps';
import { useTheme } from '~/theme/ThemeContext';
import { metrics } from '~/platform/metrics';
import { Input as SheetInput } from '../BottomSheet/Input';
import type { ContainerProps } from '../Container/Container';
import { errorOf, Field, spokenField, type FormField } from '../Field/Field';
import { useFrame } from '../Field/frame';
import { Text, textOf } from '../Text/Text';
import { InputEnd } from './InputEnd';
import { inputMask, type MaskName } from './inputMasks';
import { labelText } from './labelText';
import { useMaskedText } from './useMaskedText';

export type InputProps<Values extends FieldValues, Output = Values> = FormField<Values, Output> &
  Omit<TextInputProps, 'value' | 'defaultValue' | 'maxLength'> &
  StyleProps<'flex' | 'size' | 'spacing'> & {
    ref?: Ref<TextInput>;
    /** A key or a text; `labelText` adds the colon and the asterisk. */
    label?: string;
    required?: boolean;
    mask?: MaskName;
    /** Writes capitals. Not on Android, whose keyboards lose their place when the text changes while it is typed. */
    isUppercase?: boolean;
    /** Drops accents and digits. Not on Android, for the same reason. */
    removeAccents?: boolean;
    /** For data that the customer may only read; its text isn't greyed out. `editable={false}` greys a field out. */
    readOnly?: boolean;
    showError?: boolean;
    loading?: boolean;
    canClear?: boolean;
    /** Shown inside the field, at its end. */
    SuffixComponent?: ComponentType;
    /** Shown below the field, between the error and the counter. */
    AfterComponent?: ComponentType;
    characterCount?: boolean;
    /** What the counter counts up to. The customer can type more; the form's schema then refuses the text. */
    maxLength?: number;
    /** The customer can't type more than this. */
    longest?: number;
    /** For a field inside a sheet: the sheet moves with the keyboard. */
    bottomSheet?: boolean;
    ContainerProps?: ContainerProps;
    ErrorContainerProps?: ContainerProps;
  };

const splitStyleProps = stylePropsOf('flex', 'size', 'spacing');

/** Shows a long read-only text from its start; Android would show its end. */
const textStart = { start: 0 };

const withoutAccents = (text: string) => text.normalize('NFD').replace(/[\u0300-\u036f\d]/g, '');

/** The text field of the app's forms. The form holds the text as the mask leaves it. */
export function Input<Values extends FieldValues, Output = Values>({
  ref,
  name,
  control,
  label,
  required = false,
  mask: maskName,
  isUppercase,
  removeAccents,
  onChangeText,
  showError = true,
  loading,
  canClear,
  SuffixComponent,
  AfterComponent,
  characterCount = false,
  maxLength,
  longest,
  bottomSheet,
  ContainerProps,
  ErrorContainerProps,
  accessibilityLabel,
  testID = name,
  readOnly = false,
  editable = !readOnly,
  style,
  onFocus,
  onBlur,
  ...props
}: InputProps<Values, Output>) {
  const { field, fieldState } = useController({ control, name });
  const [focused, setFocused] = useState(false);
  const id = useId();
  const theme = useTheme();

  const mask = inputMask(maskName);
  const textProps = { ...mask?.hints, ...props };
  const { style: own, rest } = splitStyleProps(textProps, theme);
  // a password stays a secret while the customer makes it visible, so its autofill type counts too
  useSecretOnScreen(textProps.secureTextEntry || /password|^cc-/.test(textProps.autoComplete ?? ''));

  const input = useRef<TextInput>(null);
  useImperativeHandle(ref, () => input.current as TextInput);
  useImperativeHandle(field.ref, () => input.current as TextInput);

  const value: string = field.value ?? '';
  const error = errorOf(fieldState);
  const shownLabel = labelText(label, required);
  const spokenLabel = shownLabel?.replace(/[:*]/g, '');

  const applyMask = (typed: string, caret: number) => {
    let text = mask ? mask.apply(typed, caret) : typed;
    if (!metrics.is_android) {
      if (isUppercase) text = text.toUpperCase();
      if (removeAccents) text = withoutAccents(text);
    }
    return text;
  };
  const typing = useMaskedText(input, value, applyMask, (text) => {
    field.onChange(text);
    onChangeText?.(text);
  });

  const frame = useFrame({ focused, failed: !!error, disabled: !editable, readOnly });
  const keepsEndFree = canClear ?? SuffixComponent ?? loading;
  const TextField = bottomSheet ? (SheetInput as unknown as typeof TextInput) : TextInput;

  return (
    <Field
      id={id}
      label={shownLabel}
      disabled={!editable}
      LabelProps={readOnly ? { color: 'gray.600' } : undefined}
      error={showError ? error : undefined}
      testID={testID}
      ContainerProps={ContainerProps}
      ErrorContainerProps={ErrorContainerProps}
      after={
        <>
          {AfterComponent && <AfterComponent />}
          {characterCount && (
            <Text textAlign="right" i18nProps={{ quantity: value.length, maxQuantity: maxLength }}>
              component.input.charactersCount
            </Text>
          )}
        </>
      }
    >
      <View style={styles.row}>
        <TextField
          placeholderTextColor={theme.colors.gray[400]}
          textAlignVertical={props.multiline ? 'top' : undefined}
          selection={readOnly && metrics.is_android ? textStart : undefined}
          {...rest}
          {...spokenField({
            id,
            name: textOf(accessibilityLabel ?? spokenLabel ?? props.placeholder ?? name),
            error,
          })}
          aria-required={required || undefined}
          aria-busy={loading || undefined}
          ref={input}
          testID={testID}
          editable={editable}
          maxLength={longest}
          {...typing}
          onFocus={(event) => {
            setFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setFocused(false);
            field.onBlur();
            onBlur?.(event);
          }}
          style={[frame.box, frame.text, keepsEndFree ? styles.endFree : null, style, own]}
        />
        <InputEnd
          loading={loading}
          SuffixComponent={SuffixComponent}
          canClear={!!canClear && editable && !!value}
          onClear={() => {
            typing.onChangeText('');
            input.current?.focus();
          }}
          name={spokenLabel}
          testID={testID}
        />
      </View>
    </Field>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  endFree: { paddingRight: 36 },
});
