/*
 * Sends one product and a set of lists in a single request. $shoppingListIds is required, though
 * it may be empty; $modelIds is optional.
 */
import { graphql, mutationHook } from '../graphql';

export const SYNC_ITEM_TO_SHOPPING_LISTS_MUTATION = graphql(`
  mutation SyncItemToShoppingLists($modelId: String!, $modelIds: [String!], $shoppingListIds: [String!]!) {
    syncItemToShoppingLists(modelId: $modelId, modelIds: $modelIds, shoppingListIds: $shoppingListIds) {
      success
    }
  }
`);

export const useSyncItemToShoppingListsMutation = mutationHook(SYNC_ITEM_TO_SHOPPING_LISTS_MUTATION);
