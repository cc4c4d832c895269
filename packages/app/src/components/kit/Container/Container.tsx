/*
 * Turns style props and a colour scheme into the style of a plain view, and passes the remaining
 * props on to it.
 */
import { View, type ViewProps } from 'react-native';
import { useColorScheme, type ColorSchemeProps } from '~/theme/colorScheme';
import { stylePropsOf, type StyleProps } from '~/theme/styleProps';
import { useTheme } from '~/theme/ThemeContext';

export type ContainerProps = ViewProps &
  ColorSchemeProps &
  StyleProps<'flex' | 'size' | 'color' | 'spacing' | 'border' | 'position'>;

/**
 * Keep these groups the same as those in `ContainerProps`: a group named only there would pass the
 * type check but not be split off as style.
 */
const splitStyleProps = stylePropsOf('flex', 'size', 'color', 'spacing', 'border', 'position');

/** A view that takes style props, and its background from a colour scheme. */
export function Container({
  colorScheme,
  schemeMode,
  reverseScheme,
  compositeColorScheme,
  style,
  ...props
}: ContainerProps) {
  const { composeClientColors } = useColorScheme();
  const pair = composeClientColors({ colorScheme, schemeMode, reverseScheme, compositeColorScheme });
  const { style: own, rest } = splitStyleProps(props, useTheme());
  // Later styles win: the scheme's background gives way to `style`, and both give way to the style
  // props.
  return <View {...rest} style={[pair && { backgroundColor: pair.backgroundColor }, style, own]} />;
}
