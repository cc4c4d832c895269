/*
 * Adds a combo to a store's cart; the variable addComboToCartId is passed as the field's id
 * argument.
 */
import { graphql, mutationHook } from '../graphql';

export const ADD_COMBO_TO_CART_MUTATION = graphql(`
  mutation AddComboToCart($addComboToCartId: String!, $storeId: String!) {
    addComboToCart(id: $addComboToCartId, storeId: $storeId) {
      message
    }
  }
`);

export const useAddComboToCartMutation = mutationHook(ADD_COMBO_TO_CART_MUTATION);
