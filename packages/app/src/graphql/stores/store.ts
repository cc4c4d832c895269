/*
 * Reads one store; both variables are nullable, so it can be looked up by id or by slug.
 */
import { graphql, lazyQueryHook, queryHook } from '../graphql';
import { STORE_FRAGMENT } from './storeFragment';

export const STORE_QUERY = graphql(
  `
    query Store($storeId: String, $slug: String) {
      store(id: $storeId, slug: $slug) {
        ...StoreFragment
      }
    }
  `,
  [STORE_FRAGMENT],
);

export const useStoreQuery = queryHook(STORE_QUERY);
export const useStoreLazyQuery = lazyQueryHook(STORE_QUERY);
