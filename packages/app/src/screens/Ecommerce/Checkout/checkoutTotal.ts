import { roundToCents } from '~/rules/cartTotals';
import type { Cart } from '~/rules/product';

export interface StepCosts {
  /** Of the freight that is chosen at this step. */
  shippingCost: number;
  /** Of the chosen hours. */
  schedulingFee: number;
}

type Amounts = Pick<Cart, 'cartTotalValue' | 'freeShippingCoupon' | 'couponDiscountValue'>;

/** What the order comes to with a step's choices. The store's service charge isn't part of it yet. */
export const checkoutTotal = (
  { cartTotalValue = 0, freeShippingCoupon, couponDiscountValue = 0 }: Partial<Amounts> = {},
  { shippingCost, schedulingFee }: StepCosts,
) =>
  roundToCents(
    cartTotalValue + (freeShippingCoupon ? 0 : shippingCost) + schedulingFee - couponDiscountValue,
  );
