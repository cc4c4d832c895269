/*
 * Draws the card that opens the details of an order: date and number, status, total and number of
 * items, then the facts about place and time. The delivery type decides both the wording, by
 * completing translation keys, and the source of the place, which is the customer's address or the
 * store's name. While the order loads, a shimmer with a similar outline takes the card's place.
 */
import { View } from 'react-native';
import { Fact } from '~/components/order/Fact/Fact';
import { StatusText } from '~/components/order/StatusText/StatusText';
import { Card } from '~/components/kit/Card/Card';
import { Separator } from '~/components/kit/Separator/Separator';
import { Shimmer, type Shape } from '~/components/kit/Shimmer/Shimmer';
import { Text } from '~/components/kit/Text/Text';
import { momentOf, scheduledFor } from '~/rules/schedule';
import { makeStyles } from '~/theme/ThemeContext';
import { radius, space } from '~/theme/tokens';
import { currency } from '~/utils/currency';
import type { PlacedOrder } from '../useOrderDetails';

/** The most important facts about an order: its status, total, place and time. */
export function OrderDetailsHeader({ order }: { order: PlacedOrder }) {
  const styles = useStyles();
  const { deliveryType, quantityItems, shippingType } = order;
  // Splits the formatted total so that the symbol can be drawn smaller: "R$ 25,90" becomes "R$"
  // and "25,90". This relies on a plain space between the two; without one, the whole text would
  // land in `symbol` and `amount` would be undefined.
  const [symbol, amount] = currency(order.orderTotalValue).split(' ');
  const isDelivery = deliveryType === 'DELIVERY';
  // Completes the keys of the facts. A rescheduled pickup, for example, reads
  // `screen.order_details.header.rescheduled_to.pickup`.
  const way = isDelivery ? 'delivery' : 'pickup';
  // The number of items and its dividing line appear together or not at all. The choices end in
  // `null` because a bare 0 or an empty string outside a Text makes React Native fail. One item
  // takes the key `single`, two or more take `multiple`.
  return (
    <Card>
      <Text raw fontSize="xs" color="gray.600">
        {momentOf(order.createdDate)} | #{order.id}
      </Text>
      <View style={styles.status}>
        <StatusText order={order} />
      </View>
      <View style={styles.figures}>
        <Text raw fontSize="3xl" fontWeight="700">
          <Text raw fontSize="md">
            {symbol}
          </Text>{' '}
          {amount}
        </Text>
        {quantityItems ? (
          <>
            <View style={styles.between} />
            <Text raw fontSize="3xl" fontWeight="700">
              {quantityItems}{' '}
              <Text fontSize="md">{`screen.order_details.header.items.${quantityItems > 1 ? 'multiple' : 'single'}`}</Text>
            </Text>
          </>
        ) : null}
      </View>
      <Separator mt="t3" mb="t7/2" />
      <View style={styles.facts}>
        <Fact
          icon="location-dot"
          label={`screen.order_details.header.${way}_at`}
          value={isDelivery ? order.address : order.store?.name}
        />
        <Fact
          icon="clock"
          iconType="regular"
          label={`screen.order_details.header.${order.rescheduled ? 'rescheduled_to' : 'scheduled_to'}.${way}`}
          value={scheduledFor(order)}
        />
        {isDelivery && shippingType ? (
          <Fact icon="truck" label="screen.order_details.header.shipping_type" value={shippingType} />
        ) : null}
      </View>
    </Card>
  );
}

/**
 * Follows the card from top to bottom: the date, the status, the total beside the number of items,
 * then a label and a value for each of two facts. The shipping type has no bar, since not every
 * order shows it. `turn` counts the bars in this order from the second one on, and `maxWidth`
 * keeps the widest bar inside a narrow card.
 */
const placeholder: Shape = {
  gap: space.t3,
  parts: [
    { width: 140, height: 15 },
    { width: 350, maxWidth: '100%', height: 34, turn: 1 },
    {
      flexDirection: 'row',
      gap: space.t3,
      parts: [
        { width: 120, height: 34, turn: 2 },
        { width: 60, height: 34, turn: 3 },
      ],
    },
    { width: 100, height: 15, turn: 4 },
    { width: 140, height: 21, turn: 5 },
    { width: 100, height: 15, turn: 6 },
    { width: 140, height: 21, turn: 7 },
  ],
};

export const OrderDetailsHeaderShimmer = () => (
  <Card>
    <Shimmer shape={placeholder} />
  </Card>
);

/**
 * `alignSelf` keeps the border of the status as narrow as its text. The figures may wrap, so a
 * long total pushes the number of items to the next row instead of out of the card.
 */
const useStyles = makeStyles(({ colors }) => ({
  status: {
    alignSelf: 'flex-start',
    marginTop: space['t5/2'],
    marginBottom: space['t3/2'],
    paddingHorizontal: space.t3,
    paddingVertical: space.t1,
    borderWidth: 1,
    borderColor: colors.gray[200],
    borderRadius: radius.full,
  },
  figures: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: space['t7/2'] },
  between: { width: 1, height: 20, backgroundColor: colors.gray[300] },
  facts: { gap: space.t3 },
}));
