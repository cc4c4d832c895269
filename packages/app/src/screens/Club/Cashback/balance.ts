import type { ResultOf } from 'gql.tada';
import { client } from '~/client/client';
import { graphQLErrors } from '~/client/graphQLErrors';
import { GET_USER_CASHBACK_QUERY } from '~/graphql/clubOffers/getUserCashback';

export type UserCashback = NonNullable<ResultOf<typeof GET_USER_CASHBACK_QUERY>['getUserCashback']>;

/** Whether the error only says that the customer has no cashback yet. */
export const isWithoutCashback = (error: unknown) =>
  graphQLErrors(error).some(({ message }) => message === "User doesn't have cashback available");

/** Clears the last balance: that the customer has none any more comes as an error, which leaves the cache as it is. */
export const forgetBalance = () =>
  client.cache.updateQuery({ query: GET_USER_CASHBACK_QUERY }, (last) => last && { getUserCashback: null });

/** Fetches the active discount, which also updates the screens that show it. */
export async function fetchActiveDiscount() {
  const { data } = await client.query({ query: GET_USER_CASHBACK_QUERY });
  return data?.getUserCashback?.activated_amount ?? 0;
}

/** The smallest purchase for a discount, because something must be left to pay. */
export const leastPurchase = (discount: number) => discount + 1;
