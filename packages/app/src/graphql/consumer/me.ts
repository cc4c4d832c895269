import type { ResultOf } from 'gql.tada';
import { client } from '~/client/client';
import { graphql, lazyQueryHook, queryHook } from '../graphql';
import { CONSUMER_FRAGMENT } from './consumerFragment';

export const ME_QUERY = graphql(
  `
    query Me {
      me {
        ...ConsumerFragment
      }
    }
  `,
  [CONSUMER_FRAGMENT],
);

export type Consumer = NonNullable<ResultOf<typeof ME_QUERY>['me']>;
export type ConsumerAddress = Consumer['addresses'][number];

export const useMeQuery = queryHook(ME_QUERY);
export const useMeLazyQuery = lazyQueryHook(ME_QUERY);

/**
 * Writes the customer, or null for a guest, into the cache. Every component that watches `Me` sees the change without a
 * request.
 */
export const writeMeCache = (me: Consumer | null) => client.writeQuery({ query: ME_QUERY, data: { me } });
