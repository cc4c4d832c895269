import { reachesMinimum } from '~/rules/cartTotals';
import type { Cart } from '~/rules/product';
import type { LiveCart } from './liveCart';

const noCoupon = {
  coupon: '',
  couponDiscountValue: 0,
  couponPercentage: 0,
  freeShippingCoupon: false,
  minimumCouponValue: 0,
};

/**
 * Applies a coupon. Without a code, it removes the current one. Fails with the gateway's reason. Nothing is sent after the
 * moment `until`.
 */
export const changeCoupon = (liveCart: LiveCart, coupon?: string, until?: number): Promise<void> =>
  liveCart.changeWholeCart(async () => {
    if (!coupon) {
      await liveCart.requests.removeCoupon(until);
      liveCart.edit(noCoupon);
      return;
    }
    const applied = await liveCart.requests.applyCoupon(coupon, until);
    if (!applied) return;
    const { couponDiscountValue, freeShipping: freeShippingCoupon } = applied;
    liveCart.edit({ ...noCoupon, coupon, couponDiscountValue, freeShippingCoupon });
  });

/** Whether the cart is worth less than its coupon asks for. */
export const isBelowCouponMinimum = ({ coupon, minimumCouponValue, cartTotalValue }: Cart) =>
  Boolean(coupon) && !reachesMinimum(cartTotalValue, minimumCouponValue);
