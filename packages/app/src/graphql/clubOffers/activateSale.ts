/*
 * Activates one sale; the field has no sub-selection because it returns a plain value.
 */
import { graphql, mutationHook } from '../graphql';

export const ACTIVATE_SALE_MUTATION = graphql(`
  mutation ActivateSale($id: ID!) {
    activateSale(_id: $id)
  }
`);

export const useActivateSaleMutation = mutationHook(ACTIVATE_SALE_MUTATION);
