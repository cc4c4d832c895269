import type { ResultOf } from 'gql.tada';
import { client } from '~/client/client';
import { graphQLErrors } from '~/client/graphQLErrors';
import { GET_USER_CASHBACK_QUERY } from '~/graphql/clubOffers/getUserCashback';

export type UserCashback = NonNullable<ResultOf<typeof GET_USER_CASHBACK_QUERY>['getUserCashback']>;

/** How the gateway answers before the first purchase that gives some: an empty balance, and no failure. */
export const isWithoutCashback = (error: unknown) =>
  graphQLErrors(error).some(({ message }) => message === "User doesn't have cashback available");

/** The discount that the gateway holds as active right now; the screen that shows it learns of it, too. */
export async function askActivated() {
  const { data } = await client.query({ query: GET_USER_CASHBACK_QUERY });
  return data?.getUserCashback?.activated_amount ?? 0;
}

/** The discount applies only where something is left to pay. */
export const leastPurchase = (discount: number) => discount + 1;
