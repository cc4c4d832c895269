import { StatusBar } from 'react-native';
import { resolveColor, type ColorValue } from '~/theme/colors';
import { brightnessOf } from '~/theme/isLight';
import { useTheme } from '~/theme/ThemeContext';

/** Makes the phone's status bar (time, battery) dark or light, so that it can be read on the colour behind it. */
export function CustomStatusBar({
  backgroundColor = 'client.primary.backgroundColor',
}: {
  backgroundColor?: ColorValue;
}) {
  const { colors } = useTheme();
  const isBright = brightnessOf(resolveColor(colors, backgroundColor)) >= 128;
  return <StatusBar animated barStyle={isBright ? 'dark-content' : 'light-content'} />;
}
