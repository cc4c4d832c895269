import type { ResultOf } from 'gql.tada';
import type { ORDER_DETAILS_QUERY } from '~/graphql/orders/orderDetails';
import { translate } from '~/i18n/translate';
import { roundToCents } from './cartTotals';
import type { Cart } from './product';

type Amounts = Pick<
  Cart,
  | 'cartTotalValue'
  | 'ecommerceFee'
  | 'ecommerceFeeValue'
  | 'couponPercentage'
  | 'couponDiscountValue'
  | 'freeShippingCoupon'
  | 'shippingCost'
>;

const label = (name: string, percentage?: number | null) =>
  translate(`screen.cart.totalizer_labels.${name}`, { percentage });

interface Costs {
  /** The price of the chosen delivery time. */
  schedulingFee?: number;
  /** Whether the customer has chosen a delivery type, so that the shipping cost is known. */
  withShipping?: boolean;
}

/** The lines that add up to a cart's total. `Costs` are known only in the later steps of the purchase. */
export function totalsOf(
  cart: Partial<Amounts> = {},
  { schedulingFee = 0, withShipping = false }: Costs = {},
) {
  const { ecommerceFee, couponPercentage, couponDiscountValue, freeShippingCoupon, shippingCost } = cart;
  return [
    { label: label('value_items'), value: cart.cartTotalValue ?? 0 },
    {
      label: label('service_charge', ecommerceFee),
      value: cart.ecommerceFeeValue ?? 0,
      hide: !ecommerceFee,
    },
    { label: label('convenience_fee'), value: schedulingFee, hide: !(schedulingFee > 0) },
    {
      label: label('shipping_fee'),
      value: shippingCost ?? 0,
      hide: !withShipping || !shippingCost || Boolean(freeShippingCoupon),
    },
    {
      label: label(couponPercentage ? 'discount_coupon_percentage' : 'discount_coupon', couponPercentage),
      value: couponDiscountValue ?? 0,
      showMinusSign: true,
      hide: !couponDiscountValue,
    },
    { label: label('shipping_fee'), value: label('free_shipping'), hide: !freeShippingCoupon },
  ];
}

type Order = Pick<
  NonNullable<ResultOf<typeof ORDER_DETAILS_QUERY>['order']>,
  | 'deliveryType'
  | 'valueOfItemsAfterSeparation'
  | 'valueOfItemsBeforeSeparation'
  | 'shippingCost'
  | 'scheduleCost'
  | 'couponDiscount'
  | 'fee'
>;

/** The price of an order's items. Once the store has picked them, it counts what was really found and weighed. */
export const itemsValueOf = (order?: Partial<Order> | null) =>
  order?.valueOfItemsAfterSeparation ?? order?.valueOfItemsBeforeSeparation ?? 0;

/** The cost of an order's delivery and of its chosen time. */
export const deliveryValueOf = (order?: Partial<Order> | null) =>
  roundToCents((order?.shippingCost ?? 0) + (order?.scheduleCost ?? 0));

/** The lines that add up to an order's total. `explain` opens the details of two of them. */
export function orderTotalsOf(
  order: Partial<Order> | null | undefined,
  explain: { shipping: () => void; coupon: () => void },
) {
  const name = (key: string) => translate(`screen.order_details.totalizer.${key}`);
  const discount = order?.couponDiscount?.value ?? 0;
  return [
    { label: name('sub_total_label'), value: itemsValueOf(order) },
    {
      label: name(order?.deliveryType === 'DELIVERY' ? 'shipping_label' : 'scheduling_label'),
      value: deliveryValueOf(order),
      action: explain.shipping,
    },
    {
      label: name('coupon_label'),
      value: discount,
      showMinusSign: true,
      hide: !discount,
      action: order?.couponDiscount ? explain.coupon : undefined,
    },
    { label: name('convenience_fee'), value: order?.fee ?? 0, hide: !order?.fee },
  ];
}
