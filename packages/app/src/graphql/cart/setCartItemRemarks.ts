/*
 * Sets remarks on a single cart item, whereas SAVE_CART_REMARKS_MUTATION covers the cart as a
 * whole.
 */
import { graphql, mutationHook } from '../graphql';

export const SET_CART_ITEM_REMARKS_MUTATION = graphql(`
  mutation SetCartItemRemarks($data: SetCartItemRemarksInput!) {
    setCartItemRemarks(data: $data) {
      message
    }
  }
`);

export const useSetCartItemRemarksMutation = mutationHook(SET_CART_ITEM_REMARKS_MUTATION);
