/*
 * Renders one order as a large card with its number, schedule, item count, total, status and
 * payment part. The card itself isn't pressable: it adds a link to the details only while
 * `pendingPayment` is set. The link's text is shared with the rows in Order.tsx.
 */
import { LabelledValue } from '~/components/order/LabelledValue/LabelledValue';
import { PayOrder } from '~/components/order/PayOrder/PayOrder';
import { StatusText } from '~/components/order/StatusText/StatusText';
import { Card } from '~/components/kit/Card/Card';
import { Container } from '~/components/kit/Container/Container';
import { Separator } from '~/components/kit/Separator/Separator';
import { Text } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import type { ListedOrder } from '~/graphql/orders/orders';
import { useToday } from '~/hooks/useToday';
import { scheduledNear } from '~/rules/schedule';
import { currency } from '~/utils/currency';

interface ActiveOrderProps {
  order: ListedOrder;
  /**
   * Gets the whole order, so that one handler serves both this card and the rows of the list.
   */
  onOpen: (order: ListedOrder) => void;
}

/**
 * Spread into both values, so that they keep the same width and type size. `as const` keeps 'lg'
 * and '600' as literal types; otherwise they would widen to `string`.
 */
const amount = { width: 96, fontSize: 'lg', fontWeight: '600' } as const;

/** The customer's newest order, shown large as long as it is active. */
export const ActiveOrder = ({ order, onOpen }: ActiveOrderProps) => (
  <Card mb="t3">
    <Text raw fontSize="xs" color="gray.600">
      #{order.id}
    </Text>
    <Text color="gray.600" mt="t2">
      screen.order_history.schedule
    </Text>
    <Text raw fontSize="2xl" fontWeight="700" mt="t1/2">
      {scheduledNear(order, useToday())}
    </Text>
    <Container flexDirection="row" flexWrap="wrap" columnGap="t4" rowGap="t2" my="t7/2">
      <LabelledValue
        {...amount}
        label="screen.order_history.qty_items"
        value={String(order.quantityItems ?? 0)}
      />
      <LabelledValue
        {...amount}
        label="screen.order_history.total_purchase"
        value={currency(order.orderTotalValue)}
      />
    </Container>
    <Separator />
    <StatusText order={order} fontSize="sm" my="t5/2" />
    <Separator mb="t5/2" />
    <PayOrder order={order} origin="history" />
    {order.pendingPayment && (
      <Touchable
        role="link"
        accessibilityLabel="screen.order_history.order_details"
        mt="t4"
        onPress={() => onOpen(order)}
      >
        <DetailsLink />
      </Touchable>
    )}
  </Card>
);

/**
 * Draws the text alone. The press and the link role belong to the `Touchable` around it, which is
 * the whole row in Order.tsx.
 */
export const DetailsLink = () => (
  <Text fontWeight="600" color="gray.600" textDecoration="underline">
    screen.order_history.order_details
  </Text>
);
