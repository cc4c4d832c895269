/*
 * Reads the user's cashback amounts with updated_at, which the activation mutation does not
 * request.
 */
import { graphql, queryHook } from '../graphql';

export const GET_USER_CASHBACK_QUERY = graphql(`
  query GetUserCashback {
    getUserCashback {
      activated_amount
      inactivated_amount
      updated_at
    }
  }
`);

export const useGetUserCashbackQuery = queryHook(GET_USER_CASHBACK_QUERY);
