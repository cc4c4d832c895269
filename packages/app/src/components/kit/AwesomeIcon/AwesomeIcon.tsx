/*
 * Draws an icon as a single character of an icon font inside a Text. The name and type select the
 * character and its font, while the colour scheme props or the plain colour decide how it is
 * tinted. A missing or unknown name still draws something, namely the exclamation mark that the
 * glyph lookup falls back to.
 */
import { Text, type TextProps } from 'react-native';
import { resolveColor, type ColorValue } from '~/theme/colors';
import { useColorScheme, type ColorSchemeProps } from '~/theme/colorScheme';
import { useTheme } from '~/theme/ThemeContext';
import { fontSizes, type FontSize } from '~/theme/tokens';
import { glyphOf, type IconName, type IconType } from './glyphs';

export type { IconName, IconType };

export type AwesomeIconProps = Omit<TextProps, 'children'> &
  ColorSchemeProps & {
    icon?: IconName | null;
    type?: IconType;
    /**
     * A token is looked up in the theme's font sizes; a number is used as it is. The line height
     * equals the size, and the phone's text scaling is off, so the icon keeps its height in a row.
     */
    size?: FontSize | number;
    /** The icon's colour where no colour scheme is given. */
    color?: ColorValue;
  };

/** An icon of the icon set. Screen readers skip it unless it has an `aria-label`. */
export function AwesomeIcon({
  icon,
  type = 'solid',
  size = 'lg',
  color = 'gray.800',
  colorScheme,
  schemeMode,
  reverseScheme,
  compositeColorScheme,
  style,
  ...props
}: AwesomeIconProps) {
  const { colors } = useTheme();
  const { composeClientColors } = useColorScheme();
  // Can come back without a colour, in which case the `color` prop applies.
  const pair = composeClientColors({ colorScheme, schemeMode, reverseScheme, compositeColorScheme });
  const { character, fontFamily } = glyphOf(icon, type);
  const pixels = typeof size === 'number' ? size : fontSizes[size];
  return (
    <Text
      aria-hidden={!props['aria-label']}
      allowFontScaling={false}
      selectable={false}
      {...props}
      style={[
        {
          fontFamily,
          fontSize: pixels,
          lineHeight: pixels,
          color: pair?.color ?? resolveColor(colors, color),
        },
        style,
      ]}
    >
      {character}
    </Text>
  );
}
