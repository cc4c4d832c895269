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
import { showMasked } from './showMasked';

export type InputProps<Values extends FieldValues, Output = Values> = FormField<Values, Output> &
  Omit<TextInputProps, 'value' | 'defaultValue' | 'maxLength'> &
  StyleProps<'flex' | 'size' | 'spacing'> & {
    ref?: Ref<TextInput>;
    /** A key or a text; its ending comes by itself. */
    label?: string;
    required?: boolean;
    mask?: MaskName;
    /** Android's keyboards lose their place when letters change under them: there the text stays as typed. */
    isUppercase?: boolean;
    /** Drops accents and digits; not on Android either. */
    removeAccents?: boolean;
    /** Shows what is known of the customer, and is as easy to read. A field that isn't `editable` can't be used yet. */
    readOnly?: boolean;
    showError?: boolean;
    loading?: boolean;
    canClear?: boolean;
    /** At the end inside the field. */
    SuffixComponent?: ComponentType;
    /** Below the field, between the error and the counter. */
    AfterComponent?: ComponentType;
    characterCount?: boolean;
    /** Only what the counter counts up to: the form's schema refuses a longer text. */
    maxLength?: number;
    /** Typing ends there. */
    longest?: number;
    /** For a field inside a sheet, which moves with the keyboard. */
    bottomSheet?: boolean;
    ContainerProps?: ContainerProps;
    ErrorContainerProps?: ContainerProps;
  };

const splitStyleProps = stylePropsOf('flex', 'size', 'spacing');

/** Android would show a long text's end. */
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
  // also while the customer lets a password be read
  useSecretOnScreen(textProps.secureTextEntry || /password|^cc-/.test(textProps.autoComplete ?? ''));

  const input = useRef<TextInput>(null);
  useImperativeHandle(ref, () => input.current as TextInput);
  useImperativeHandle(field.ref, () => input.current as TextInput);

  const value: string = field.value ?? '';
  const error = errorOf(fieldState);
  const shownLabel = labelText(label, required);
  const spokenLabel = shownLabel?.replace(/[:*]/g, '');

  const change = (typed: string) => {
    let text = mask ? mask.apply(typed) : typed;
    if (!metrics.is_android) {
      if (isUppercase) text = text.toUpperCase();
      if (removeAccents) text = withoutAccents(text);
    }
    showMasked(input.current, text);
    field.onChange(text);
    onChangeText?.(text);
  };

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
          value={value}
          onChangeText={change}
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
            change('');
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
