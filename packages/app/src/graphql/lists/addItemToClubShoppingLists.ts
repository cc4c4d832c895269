/*
 * Adds one item, by name, to several club shopping lists in a single request; neither the array
 * nor its ids may be null.
 */
import { graphql, mutationHook } from '../graphql';

export const ADD_ITEM_TO_CLUB_SHOPPING_LISTS_MUTATION = graphql(`
  mutation AddItemToClubShoppingLists($clubShoppingListIds: [ID!]!, $name: String!) {
    addItemToClubShoppingLists(clubShoppingListIds: $clubShoppingListIds, name: $name) {
      success
    }
  }
`);

export const useAddItemToClubShoppingListsMutation = mutationHook(ADD_ITEM_TO_CLUB_SHOPPING_LISTS_MUTATION);
