/*
 * Switches a benefit on or off, depending on $active. The reply's error is part of the data,
 * separate from a failed request.
 */
import { graphql, mutationHook } from '../graphql';

export const ACTIVATE_BENEFIT_MUTATION = graphql(`
  mutation ActivateBenefit($benefitId: String!, $active: Boolean!) {
    activateBenefitInWallet(benefitId: $benefitId, active: $active) {
      benefitId
      error
      message
      status
    }
  }
`);

export const useActivateBenefitMutation = mutationHook(ACTIVATE_BENEFIT_MUTATION);
