/*
 * Draws a text field and keeps a react-hook-form value in step with what is typed. Typed text goes
 * through the mask, then the changes of case and accents, and then to the native field, the form
 * and the caller, in that order. The form's value comes back as the field's value, so the form is
 * the one owner of the text. Focus is the only state kept here, and it serves the frame.
 */
import { useId, useImperativeHandle, useRef, useState, type ComponentType, type Ref } from 'react';
import { ActivityIndicator, StyleSheet, TextInput, View, type TextInputProps } from 'react-native';
import { useController, type FieldValues } from 'react-hook-form';
import { useSecretOnScreen } from '../../hooks/useSecretOnScreen';
import { stylePropsOf, type StyleProps } from '../../theme/styleProps';
import { useTheme } from '../../theme/ThemeContext';
import { metrics } from '../../utils/metrics';
import { Input as SheetInput } from '../BottomSheet/Input';
import type { ContainerProps } from '../Container/Container';
import { Field, spokenField, type FormField } from '../Field/Field';
import { useFrame } from '../Field/frame';
import { IconButton } from '../IconButton/IconButton';
import { Text, textOf } from '../Text/Text';
import { inputMask, type MaskName } from './inputMasks';
import { labelText } from './labelText';
import { showMasked } from './showMasked';

/**
 * The form owns the text, so callers can't pass value or defaultValue. The native maxLength is
 * left out and declared anew below, since here it must not stop the typing.
 */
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
    /**
     * False hides only the message below the field: the frame and the screen reader are still
     * given the error.
     */
    showError?: boolean;
    loading?: boolean;
    /**
     * The button shows only while the field is editable and holds text, and it gives way to the
     * spinner and to a SuffixComponent.
     */
    canClear?: boolean;
    /** At the end inside the field. */
    SuffixComponent?: ComponentType;
    /** Below the field, between the error and the counter. */
    AfterComponent?: ComponentType;
    characterCount?: boolean;
    /** Only what the counter counts up to: the form's schema refuses a longer text. */
    maxLength?: number;
    /** For a field inside a sheet, which moves with the keyboard. */
    bottomSheet?: boolean;
    ContainerProps?: ContainerProps;
    ErrorContainerProps?: ContainerProps;
  };

/**
 * Parts the style props from those meant for the native field; made once, outside the component.
 */
const splitStyleProps = stylePropsOf('flex', 'size', 'spacing');

/**
 * NFD splits an accented letter into the letter and its mark, and the pattern then drops marks and
 * digits: "São 2" becomes "Sao " with its space kept.
 */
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
  bottomSheet,
  ContainerProps,
  ErrorContainerProps,
  accessibilityLabel,
  testID = name,
  editable = true,
  style,
  onFocus,
  onBlur,
  ...props
}: InputProps<Values, Output>) {
  const { field, fieldState } = useController({ control, name });
  const [focused, setFocused] = useState(false);
  const id = useId();
  // also while the customer lets a password be read
  useSecretOnScreen(props.secureTextEntry || /password|^cc-/.test(props.autoComplete ?? ''));
  const theme = useTheme();

  // One native field serves two owners, the caller's ref and the form's. The form needs it to move
  // the focus to a field that failed its check.
  const input = useRef<TextInput>(null);
  useImperativeHandle(ref, () => input.current as TextInput);
  useImperativeHandle(field.ref, () => input.current as TextInput);

  // Null and undefined become an empty string, so the field stays controlled and the counter has a
  // length to read.
  const value: string = field.value ?? '';
  const error = fieldState.error && (fieldState.error.message ?? '');
  const shownLabel = labelText(label, required);
  // Colons and asterisks are for the eye only: "Name*:" is spoken as "Name".
  const spokenLabel = shownLabel?.replace(/[:*]/g, '');
  const mask = inputMask(maskName);

  // The single way by which text changes, the clear button included. The form and onChangeText get
  // the same finished string: with isUppercase and removeAccents, "José 2" turns into "JOSÉ 2" and
  // then "JOSE ".
  const change = (typed: string) => {
    let text = mask ? mask.apply(typed) : typed;
    if (!metrics.is_android) {
      if (isUppercase) text = text.toUpperCase();
      if (removeAccents) text = withoutAccents(text);
    }
    // The native field is given the finished text before the form is, since what was typed may
    // differ from it.
    showMasked(input.current, text);
    field.onChange(text);
    onChangeText?.(text);
  };

  const frame = useFrame({ focused, failed: !!error, disabled: !editable });
  // With canClear the room is kept even while the field is empty, so the text doesn't shift when
  // the button appears with the first letter.
  const keepsEndFree = canClear ?? SuffixComponent ?? loading;
  const { style: own, rest } = splitStyleProps(props, theme);
  // The cast lets both components take the same props below. Changing bottomSheet on a mounted
  // field would swap the component type, and React would mount a new input without the focus.
  const TextField = bottomSheet ? (SheetInput as unknown as typeof TextInput) : TextInput;

  // The order of the props on the field matters, as later ones win: the caller's may override the
  // mask's hints, but not the spoken name, the ref, the value or the handlers. The caller's focus
  // and blur handlers are called from within those set here.
  return (
    <Field
      id={id}
      label={shownLabel}
      disabled={!editable}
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
          {...mask?.hints}
          {...rest}
          {...spokenField({
            id,
            name: textOf(accessibilityLabel ?? spokenLabel ?? props.placeholder ?? name),
            error,
          })}
          aria-busy={loading || undefined}
          ref={input}
          testID={testID}
          editable={editable}
          value={value}
          onChangeText={change}
          onFocus={(event) => {
            setFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            // The form hears of the blur before the caller does; this is how it learns that the
            // field was touched.
            setFocused(false);
            field.onBlur();
            onBlur?.(event);
          }}
          style={[frame.box, frame.text, keepsEndFree ? styles.endFree : null, style, own]}
        />
        {loading ? (
          <View style={[styles.end, styles.spinner]}>
            <ActivityIndicator
              size="small"
              color={theme.colors.client.primary.backgroundColor}
              testID={`${testID}Loading`}
            />
          </View>
        ) : SuffixComponent ? (
          <View style={[styles.end, styles.suffix]}>
            <SuffixComponent />
          </View>
        ) : canClear && editable && value ? (
          <View style={[styles.end, styles.clear]}>
            <IconButton
              iconName="xmark"
              iconSize="lg"
              iconColor="gray.600"
              accessibilityLabel={[textOf('component.button.clear'), spokenLabel].join(' ').trim()}
              testID={`${testID}-clear`}
              onPress={() => {
                // Goes through change, so that the form and onChangeText hear of the empty text
                // too; the focus then returns to the field for typing on.
                change('');
                input.current?.focus();
              }}
            />
          </View>
        ) : null}
      </View>
    </Field>
  );
}

/**
 * What stands at the end lies over the field without narrowing it, and stretches from top to
 * bottom to be centred. The padding of endFree keeps long text from running underneath.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  endFree: { paddingRight: 36 },
  end: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center' },
  spinner: { right: 15 },
  suffix: { right: 5 },
  clear: { right: 15 },
});
