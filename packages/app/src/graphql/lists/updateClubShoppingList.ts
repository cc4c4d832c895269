/*
 * Changes a club list and reads back the same fields as its creation. $name is required even when
 * just the items change, so send the current name then.
 */
import { graphql, mutationHook } from '../graphql';

export const UPDATE_CLUB_SHOPPING_LIST_MUTATION = graphql(`
  mutation UpdateClubShoppingList(
    $updateClubShoppingListId: String!
    $name: String!
    $items: [ClubShoppingListItemInput!]
  ) {
    updateClubShoppingList(id: $updateClubShoppingListId, name: $name, items: $items) {
      __typename
      id
      name
      items {
        name
        checked
      }
    }
  }
`);

export const useUpdateClubShoppingListMutation = mutationHook(UPDATE_CLUB_SHOPPING_LIST_MUTATION);
