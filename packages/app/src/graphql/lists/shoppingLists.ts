/*
 * Reads the customer's shopping lists with light items: a modelId and a checked flag. Product data
 * comes from ShoppingListDetails.
 */
import type { ResultOf } from 'gql.tada';
import { graphql, queryHook } from '../graphql';

export const SHOPPING_LISTS_QUERY = graphql(`
  query ShoppingLists {
    shoppingLists {
      id
      name
      items {
        checked
        modelId
      }
    }
  }
`);

export type ShoppingList = NonNullable<ResultOf<typeof SHOPPING_LISTS_QUERY>['shoppingLists']>[number];

export const useShoppingListsQuery = queryHook(SHOPPING_LISTS_QUERY);
