/*
 * Deletes a club shopping list by id; the reply holds just success, so the caller must remember
 * the id.
 */
import { graphql, mutationHook } from '../graphql';

export const DELETE_CLUB_SHOPPING_LIST_MUTATION = graphql(`
  mutation DeleteClubShoppingList($deleteClubShoppingListId: String!) {
    deleteClubShoppingList(id: $deleteClubShoppingListId) {
      success
    }
  }
`);

export const useDeleteClubShoppingListMutation = mutationHook(DELETE_CLUB_SHOPPING_LIST_MUTATION);
