/*
 * Reads the wallet a page at a time, each item through COUPON_FRAGMENT. $consumed and $expired are
 * nullable, so either filter can be left out.
 */
import { graphql, queryHook } from '../graphql';
import { COUPON_FRAGMENT } from './couponFragment';

export const WALLET_BENEFITS_QUERY = graphql(
  `
    query WalletBenefits($page: Float!, $pageSize: Float!, $consumed: Boolean, $expired: Boolean) {
      walletBenefits(page: $page, pageSize: $pageSize, consumed: $consumed, expired: $expired) {
        items {
          ...CouponFragment
        }
        page
        records
      }
    }
  `,
  [COUPON_FRAGMENT],
);

export const useWalletBenefitsQuery = queryHook(WALLET_BENEFITS_QUERY);
