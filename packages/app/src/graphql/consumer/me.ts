import type { ResultOf } from 'gql.tada';
import { client } from '~/client/client';
import { graphql, lazyQueryHook, queryHook } from '../graphql';

export const ME_QUERY = graphql(`
  query Me {
    me {
      id
      addresses {
        id
        postalCode
        street
        neighborhood
        number
        complement
        type
        city {
          id
          name
          state {
            federativeUnit
          }
        }
        coordinates {
          lat
          lng
        }
        main
      }
      name
      email
      documentNo
      birthDate
      gender
      personType
      phone
      landline
      stateRegistration
      lastAcceptedTermsVersion
      lastEcommerceAcceptedTermsVersion
    }
  }
`);

export type Consumer = NonNullable<ResultOf<typeof ME_QUERY>['me']>;
export type ConsumerAddress = Consumer['addresses'][number];

export const useMeQuery = queryHook(ME_QUERY);
export const useMeLazyQuery = lazyQueryHook(ME_QUERY);

/** Shows the consumer, or null for nobody, to every screen that watches `Me`, without a request. */
export const writeMeCache = (me: Consumer | null) => client.writeQuery({ query: ME_QUERY, data: { me } });
