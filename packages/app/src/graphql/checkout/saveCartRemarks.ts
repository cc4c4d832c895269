/*
 * Saves remarks for the cart as a whole; the text is required, so null cannot be sent to clear it.
 */
import { graphql, mutationHook } from '../graphql';

export const SAVE_CART_REMARKS_MUTATION = graphql(`
  mutation SaveCartRemarks($storeId: ID!, $remarks: String!) {
    saveCartRemarks(storeId: $storeId, remarks: $remarks) {
      message
    }
  }
`);

export const useSaveCartRemarksMutation = mutationHook(SAVE_CART_REMARKS_MUTATION);
