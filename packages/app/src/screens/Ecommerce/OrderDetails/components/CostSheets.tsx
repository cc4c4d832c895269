/*
 * Explains two lines of an order's totals in sheets: the cost of the delivery and the coupon. Both
 * sheets read their figures from the order and leave it to the parent to open and close them.
 * Amounts are formatted by `currency` before they reach the text.
 */
import { ContentSheet } from '~/components/kit/BottomSheet/ContentSheet';
import { Container } from '~/components/kit/Container/Container';
import { Separator } from '~/components/kit/Separator/Separator';
import { Tag } from '~/components/kit/Tag/Tag';
import { Text } from '~/components/kit/Text/Text';
import { translate } from '~/i18n/translate';
import { deliveryValueOf } from '~/rules/totalsOf';
import { currency } from '~/utils/currency';
import type { PlacedOrder } from '../useOrderDetails';

/**
 * The sheets take out `order` and spread everything else into ContentSheet, so a prop added here
 * is passed on to it.
 */
interface CostSheetProps {
  order: PlacedOrder;
  open: boolean;
  onClose: () => void;
}

/** Explains the cost of the delivery and of its chosen time. */
export function ShippingSheet({ order, ...sheet }: CostSheetProps) {
  // At pickup the line for shipping is left out, while the fee for the chosen time remains. The
  // total comes from deliveryValueOf; it isn't added up from the lines shown.
  const isDelivery = order.deliveryType === 'DELIVERY';
  return (
    <ContentSheet
      {...sheet}
      title={`screen.order_details.shipping_sheet.${isDelivery ? 'title_delivery' : 'title_pickup'}`}
    >
      {isDelivery && <Line name="label_shipping_cost" amount={order.shippingCost} />}
      <Line name="label_scheduling_fee" amount={order.scheduleCost} />
      <Separator mb="t4" />
      <Line isTotal name="total_label" amount={deliveryValueOf(order)} />
    </ContentSheet>
  );
}

/**
 * `name` is the last part of a translation key below `shipping_sheet`. The amount is finished
 * text, hence `raw`.
 */
function Line({ name, amount, isTotal }: { name: string; amount: number; isTotal?: boolean }) {
  const style = isTotal ? ({ fontSize: 'md', fontWeight: '600' } as const) : {};
  return (
    <Container flexDirection="row" justifyContent="space-between" gap="t2" mb="t3">
      <Text {...style} flexShrink={1}>{`screen.order_details.shipping_sheet.${name}`}</Text>
      <Text raw {...style}>
        {currency(amount)}
      </Text>
    </Container>
  );
}

/** Shows the order's coupon, and what the customer got for it. */
export function OrderCouponSheet({ order, ...sheet }: CostSheetProps) {
  // The parent mounts this sheet for orders without a coupon too, just closed, so a missing
  // discount must not throw.
  const { name, value, shippingFree } = order.couponDiscount ?? {};
  const say = (key: string) =>
    translate(`screen.order_details.coupon_sheet.${key}`, { value: currency(value) });
  // A value of 0 counts as no benefit. A coupon with a value and free shipping gives two lines;
  // one with value 0 and free shipping gives only the second.
  const benefits = [value && say('coupon_discount'), shippingFree && say('free_shipping')].filter(Boolean);
  return (
    <ContentSheet {...sheet} title="screen.order_details.coupon_sheet.title">
      <Text>screen.order_details.coupon_sheet.applied_coupon</Text>
      <Tag alignSelf="flex-start" my="t3">
        {name}
      </Tag>
      {benefits.map((benefit) => (
        <Text raw key={String(benefit)} mb="t1">
          • {benefit}
        </Text>
      ))}
    </ContentSheet>
  );
}
