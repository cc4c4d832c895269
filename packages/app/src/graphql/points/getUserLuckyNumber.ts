/*
 * Reads the customer's numbers in one raffle. The data sits under getUserLuckyNumbers, plural,
 * unlike the operation's name.
 */
import { graphql, queryHook } from '../graphql';

export const GET_USER_LUCKY_NUMBER_QUERY = graphql(`
  query GetUserLuckyNumber($raffle_id: ID!) {
    getUserLuckyNumbers(raffle_id: $raffle_id) {
      number
      coupon_id
      created_at
    }
  }
`);

export const useGetUserLuckyNumberQuery = queryHook(GET_USER_LUCKY_NUMBER_QUERY);
