import type { ReactNode } from 'react';
import { StyleSheet, View, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native';
import { useGrid } from '~/hooks/useGrid';

interface ShimmerGridProps {
  /** Whether the cards have loaded. */
  visible: boolean;
  /** Shown in the place of each card. */
  placeholder: ReactNode;
  /** For a list whose cells aren't spaced as `gridStyles` are. */
  styles?: { content: StyleProp<ViewStyle>; cell: ViewStyle };
  children?: ReactNode;
}

const places = [0, 1, 2, 3, 4, 5];

/** Shows six placeholders in a grid, then its children. */
export function ShimmerGrid({ visible, placeholder, styles = belowHeader, children }: ShimmerGridProps) {
  const { columns } = useGrid();
  if (visible) return children;
  const width: DimensionValue = `${100 / columns}%`;
  return (
    <View style={styles.content}>
      <View style={cells}>
        {places.map((place) => (
          <View key={place} style={[styles.cell, { width }]}>
            {placeholder}
          </View>
        ))}
      </View>
    </View>
  );
}

const cells = { flexDirection: 'row', flexWrap: 'wrap' } as const;

/** The cells are 16 pixels apart and 16 from the edge: each cell has half of that as its padding. */
export const gridStyles = StyleSheet.create({
  content: { paddingHorizontal: 8, paddingBottom: 60 },
  header: { marginTop: 12, marginBottom: -8 },
  cell: { flexGrow: 1, padding: 8 },
});

/** Leaves room for the line above the cards that tells how many there are. */
const belowHeader = { content: [gridStyles.content, { paddingTop: 36 }], cell: gridStyles.cell };
