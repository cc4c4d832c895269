/*
 * Renders an order as one pressable row with its date, number, status, total, item count and first
 * products. The texts are built before the markup, because most of them serve twice: on the screen
 * and in the label for screen readers. `memo` skips a row whose props are unchanged, which works
 * only while the caller passes the same `onOpen` function from render to render.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { StatusText } from '~/components/order/StatusText/StatusText';
import { CardRow, type CardRowProps } from '~/components/kit/Card/CardRow';
import { Tag } from '~/components/kit/Tag/Tag';
import { Text } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import type { ListedOrder } from '~/graphql/orders/orders';
import { translate } from '~/i18n/translate';
import { orderStatusOf } from '~/rules/orderStatus';
import { quantityLabel } from '~/rules/quantity';
import { momentOf } from '~/rules/schedule';
import { space } from '~/theme/tokens';
import { currency } from '~/utils/currency';
import { DetailsLink } from './ActiveOrder';

/**
 * The props besides `order` and `onOpen` go on to `CardRow` untouched, such as `isFirst` and
 * `isLast` from the list.
 */
type OrderProps = CardRowProps & { order: ListedOrder; onOpen: (order: ListedOrder) => void };

/**
 * With `||` an empty description falls back to the quantity as well, not just a missing one.
 */
const portionOf = ({ variantDescription, quantity }: ListedOrder['orderItems'][number]) =>
  variantDescription || quantityLabel(quantity);

/** An order in the list. A press anywhere on it opens its details. */
export const Order = memo(function Order({ order, onOpen, ...place }: OrderProps) {
  const { id, createdDate, orderTotalValue, orderItems } = order;
  // This total comes with the order and isn't counted from `orderItems`, so the cut to two
  // products below doesn't affect it.
  const count = order.quantityItems ?? 0;
  const placed = `${momentOf(createdDate)} | #${id}`;
  const amount = currency(orderTotalValue);
  // Zero takes the singular text too: 0 and 1 use `item`, 2 uses `items`.
  const counted = `${count} ${translate(`screen.order_history.${count > 1 ? 'items' : 'item'}`)}`;
  const firstItems = orderItems.slice(0, 2);

  // The label stands for the whole row, since a screen reader reads it in place of the texts
  // inside. Whatever is added to the row must therefore be added here too. A product without a
  // name contributes an empty string, not the word "undefined".
  const spoken = [
    translate('accessibility.screen.order_history.components.order_list.order', { id }),
    placed,
    orderStatusOf(order).label,
    amount,
    counted,
    ...firstItems.map((item) => `${item.name ?? ''} ${portionOf(item)}`),
    translate('screen.order_history.order_details'),
  ];
  return (
    <CardRow {...place}>
      <Touchable
        role="link"
        accessibilityLabel={spoken.join(', ')}
        hitSlop={0}
        pb="t4"
        onPress={() => onOpen(order)}
      >
        <View style={styles.heading}>
          <Text raw fontSize="xs" color="gray.600">
            {placed}
          </Text>
          <StatusText order={order} />
        </View>
        <View style={styles.amount}>
          <Text raw fontSize="2xl" fontWeight="700">
            {amount}
          </Text>
          <Text raw fontSize="md">
            {counted}
          </Text>
        </View>
        {firstItems.map((item) => (
          <View key={item.id} style={styles.item}>
            <Text raw flex={1} numberOfLines={1}>
              {item.name}
            </Text>
            <Tag
              size="xs"
              color="client.secondaryLight.color"
              bgColor="client.secondaryLight.backgroundColor"
            >
              {portionOf(item)}
            </Tag>
          </View>
        ))}
        <View style={styles.link}>
          <DetailsLink />
        </View>
      </Touchable>
    </CardRow>
  );
});

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: space.t2,
  },
  amount: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    columnGap: space['t5/2'],
    marginTop: space['t3/2'],
    marginBottom: space.t2,
  },
  item: { flexDirection: 'row', alignItems: 'center', gap: space.t3, minHeight: 28 },
  link: { marginTop: space.t2 },
});
