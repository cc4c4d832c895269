/*
 * Renames a shopping list. The reply is a message without the list, so it can't supply the new
 * name.
 */
import { graphql, mutationHook } from '../graphql';

export const UPDATE_SHOPPING_LIST_MUTATION = graphql(`
  mutation UpdateShoppingList($updateShoppingListId: String!, $name: String!) {
    updateShoppingList(id: $updateShoppingListId, name: $name) {
      message
    }
  }
`);

export const useUpdateShoppingListMutation = mutationHook(UPDATE_SHOPPING_LIST_MUTATION);
