import type { ReactNode } from 'react';
import { StyleSheet, View, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native';
import { useGrid } from '~/hooks/useGrid';

interface ShimmerGridProps {
  /** Whether the cards have come. */
  visible: boolean;
  /** Stands where a card will be. */
  placeholder: ReactNode;
  /** Those of a list whose cells stand closer. */
  styles?: { content: StyleProp<ViewStyle>; cell: ViewStyle };
  children?: ReactNode;
}

const places = [0, 1, 2, 3, 4, 5];

/** Its children, or places for six cards until they can be shown. */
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

/** Sixteen pixels stand between the cells and around them: half of them belong to each cell. */
export const gridStyles = StyleSheet.create({
  content: { paddingHorizontal: 8, paddingBottom: 60 },
  header: { marginTop: 12, marginBottom: -8 },
  cell: { flexGrow: 1, padding: 8 },
});

/** The line that tells how many cards there are takes so much. */
const belowHeader = { content: [gridStyles.content, { paddingTop: 36 }], cell: gridStyles.cell };
