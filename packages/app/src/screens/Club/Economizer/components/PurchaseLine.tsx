/*
 * Draws one product of a receipt in three columns: name, quantity and price. A discount adds a
 * label above the name and the old price, struck through, above the one paid.
 */
import type { ResultOf } from 'gql.tada';
import { StyleSheet, View } from 'react-native';
import { Container } from '~/components/kit/Container/Container';
import { Text } from '~/components/kit/Text/Text';
import type { ECONOMIZOMETER_ITEMS_QUERY } from '~/graphql/savings/economizometerItems';
import { quantityLabel } from '~/rules/quantity';
import { radius, space } from '~/theme/tokens';
import { currency } from '~/utils/currency';

/**
 * The element type of the query's list, with null removed at both levels, so the line follows the
 * fields that the query requests.
 */
export type EconomizerPurchaseItem = NonNullable<
  ResultOf<typeof ECONOMIZOMETER_ITEMS_QUERY>['economizometerItems']
>['items'][number];

/** A line of a receipt: the product, how much of it, and what was paid. */
export function PurchaseLine({ item }: { item: EconomizerPurchaseItem }) {
  // Unlike the purchase's `total_spend`, this is the price before the discount. A total of 20 with
  // a discount of 5 shows 20 struck through and 15 below. A missing total counts as 0 and shows as
  // "-".
  const total = item.total_value ?? 0;
  // A missing discount counts as 0, which hides both the label and the struck price.
  const discount = item.discount_value ?? 0;
  return (
    <View style={styles.line}>
      <View style={styles.product}>
        {discount > 0 && (
          <Container bg="success.backgroundColor" px="t2" py="t1/2" mb="t1" style={styles.pill}>
            <Text
              fontSize="xs"
              fontWeight="500"
              color="success.color"
              i18nProps={{ discount: currency(discount) }}
            >
              screen.economizer_details.table_item.discount
            </Text>
          </Container>
        )}
        <Text raw color="gray.600">
          {item.product_name}
        </Text>
      </View>
      <Text raw textAlign="center" style={styles.figure}>
        {quantityLabel(item.num_items, ` ${item.measure_unit?.toLowerCase() ?? ''}`)}
      </Text>
      <View style={styles.figure}>
        {discount > 0 && (
          <Text raw fontSize="xs" color="gray.600" textAlign="center" textDecoration="line-through">
            {currency(total)}
          </Text>
        )}
        <Text raw fontWeight="600" textAlign="center">
          {total ? currency(total - discount) : '-'}
        </Text>
      </View>
    </View>
  );
}

/**
 * Both figure columns have the same minimum width, and the product takes the rest, so the figures
 * line up from one line to the next.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.t2,
    minHeight: 56,
    paddingVertical: space.t2,
    paddingHorizontal: space.t4,
    marginTop: 1,
    backgroundColor: '#fff',
  },
  product: { flex: 1, alignItems: 'flex-start' },
  pill: { borderRadius: radius.full },
  figure: { minWidth: 72 },
});
