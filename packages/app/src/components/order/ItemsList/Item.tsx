import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Tag } from '~/components/kit/Tag/Tag';
import { Text } from '~/components/kit/Text/Text';
import { ProductImage } from '~/components/product/ProductImage/ProductImage';
import type { CartItem } from '~/rules/product';
import { restOfRow } from '~/theme/restOfRow';
import { space } from '~/theme/tokens';
import { LabelledValue } from '../LabelledValue/LabelledValue';
import { listedItem, type OrderItem } from './listedItem';

/** The width of an amount at the phone's normal text size. */
const amountWidth = 64;

export function Item({ item }: { item: CartItem | OrderItem }) {
  const { name, variant, isVariable, quantityText, unitPrice, subTotal } = listedItem(item);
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
            width={amountWidth}
            label={`component.items_list.item_${isVariable ? 'variation' : 'quantity'}_label`}
            value={quantityText}
          />
          <LabelledValue
            width={amountWidth}
            label={`component.items_list.item_price_label_${isVariable ? 'kg' : 'un'}`}
            value={unitPrice}
          />
          <LabelledValue
            width={amountWidth}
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
