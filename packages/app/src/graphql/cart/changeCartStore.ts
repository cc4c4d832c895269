/*
 * Asks the server to change the cart's store and returns just a message, so cart data must be read
 * separately.
 */
import { graphql, mutationHook } from '../graphql';

export const CHANGE_CART_STORE_MUTATION = graphql(`
  mutation ChangeCartStore($storeId: String!) {
    changeCartStore(storeId: $storeId) {
      message
    }
  }
`);

export const useChangeCartStoreMutation = mutationHook(CHANGE_CART_STORE_MUTATION);
