import type { ReactNode } from 'react';
import { StyleSheet, View, type DimensionValue } from 'react-native';
import { useGrid } from '~/hooks/useGrid';

interface ShimmerGridProps {
  /** Whether the cards have come. */
  visible: boolean;
  /** Stands where a card will be. */
  placeholder: ReactNode;
  children?: ReactNode;
}

const places = [0, 1, 2, 3, 4, 5];

/** Its children, or places for six cards until they can be shown. */
export function ShimmerGrid({ visible, placeholder, children }: ShimmerGridProps) {
  const { columns } = useGrid();
  if (visible) return children;
  const width: DimensionValue = `${100 / columns}%`;
  return (
    <View style={[gridStyles.content, styles.belowHeader]}>
      <View style={styles.cells}>
        {places.map((place) => (
          <View key={place} style={[gridStyles.cell, { width }]}>
            {placeholder}
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  /** The line that tells how many there are takes so much. */
  belowHeader: { paddingTop: 36 },
  cells: { flexDirection: 'row', flexWrap: 'wrap' },
});

/** Sixteen pixels stand between the cells and around them: half of them belong to each cell. */
export const gridStyles = StyleSheet.create({
  content: { paddingHorizontal: 8, paddingBottom: 60 },
  header: { marginTop: 12, marginBottom: -8 },
  cell: { flexGrow: 1, padding: 8 },
});
