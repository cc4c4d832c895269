import type { ReactElement } from 'react';
import { View } from 'react-native';
import { resolveColor, type ColorPath, type ColorValue } from '~/theme/colors';
import { isLight } from '~/theme/isLight';
import { useTheme } from '~/theme/ThemeContext';
import type { FontWeight } from '~/theme/tokens';
import { Spinner } from '../Spinner/Spinner';
import { Text, textOf } from '../Text/Text';
import { Touchable, type TouchableProps } from '../Touchable/Touchable';
import { useButtonStyles } from './styles';

type Variant = 'primary' | 'secondary' | 'disabled' | 'cancel';

const labelColors: Record<Variant, ColorPath> = {
  primary: 'client.primary.color',
  secondary: 'client.secondary.color',
  disabled: 'gray.500',
  cancel: 'gray.500',
};

/**
 * A text is the button's spoken name too: customers who control the phone by voice say what they read. Any other
 * content needs an `accessibilityLabel` that includes its visible texts.
 */
type Content =
  | {
      children: string;
      accessibilityLabel?: undefined;
      /** Spoken after the text, to tell apart the buttons of a screen that have the same text. */
      about?: string | null;
    }
  | { children: ReactElement | ReactElement[]; accessibilityLabel: string; about?: undefined };

type ButtonProps = Omit<
  TouchableProps,
  'children' | 'accessibilityLabel' | 'busy' | 'bg' | 'backgroundColor'
> &
  Content & {
    size?: 'xs' | 'sm' | 'md' | 'lg';
    variant?: Variant;
    fontWeight?: FontWeight;
    outline?: boolean;
    /** Colour of the label and the spinner in place of the variant's. */
    color?: ColorValue;
    bgColor?: ColorValue;
    /** A spinner stands in place of the label, and presses do nothing. */
    loading?: boolean;
  };

export function Button({
  children,
  accessibilityLabel,
  about,
  size = 'md',
  variant = 'secondary',
  fontWeight,
  outline = false,
  color,
  bgColor,
  loading = false,
  disabled = false,
  style,
  ...props
}: ButtonProps) {
  const styles = useButtonStyles();
  const { colors, components } = useTheme();
  const { variants } = components.button;

  const surfaceColor = disabled
    ? variants.disabled.backgroundColor
    : bgColor && resolveColor(colors, bgColor);
  const surface = outline
    ? { borderWidth: 1, borderColor: surfaceColor, backgroundColor: 'transparent' }
    : surfaceColor && { backgroundColor: surfaceColor };

  // white letters would vanish on the disabled grey
  const isUnreadable = disabled && !outline && isLight(resolveColor(colors, labelColors[variant]));
  const labelColor = color ?? (isUnreadable ? 'gray.500' : labelColors[variant]);

  const label =
    typeof children === 'string' ? (
      <Text
        raw
        fontSize={size}
        color={labelColor}
        fontWeight={fontWeight ?? (variant === 'cancel' || disabled ? '500' : '600')}
        textAlign="center"
      >
        {textOf(children)}
      </Text>
    ) : (
      children
    );

  return (
    <Touchable
      {...props}
      accessibilityLabel={accessibilityLabel ?? [textOf(String(children)), about].filter(Boolean).join(': ')}
      busy={loading}
      disabled={disabled}
      style={[styles.button, styles[size], styles[variant], surface, style]}
    >
      {loading ? (
        <>
          <View style={styles.waiting} aria-hidden importantForAccessibility="no-hide-descendants">
            {label}
          </View>
          <Spinner color={color ?? variants[variant].color} style={styles.spinner} />
        </>
      ) : (
        label
      )}
    </Touchable>
  );
}
