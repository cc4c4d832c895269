/*
 * Reads just the activation and consumption state, from the same field as BenefitInWallet.
 */
import { graphql, queryHook } from '../graphql';

export const COUPON_STATUS_QUERY = graphql(`
  query CouponStatus($benefitInWalletId: String!) {
    benefitInWallet(id: $benefitInWalletId) {
      activeAt
      consumedAt
      active
    }
  }
`);

export const useCouponStatusQuery = queryHook(COUPON_STATUS_QUERY);
