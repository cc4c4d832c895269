/*
 * Puts a whole shopping list into the cart for a given store; the ids are required, and the answer
 * reports success.
 */
import { graphql, mutationHook } from '../graphql';

export const ADD_SHOPPING_LIST_TO_CART_MUTATION = graphql(`
  mutation AddShoppingListToCart($shoppingListId: String!, $storeId: String!) {
    addShoppingListToCart(shoppingListId: $shoppingListId, storeId: $storeId) {
      success
    }
  }
`);

export const useAddShoppingListToCartMutation = mutationHook(ADD_SHOPPING_LIST_TO_CART_MUTATION);
