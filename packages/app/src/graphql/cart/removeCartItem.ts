/*
 * Removes a cart item described by one input object and returns a message.
 */
import { graphql, mutationHook } from '../graphql';

export const REMOVE_CART_ITEM_MUTATION = graphql(`
  mutation RemoveCartItem($data: RemoveCartItemInput!) {
    removeCartItem(data: $data) {
      message
    }
  }
`);

export const useRemoveCartItem = mutationHook(REMOVE_CART_ITEM_MUTATION);
