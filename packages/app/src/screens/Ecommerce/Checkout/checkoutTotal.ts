import { roundToCents } from '~/rules/cartTotals';
import type { Cart } from '~/rules/product';

export interface StepCosts {
  /** The price of the freight that is chosen at this step. */
  shippingCost: number;
  /** The extra price of the chosen hours. */
  schedulingFee: number;
}

type Amounts = Pick<Cart, 'cartTotalValue' | 'freeShippingCoupon' | 'couponDiscountValue'>;

/** The order's total with the step's choices, but still without the store's service charge. */
export const checkoutTotal = (
  { cartTotalValue = 0, freeShippingCoupon, couponDiscountValue = 0 }: Partial<Amounts> = {},
  { shippingCost, schedulingFee }: StepCosts,
) =>
  roundToCents(
    cartTotalValue + (freeShippingCoupon ? 0 : shippingCost) + schedulingFee - couponDiscountValue,
  );
