/*
 * Cancels the active voucher without naming an id, and reads back its fields except the unit.
 */
import { graphql, mutationHook } from '../graphql';

export const CANCEL_ACTIVE_VOUCHER_MUTATION = graphql(`
  mutation CancelActiveVoucher {
    cancelActiveVoucher {
      _id
      points
      money
      activated_at
      initial_date
      final_date
      expires_at
    }
  }
`);

export const useCancelActiveVoucherMutation = mutationHook(CANCEL_ACTIVE_VOUCHER_MUTATION);
