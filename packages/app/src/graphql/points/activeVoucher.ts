/*
 * Reads the active voucher, including the name of its unit. It takes no variables, so the caller
 * passes no voucher id.
 */
import { graphql, queryHook } from '../graphql';

export const ACTIVE_VOUCHER_QUERY = graphql(`
  query ActiveVoucher {
    activeVoucher {
      _id
      points
      money
      activated_at
      initial_date
      final_date
      expires_at
      unit {
        name
      }
    }
  }
`);

export const useActiveVoucherQuery = queryHook(ACTIVE_VOUCHER_QUERY);
