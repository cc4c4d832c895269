/*
 * Fetches a cart's totals and item count without its items. Each field also appears in CART_QUERY,
 * including the consumerId alias on id.
 */
import { graphql, lazyQueryHook, queryHook } from '../graphql';

export const TOTALIZER_QUERY = graphql(`
  query Totalizer($storeId: ID!) {
    cart(storeId: $storeId) {
      id: consumerId
      cartTotalValue
      subTotal
      checkOutTotalValue
      checkOutTotalValueWithShipping
      quantityOfItems
    }
  }
`);

export const useTotalizerQuery = queryHook(TOTALIZER_QUERY);
export const useTotalizerLazyQuery = lazyQueryHook(TOTALIZER_QUERY);
