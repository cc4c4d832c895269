/*
 * Fetches just the detected changes of a cart, in the shape CART_QUERY also uses.
 */
import { graphql, lazyQueryHook, queryHook } from '../graphql';
import { CHANGED_CART_ITEM_FRAGMENT } from './changedCartItemFragment';

/**
 * There is no id alias here: consumerId and storeId come back under their own names.
 */
export const PRODUCT_CHANGES_QUERY = graphql(
  `
    query ProductChanges($storeId: ID!) {
      cart(storeId: $storeId) {
        storeId
        consumerId
        changedCartItems {
          ...ChangedCartItemFragment
        }
      }
    }
  `,
  [CHANGED_CART_ITEM_FRAGMENT],
);

export const useProductChangesQuery = queryHook(PRODUCT_CHANGES_QUERY);
export const useProductChangesLazyQuery = lazyQueryHook(PRODUCT_CHANGES_QUERY);
