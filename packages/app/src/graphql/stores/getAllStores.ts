/*
 * Reads stores with the full StoreFragment. Coordinates, postal code and pickup are nullable, so a
 * caller can pass whichever it has.
 */
import { graphql, lazyQueryHook, queryHook, queryRunner } from '../graphql';
import { STORE_FRAGMENT } from './storeFragment';

export const GET_ALL_STORES_QUERY = graphql(
  `
    query GetAllStores($coordinates: LatLng, $postalCode: String, $pickup: Boolean) {
      stores(coordinates: $coordinates, postalCode: $postalCode, pickup: $pickup) {
        ...StoreFragment
      }
    }
  `,
  [STORE_FRAGMENT],
);

export const useGetAllStoresQuery = queryHook(GET_ALL_STORES_QUERY);
export const useGetAllStoresLazyQuery = lazyQueryHook(GET_ALL_STORES_QUERY);
/**
 * A third way to run the same document, made by queryRunner instead of a hook factory.
 */
export const ssrAllStoresQuery = queryRunner(GET_ALL_STORES_QUERY);
