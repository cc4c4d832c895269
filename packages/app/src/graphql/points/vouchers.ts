/*
 * Reads the vouchers, without the activated_at and unit that ActiveVoucher selects.
 */
import { graphql, queryHook } from '../graphql';

export const VOUCHER_QUERY = graphql(`
  query Vouchers {
    vouchers {
      _id
      points
      money
      initial_date
      final_date
      expires_at
    }
  }
`);

export const useVouchersQuery = queryHook(VOUCHER_QUERY);
