/*
 * Applies a coupon to one store's cart; the reply carries just the discount and free-shipping
 * results, not updated totals.
 */
import { graphql, mutationHook } from '../graphql';

export const APPLY_CART_COUPON_MUTATION = graphql(`
  mutation ApplyCartCoupon($storeId: ID!, $coupon: String!) {
    applyCartCoupon(storeId: $storeId, coupon: $coupon) {
      couponDiscountValue
      freeShipping
    }
  }
`);

export const useApplyCartCouponMutation = mutationHook(APPLY_CART_COUPON_MUTATION);
