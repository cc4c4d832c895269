/*
 * A search field with an icon at its start and, at its end, a button that clears it or the
 * caller's own buttons. The caller owns the text: it comes in as `value`, and changes go out
 * through `onChangeText`, with `useMaskedText` applying the mask between them. One inner ref
 * serves the mask, the late focus and the clear button, and is shared with the caller. The buttons
 * at the end are measured, so that the placeholder can leave them room.
 */
import { useEffect, useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, TextInput, View, type TextInputProps, type ViewStyle } from 'react-native';
import { stylePropsOf, type StyleProps } from '~/theme/styleProps';
import { useTheme } from '~/theme/ThemeContext';
import { space, touchSize } from '~/theme/tokens';
import { metrics } from '~/platform/metrics';
import { AwesomeIcon } from '../AwesomeIcon/AwesomeIcon';
import { Container, type ContainerProps } from '../Container/Container';
import { useFrame } from '../Field/frame';
import { IconButton } from '../IconButton/IconButton';
import { useMaskedText } from '../Input/useMaskedText';
import { Spinner } from '../Spinner/Spinner';
import { textOf } from '../Text/Text';

/**
 * `value` is left out of the native props to make it required below.
 */
type SearchInputProps = Omit<TextInputProps, 'value'> &
  StyleProps<'flex' | 'size' | 'color' | 'border'> & {
    ref?: Ref<TextInput>;
    value: string;
    /** Brings the typed text into its shape. */
    mask?: (typed: string) => string;
    /** A key or a text. */
    placeholder?: string;
    loading?: boolean;
    canClear?: boolean;
    /** Buttons that show at the end while the field is empty; each has its own padding. */
    children?: ReactNode;
    ContainerProps?: ContainerProps;
  };

/**
 * Made once, outside the component; it parts the style props from those that go on to the
 * `TextInput`.
 */
const splitStyleProps = stylePropsOf('flex', 'size', 'color', 'border');

/** Android opens no keyboard for a field that is focused before its screen has settled. */
const focusDelay = 500;

/**
 * Stands at module level so that the default mask is the same function on every render.
 */
const asTyped = (text: string) => text;

export function SearchInput({
  ref,
  value,
  mask = asTyped,
  onChangeText,
  placeholder = '',
  loading = false,
  canClear = true,
  children,
  ContainerProps,
  accessibilityLabel = placeholder,
  testID,
  autoFocus,
  onFocus,
  onBlur,
  style,
  ...props
}: SearchInputProps) {
  const [focused, setFocused] = useState(false);
  // Stays 0 until the first layout. Buttons that measure 96 then give the empty field a right
  // padding of 96 in place of the usual 36.
  const [buttonsWidth, setButtonsWidth] = useState(0);
  const theme = useTheme();
  const frame = useFrame({ focused });
  const { style: own, rest } = splitStyleProps(props, theme);

  const input = useRef<TextInput>(null);
  // The caller's ref can't simply be put on the field, because the code here needs one as well.
  useImperativeHandle(ref, () => input.current as TextInput);
  const typing = useMaskedText(input, value, mask, onChangeText);

  // Kept as state so that only the first render decides: a later change of `autoFocus` doesn't
  // move the focus.
  const [focusesLate] = useState(metrics.is_android && autoFocus);
  useEffect(() => {
    if (!focusesLate) return;
    // A screen left within the half second cancels the focus.
    const timer = setTimeout(() => input.current?.focus(), focusDelay);
    return () => clearTimeout(timer);
  }, [focusesLate]);

  // Props written before a spread are defaults that the caller may replace; those after `rest`,
  // such as `typing` and the handlers, always win.
  return (
    <Container flexDirection="row" alignItems="center" {...ContainerProps}>
      <TextInput
        role="searchbox"
        placeholderTextColor={theme.colors.gray[600]}
        returnKeyType="search"
        autoComplete="off"
        autoCorrect={false}
        autoFocus={autoFocus}
        {...rest}
        ref={input}
        {...typing}
        placeholder={textOf(placeholder)}
        aria-label={textOf(accessibilityLabel)}
        testID={testID}
        onFocus={(event) => {
          // The frame needs to know of the focus too, so the caller's handler is called from here
          // rather than passed straight on.
          setFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setFocused(false);
          onBlur?.(event);
        }}
        style={[
          frame.box,
          frame.text,
          !focused && { borderColor: theme.colors.gray[200] },
          styles.input,
          loading && styles.besideSpinner,
          !value && buttonsWidth > 0 && { paddingRight: buttonsWidth },
          style,
          own,
        ]}
      />
      <View style={styles.icon}>
        <AwesomeIcon icon="search" size="2xl" color="gray.500" />
      </View>
      {loading && <Spinner testID="searchLoading" style={styles.spinner} />}
      {value && canClear ? (
        <View style={styles.end}>
          <IconButton
            iconName="xmark"
            iconSize="lg"
            accessibilityLabel="component.button.clear"
            testID={testID && `${testID}-clear`}
            onPress={() => {
              // The empty text goes to the caller without passing the mask. Pressing the button
              // can take the focus away, so it is given back for the next search.
              onChangeText?.('');
              input.current?.focus();
            }}
          />
        </View>
      ) : null}
      {/* hidden, not removed: a button's sheet may be open */}
      <View
        aria-hidden={Boolean(value)}
        style={[styles.buttons, Boolean(value) && hidden]}
        onLayout={({ nativeEvent }) => setButtonsWidth(nativeEvent.layout.width)}
      >
        {children}
      </View>
    </Container>
  );
}

/** A phone doesn't know `visibility`. In a browser it also keeps the keyboard's focus out. */
const hidden = { visibility: 'hidden', opacity: 0, pointerEvents: 'none' } as ViewStyle;

/**
 * The icon, the spinner and the buttons float over the field, and the paddings keep the text from
 * running beneath them. The spinner stands 30 from the edge, beside the clear button, so the
 * padding grows from 36 to 56 while it shows.
 */
const styles = StyleSheet.create({
  input: {
    flex: 1,
    width: undefined,
    minHeight: touchSize,
    paddingVertical: space['t3/2'],
    paddingLeft: 42,
    paddingRight: 36,
  },
  besideSpinner: { paddingRight: 56 },
  icon: { position: 'absolute', left: 10, pointerEvents: 'none' },
  spinner: { position: 'absolute', right: 30 },
  end: { position: 'absolute', right: 10 },
  buttons: { position: 'absolute', right: 0, flexDirection: 'row', alignItems: 'center' },
});
