/*
 * Creates a club list and reads back the fields ClubShoppingList has, so the reply can stand
 * beside fetched lists.
 */
import { graphql, mutationHook } from '../graphql';

/**
 * $items may be left out, but can't contain null.
 */
export const CREATE_CLUB_SHOPPING_LIST_MUTATION = graphql(`
  mutation CreateClubShoppingList($name: String!, $items: [ClubShoppingListItemInput!]) {
    createClubShoppingList(name: $name, items: $items) {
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

export const useCreateClubShoppingListMutation = mutationHook(CREATE_CLUB_SHOPPING_LIST_MUTATION);
