/*
 * Sends items for one shopping list and reads back the list with its items and timestamps.
 */
import { graphql, mutationHook } from '../graphql';

/**
 * $items must be given and can't contain null, but an empty array is valid.
 */
export const UPDATE_SHOPPING_LIST_ITEMS_MUTATION = graphql(`
  mutation UpdateShoppingListItems($shoppingListId: String!, $items: [ShoppingListItemInput!]!) {
    updateShoppingListItems(shoppingListId: $shoppingListId, items: $items) {
      id
      consumerId
      name
      items {
        modelId
        checked
      }
      createdAt
      updatedAt
    }
  }
`);

export const useUpdateShoppingListItemsMutation = mutationHook(UPDATE_SHOPPING_LIST_ITEMS_MUTATION);
