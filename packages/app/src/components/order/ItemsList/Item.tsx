import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Tag } from '~/components/kit/Tag/Tag';
import { Text } from '~/components/kit/Text/Text';
import { ProductImage } from '~/components/product/ProductImage/ProductImage';
import type { CartItem } from '~/rules/product';
import { space } from '~/theme/tokens';
import { listedItem, type OrderItem } from './listedItem';

interface FactProps {
  label: string;
  value: string;
  isSum?: boolean;
}

/** As wide as an amount, also in large letters. */
const factWidth = 64;

function Fact({ label, value, isSum }: FactProps) {
  const flexBasis = factWidth * useWindowDimensions().fontScale;
  return (
    <View style={[styles.fact, { flexBasis }]}>
      <Text fontSize="xs" color="gray.600">
        {label}
      </Text>
      <Text raw fontSize="sm" fontWeight={isSum ? '600' : '400'}>
        {value}
      </Text>
    </View>
  );
}

export function Item({ item }: { item: CartItem | OrderItem }) {
  const { name, variant, isVariable, quantityText, unitPrice, subTotal } = listedItem(item);
  // below the picture where an amount wouldn't fit beside it
  const flexBasis = 120 * useWindowDimensions().fontScale;
  return (
    <View style={styles.row}>
      <ProductImage imageUrl={item.product?.image} size={65} missingSize={34} />
      <View style={[styles.texts, { flexBasis }]}>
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
        <View style={styles.facts}>
          <Fact
            label={`component.items_list.item_${isVariable ? 'variation' : 'quantity'}_label`}
            value={quantityText}
          />
          <Fact
            label={`component.items_list.item_price_label_${isVariable ? 'kg' : 'un'}`}
            value={unitPrice}
          />
          <Fact isSum label="component.items_list.item_subtotal_label" value={subTotal} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: space.t3, paddingVertical: space.t3 },
  texts: { flexGrow: 1, flexShrink: 1, gap: space['t3/2'] },
  name: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: space.t2, rowGap: 2 },
  variant: { minHeight: 15 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', gap: space.t1 },
  fact: { flexGrow: 1, flexShrink: 1 },
});
