/*
 * Has the server drop the cart's invalid items; the client sends no item ids and gets back just a
 * message.
 */
import { graphql, mutationHook } from '../graphql';

export const REMOVE_CART_INVALID_ITEMS_MUTATION = graphql(`
  mutation RemoveCartInvalidItems($storeId: String!) {
    removeCartInvalidItems(storeId: $storeId) {
      message
    }
  }
`);

export const useRemoveCartInvalidItemsMutation = mutationHook(REMOVE_CART_INVALID_ITEMS_MUTATION);
