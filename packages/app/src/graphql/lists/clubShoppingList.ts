/*
 * Fetches one club shopping list with its items; the id is required, so the hook can't be called
 * without options.
 */
import { graphql, queryHook } from '../graphql';

export const CLUB_SHOPPING_LIST_QUERY = graphql(`
  query ClubShoppingList($clubShoppingListId: ID!) {
    clubShoppingList(id: $clubShoppingListId) {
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

export const useClubShoppingListQuery = queryHook(CLUB_SHOPPING_LIST_QUERY);
