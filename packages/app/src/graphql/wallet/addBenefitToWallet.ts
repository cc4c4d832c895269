/*
 * Adds a benefit by its code; the reply's benefitId names it the way ActivateBenefit expects.
 */
import { graphql, mutationHook } from '../graphql';

export const ADD_BENEFIT_TO_WALLET_MUTATION = graphql(`
  mutation AddBenefitToWallet($code: String!) {
    addBenefitToWallet(code: $code) {
      error
      message
      status
      benefitId
    }
  }
`);

export const useAddBenefitToWalletMutation = mutationHook(ADD_BENEFIT_TO_WALLET_MUTATION);
