import { View, type StyleProp, type ViewStyle } from 'react-native';
import { resolveColor, type ColorValue } from '~/theme/colors';
import { useTheme } from '~/theme/ThemeContext';

interface DashedLineProps {
  dir?: 'horizontal' | 'vertical';
  color?: ColorValue;
  /** Where it stands and how long it is. */
  style?: StyleProp<ViewStyle>;
}

/** A line of dashes, 2 px thick. It is a box whose sides lie on each other: phones draw no single dashed side. */
export function DashedLine({ dir = 'horizontal', color = 'gray.300', style }: DashedLineProps) {
  const { colors } = useTheme();
  return (
    <View
      style={[
        { borderWidth: 1, borderStyle: 'dashed', borderColor: resolveColor(colors, color) },
        dir === 'vertical' ? { width: 0 } : { height: 0 },
        style,
      ]}
    />
  );
}
