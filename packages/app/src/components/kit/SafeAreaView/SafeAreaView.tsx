/*
 * Adds a default `flex` of 1 and a background colour from the theme to the library's safe area
 * view.
 */
import type { PropsWithChildren } from 'react';
import { SafeAreaView as NativeSafeAreaView, type SafeAreaViewProps } from 'react-native-safe-area-context';
import { resolveColor, type ColorValue } from '~/theme/colors';
import { useTheme } from '~/theme/ThemeContext';

type Props = PropsWithChildren<SafeAreaViewProps> & { flex?: number; backgroundColor?: ColorValue };

/** Keeps its content clear of the notch and the system's bars. */
export function SafeAreaView({ flex = 1, backgroundColor, style, ...props }: Props) {
  const { colors } = useTheme();
  // The caller's `style` comes last, so it can replace both the `flex` and the background.
  return (
    <NativeSafeAreaView
      {...props}
      style={[{ flex }, backgroundColor && { backgroundColor: resolveColor(colors, backgroundColor) }, style]}
    />
  );
}
