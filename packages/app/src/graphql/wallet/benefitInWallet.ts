/*
 * Reads one benefit in full, with its minimum value and products, its units, and when it was
 * activated and consumed.
 */
import { graphql, queryHook } from '../graphql';

export const BENEFIT_IN_WALLET_QUERY = graphql(`
  query BenefitInWallet($benefitInWalletId: String!) {
    benefitInWallet(id: $benefitInWalletId) {
      id
      appTitle
      expiresAt
      active
      value
      minimumValue
      minimumProducts
      units {
        name
      }
      products {
        name
      }
      activeAt
      consumedAt
    }
  }
`);

export const useBenefitInWalletQuery = queryHook(BENEFIT_IN_WALLET_QUERY);
