/*
 * Empties one store's cart; the reply is a message, not the emptied cart.
 */
import { graphql, mutationHook } from '../graphql';

export const EMPTY_CART_MUTATION = graphql(`
  mutation EmptyCart($storeId: String!) {
    emptyCart(storeId: $storeId) {
      message
    }
  }
`);

export const useEmptyCartMutation = mutationHook(EMPTY_CART_MUTATION);
