/*
 * Holds the coupon fields for WalletBenefits; id and benefitId are separate values.
 */
import { graphql } from '../graphql';

export const COUPON_FRAGMENT = graphql(`
  fragment CouponFragment on WalletBenefit {
    id
    active
    activeAt
    benefitId
    benefitTitle
    code
    consumedAt
    expiresAt
    validityStartsAt
    value
    minimumValue
  }
`);
