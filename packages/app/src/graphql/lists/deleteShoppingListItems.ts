/*
 * Removes products from one shopping list, naming them by modelId rather than by an id of the list
 * entry.
 */
import { graphql, mutationHook } from '../graphql';

export const DELETE_SHOPPING_LIST_ITEMS_MUTATION = graphql(`
  mutation DeleteShoppingListItems($shoppingListId: String!, $modelIds: [String!]) {
    deleteShoppingListItems(shoppingListId: $shoppingListId, modelIds: $modelIds) {
      success
    }
  }
`);

export const useDeleteShoppingListItemsMutation = mutationHook(DELETE_SHOPPING_LIST_ITEMS_MUTATION);
