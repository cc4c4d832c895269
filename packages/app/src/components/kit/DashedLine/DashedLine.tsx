import { View, type StyleProp, type ViewStyle } from 'react-native';
import { resolveColor, type ColorValue } from '~/theme/colors';
import { useTheme } from '~/theme/ThemeContext';

interface DashedLineProps {
  dir?: 'horizontal' | 'vertical';
  color?: ColorValue;
  /** The line's place and length. */
  style?: StyleProp<ViewStyle>;
}

/** A dashed line, 2 px thick. It is a box without room inside, because phones can't dash a single side of a border. */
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
