/*
 * Draws the top of a list: a decorative strip in the client's primary colour, and the name as a
 * heading. The strip's holes are one white line of zero-length dashes, whose round caps make dots
 * 10 wide, 26 apart.
 */
import { StyleSheet } from 'react-native';
import { Text } from '~/components/kit/Text/Text';
import { Path, Svg } from '~/platform/svg';
import { useTheme } from '~/theme/ThemeContext';

const height = 28;

/** The upper edge of a list, drawn like that of a notepad with holes. */
export function PadEdge() {
  const { primary } = useTheme().colors.client;
  return (
    <Svg
      width="100%"
      height={height}
      style={[styles.edge, { backgroundColor: primary.backgroundColor }]}
      aria-hidden
    >
      <Path d="M13 14H2600" stroke="#fff" strokeWidth={10} strokeLinecap="round" strokeDasharray="0 26" />
    </Svg>
  );
}

export const ListName = ({ children }: { children: string }) => (
  <Text raw role="heading" fontSize="md" fontWeight="600" textAlign="center" p="t4">
    {children}
  </Text>
);

const styles = StyleSheet.create({ edge: { height, flexShrink: 0 } });
