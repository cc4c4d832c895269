import type { Cart } from './product';
import { translate } from '~/i18n/translate';

type Amounts = Pick<
  Cart,
  | 'cartTotalValue'
  | 'ecommerceFee'
  | 'ecommerceFeeValue'
  | 'couponPercentage'
  | 'couponDiscountValue'
  | 'freeShippingCoupon'
>;

const label = (name: string, percentage?: number | null) =>
  translate(`screen.cart.totalizer_labels.${name}`, { percentage });

/** The amounts that lead from the items to the subtotal. */
export function totalsOf(cart: Partial<Amounts> = {}) {
  const { ecommerceFee, couponPercentage, couponDiscountValue } = cart;
  return [
    { label: label('value_items'), value: cart.cartTotalValue ?? 0 },
    {
      label: label('service_charge', ecommerceFee),
      value: cart.ecommerceFeeValue ?? 0,
      hide: !ecommerceFee,
    },
    {
      label: label(couponPercentage ? 'discount_coupon_percentage' : 'discount_coupon', couponPercentage),
      value: couponDiscountValue ?? 0,
      showMinusSign: true,
      hide: !couponDiscountValue,
    },
    { label: label('shipping_fee'), value: label('free_shipping'), hide: !cart.freeShippingCoupon },
  ];
}
