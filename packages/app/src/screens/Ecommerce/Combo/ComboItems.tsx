/*
 * Draws the heading and the products of the shared combo, two to a row. Without data the grid
 * stays empty and the heading still shows.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '~/components/kit/Text/Text';
import { ProductComponent } from '~/components/product/Product/Product';
import { column } from '~/theme/column';
import { space } from '~/theme/tokens';
import { useCombo } from './ComboProvider';

export function ComboItems() {
  const { data } = useCombo();
  return (
    <View style={column}>
      <Text role="heading" fontSize="xl" fontWeight="500" mx="t4" mt="t5" mb="t1">
        screen.combo.products
      </Text>
      <View style={styles.grid}>
        {data?.comboItems.map((item) => (
          <View key={item.id} style={styles.cell}>
            <ProductComponent product={item} />
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * React Native counts padding within a width, so two cells of 50% fill a row exactly. A margin on
 * a cell would push the second one to the next row.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: space.t3 },
  cell: { width: '50%', padding: space.t1 },
});
