/*
 * Deletes a shopping list by id, and reports success without returning the deleted list.
 */
import { graphql, mutationHook } from '../graphql';

export const DELETE_SHOPPING_LIST_MUTATION = graphql(`
  mutation DeleteShoppingList($deleteShoppingListId: String!) {
    deleteShoppingList(id: $deleteShoppingListId) {
      success
    }
  }
`);

export const useDeleteShoppingListMutation = mutationHook(DELETE_SHOPPING_LIST_MUTATION);
