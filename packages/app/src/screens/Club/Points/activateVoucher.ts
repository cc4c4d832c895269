/*
 * Provides the hook that activates a voucher for one store and gets back its price, worth and
 * dates.
 */
import { graphql, mutationHook } from '~/graphql/graphql';

const ACTIVATE_VOUCHER_MUTATION = graphql(`
  mutation ActivateVoucher($id: ID!, $unitId: String!) {
    activateVoucher(_id: $id, unitId: $unitId) {
      _id
      points
      money
      initial_date
      final_date
      activated_at
      expires_at
    }
  }
`);

export const useActivateVoucherMutation = mutationHook(ACTIVATE_VOUCHER_MUTATION);
