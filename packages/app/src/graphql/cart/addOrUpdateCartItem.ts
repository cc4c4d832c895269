/*
 * Writes one cart item and reads it back in the shared item shape.
 */
import { graphql, mutationHook } from '../graphql';
import { CART_ITEM_FRAGMENT } from './cartItemFragment';

/**
 * The array supplies the definition behind the spread; without it the server would receive an
 * undefined fragment.
 */
export const ADD_OR_UPDATE_CART_ITEM_MUTATION = graphql(
  `
    mutation AddOrUpdateCartItem($data: AddOrUpdateCartItemInput!) {
      addOrUpdateCartItem(data: $data) {
        __typename
        cartItem {
          ...CartItemFragment
        }
      }
    }
  `,
  [CART_ITEM_FRAGMENT],
);

export const useAddOrUpdateCartItemMutation = mutationHook(ADD_OR_UPDATE_CART_ITEM_MUTATION);
