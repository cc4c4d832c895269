import { StatusBar } from 'react-native';
import { resolveColor, type ColorValue } from '~/theme/colors';
import { brightnessOf } from '~/theme/isLight';
import { useTheme } from '~/theme/ThemeContext';

/** Sets the time and the signs at the top in letters that can be read on the colour below them. */
export function CustomStatusBar({
  backgroundColor = 'client.primary.backgroundColor',
}: {
  backgroundColor?: ColorValue;
}) {
  const { colors } = useTheme();
  const isBright = brightnessOf(resolveColor(colors, backgroundColor)) >= 128;
  return <StatusBar animated barStyle={isBright ? 'dark-content' : 'light-content'} />;
}
