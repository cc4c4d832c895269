/*
 * Removes a cart's coupon without sending its code, since storeId is the sole variable.
 */
import { graphql, mutationHook } from '../graphql';

export const REMOVE_CART_COUPON_MUTATION = graphql(`
  mutation RemoveCartCoupon($storeId: ID!) {
    removeCartCoupon(storeId: $storeId) {
      message
    }
  }
`);

export const useRemoveCartCoupon = mutationHook(REMOVE_CART_COUPON_MUTATION);
