import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Tag } from '~/components/kit/Tag/Tag';
import { Text } from '~/components/kit/Text/Text';
import { ProductImage } from '~/components/product/ProductImage/ProductImage';
import type { CartItem } from '~/rules/product';
import { amountWidth } from '~/theme/amountWidth';
import { restOfRow } from '~/theme/restOfRow';
import { fontSizes, space } from '~/theme/tokens';
import { LabelledValue } from '../LabelledValue/LabelledValue';
import { listedItem, type OrderItem } from './listedItem';

/** The width of a column at the phone's normal text size. */
const columnWidth = 64;
/** What stands beside the columns in a phone's window: the picture, the gaps, and the edges of card and screen. */
const besideColumns = 149;

/** The widths of the three columns. Where an amount is too long for its own, it takes room from the quantity. */
function useColumns(quantity: string, ...amounts: string[]) {
  const { width, fontScale } = useWindowDimensions();
  const room = (width - besideColumns) / fontScale;
  const inRow = Math.min(3, Math.max(1, Math.floor(room / columnWidth)));
  const widthOf = (text: string, least: number) => Math.max(least, amountWidth(text, fontSizes.sm));
  const needed = amounts.map((amount) => widthOf(amount, columnWidth));
  if (Math.max(...needed) <= room / inRow) return Array<number>(3).fill(columnWidth);
  return [widthOf(quantity, 28), ...needed];
}

export function Item({ item }: { item: CartItem | OrderItem }) {
  const { name, variant, isVariable, quantityText, unitPrice, subTotal } = listedItem(item);
  const columns = useColumns(quantityText, unitPrice, subTotal);
  // with very large text the details move below the picture, because no amount would fit beside it
  const leastWidth = 120 * useWindowDimensions().fontScale;
  return (
    <View style={styles.row}>
      <ProductImage imageUrl={item.product?.image} size={65} missingSize={34} />
      <View style={[styles.texts, restOfRow(leastWidth)]}>
        <View style={styles.name}>
          <Text raw capitalize fontSize="sm" color="gray.600" flexShrink={1}>
            {name}
          </Text>
          {variant ? (
            <Tag size="xs" style={styles.variant}>
              {variant}
            </Tag>
          ) : null}
        </View>
        <View style={styles.amounts}>
          <LabelledValue
            width={columns[0]}
            label={`component.items_list.item_${isVariable ? 'variation' : 'quantity'}_label`}
            value={quantityText}
          />
          <LabelledValue
            width={columns[1]}
            label={`component.items_list.item_price_label_${isVariable ? 'kg' : 'un'}`}
            value={unitPrice}
          />
          <LabelledValue
            width={columns[2]}
            fontWeight="600"
            label="component.items_list.item_subtotal_label"
            value={subTotal}
          />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: space.t3, paddingVertical: space.t3 },
  texts: { gap: space['t3/2'] },
  name: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: space.t2, rowGap: 2 },
  variant: { minHeight: 15 },
  amounts: { flexDirection: 'row', flexWrap: 'wrap', gap: space.t1 },
});
