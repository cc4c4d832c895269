/*
 * Reads the club shopping lists; their items are identified by name, with no modelId.
 */
import type { ResultOf } from 'gql.tada';
import { graphql, queryHook } from '../graphql';

export const CLUB_SHOPPING_LISTS_QUERY = graphql(`
  query ClubShoppingLists {
    clubShoppingLists {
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

/**
 * One list, taken from the array once null is removed from the result.
 */
export type ClubShoppingList = NonNullable<
  ResultOf<typeof CLUB_SHOPPING_LISTS_QUERY>['clubShoppingLists']
>[number];

export const useClubShoppingListsQuery = queryHook(CLUB_SHOPPING_LISTS_QUERY);
