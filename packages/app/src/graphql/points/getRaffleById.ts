/*
 * Reads one raffle with its rules, prizes, winners and units. Both the limit per person and the
 * limit per coupon are selected. Winners hang under their prize, not under the raffle.
 */
import type { ResultOf } from 'gql.tada';
import { graphql, queryHook } from '../graphql';

export const GET_RAFFLE_BY_ID_QUERY = graphql(`
  query GetRaffleById($raffle_id: ID!) {
    getRaffleById(raffle_id: $raffle_id) {
      _id
      status
      banner_url
      title
      start_date
      register_number
      app_description
      rules {
        type
        acceleration_operation
        acceleration_value
        value
        products {
          name
          image
        }
      }
      prizes {
        _id
        image_url
        title
        raffle_date
        status
        winners {
          document_no
        }
      }
      rules_url
      max_numbers_per_person
      max_numbers_per_coupon
      end_date
      units {
        _id
        name
      }
    }
  }
`);

/**
 * The raffle itself, without the null that a caller must handle before using this type.
 */
export type RaffleInfo = NonNullable<ResultOf<typeof GET_RAFFLE_BY_ID_QUERY>['getRaffleById']>;

export const useGetRaffleByIdQuery = queryHook(GET_RAFFLE_BY_ID_QUERY);
