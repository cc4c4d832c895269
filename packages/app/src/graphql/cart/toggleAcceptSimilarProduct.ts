/*
 * Toggles acceptance of similar products; the new state is not a field of the reply, so callers
 * read acceptSimilar from the cart.
 */
import { graphql, mutationHook } from '../graphql';

export const TOGGLE_ACCEPT_SIMILAR_PRODUCT_MUTATION = graphql(`
  mutation ToggleAcceptSimilarProduct($data: CartItemToggleSimilarInput!) {
    toggleAcceptSimilarProduct(data: $data) {
      message
    }
  }
`);

export const useToggleAcceptSimilarProductMutation = mutationHook(TOGGLE_ACCEPT_SIMILAR_PRODUCT_MUTATION);
