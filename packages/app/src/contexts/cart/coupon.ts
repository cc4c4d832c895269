import { reachesMinimum } from '~/rules/cartTotals';
import type { Cart } from '~/rules/product';
import type { OpenCart } from './openCart';

const noCoupon = {
  coupon: '',
  couponDiscountValue: 0,
  couponPercentage: 0,
  freeShippingCoupon: false,
  minimumCouponValue: 0,
};

/** Applies a coupon or, without a code, takes off the one there is. Fails with the gateway's reason. */
export const changeCoupon = (open: OpenCart, coupon?: string): Promise<void> =>
  open.changeAll(async () => {
    if (!coupon) {
      await open.requests.removeCoupon();
      open.edit(noCoupon);
      return;
    }
    const applied = await open.requests.applyCoupon(coupon);
    if (!applied) return;
    const { couponDiscountValue, freeShipping: freeShippingCoupon } = applied;
    open.edit({ ...noCoupon, coupon, couponDiscountValue, freeShippingCoupon });
  });

/** Whether the items have fallen below what the coupon asks for. */
export const isCouponLost = ({ coupon, minimumCouponValue, cartTotalValue }: Cart) =>
  Boolean(coupon) && !reachesMinimum(cartTotalValue, minimumCouponValue);
