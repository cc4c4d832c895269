import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import type { CompositionColor } from '~/graphql/enums';
import { useColorScheme } from '~/theme/colorScheme';
import { gradient } from '~/theme/gradient';
import { useTheme } from '~/theme/ThemeContext';

type LinearContainerProps = PropsWithChildren<{
  colorScheme: CompositionColor;
  /** Shows the screen's own background in place of the colour. */
  disableGradient?: boolean;
}>;

/** Continues the header's colour behind its children and lets it fade into the screen's background. */
export function LinearContainer({ colorScheme, disableGradient = false, children }: LinearContainerProps) {
  const { colors } = useTheme();
  const { composeClientColors } = useColorScheme();
  const top = composeClientColors({ colorScheme })?.backgroundColor;
  // an even fade looks muddy beside a dark colour
  const fade = `linear-gradient(${top} 44%, ${colors.backgroundDefault} 100%)`;
  return <View style={[{ width: '100%' }, !disableGradient && top && gradient(fade)]}>{children}</View>;
}
