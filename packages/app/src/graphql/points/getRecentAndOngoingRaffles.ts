/*
 * Reads the raffles of one unit in brief, without rules or prizes; GetRaffleById supplies those by
 * _id.
 */
import type { ResultOf } from 'gql.tada';
import { graphql, queryHook } from '../graphql';

export const GET_RECENT_AND_ONGOING_RAFFLES_QUERY = graphql(`
  query GetRecentAndOngoingRaffles($unit_id: String!) {
    getRecentAndOngoingRaffles(unit_id: $unit_id) {
      _id
      status
      title
      banner_url
      start_date
      end_date
      app_start_exhibition_date
      app_end_exhibition_date
    }
  }
`);

/**
 * Null is removed twice, from the array and then from its entry.
 */
export type ListedRaffle = NonNullable<
  NonNullable<ResultOf<typeof GET_RECENT_AND_ONGOING_RAFFLES_QUERY>['getRecentAndOngoingRaffles']>[number]
>;

export const useGetRecentAndOngoingRafflesQuery = queryHook(GET_RECENT_AND_ONGOING_RAFFLES_QUERY);
