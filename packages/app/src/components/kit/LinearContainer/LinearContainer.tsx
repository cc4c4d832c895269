import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import type { CompositionColor } from '~/graphql/enums';
import { useColorScheme } from '~/theme/colorScheme';
import { gradient } from '~/theme/gradient';
import { useTheme } from '~/theme/ThemeContext';

type LinearContainerProps = PropsWithChildren<{
  colorScheme: CompositionColor;
  /** Lets the screen's own ground show. */
  disableGradient?: boolean;
}>;

/** Carries a header's colour on and lets it fade into the screen's ground. */
export function LinearContainer({ colorScheme, disableGradient = false, children }: LinearContainerProps) {
  const { colors } = useTheme();
  const { composeClientColors } = useColorScheme();
  const top = composeClientColors({ colorScheme })?.backgroundColor;
  // an even fade looks muddy beside a dark colour
  const fade = `linear-gradient(${top} 44%, ${colors.backgroundDefault} 100%)`;
  return <View style={[{ width: '100%' }, !disableGradient && top && gradient(fade)]}>{children}</View>;
}
