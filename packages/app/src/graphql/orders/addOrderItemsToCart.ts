/*
 * Adds a past order's items to the cart by order id, and reads back the changed items in the shape
 * CHANGED_CART_ITEM_FRAGMENT defines.
 */
import { graphql, mutationHook } from '../graphql';
import { CHANGED_CART_ITEM_FRAGMENT } from '../cart/changedCartItemFragment';

export const ADD_ORDER_ITEMS_TO_CART_MUTATION = graphql(
  `
    mutation AddOrderItemsToCart($id: String!) {
      addOrderItemsToCart(id: $id) {
        changedReBuyItems {
          ...ChangedCartItemFragment
        }
      }
    }
  `,
  [CHANGED_CART_ITEM_FRAGMENT],
);

export const useAddOrderItemsToCartMutation = mutationHook(ADD_ORDER_ITEMS_TO_CART_MUTATION);
