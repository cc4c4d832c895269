/*
 * Creates a list from its name alone; the reply gives its id but no items.
 */
import { graphql, mutationHook } from '../graphql';

export const CREATE_SHOPPING_LIST_MUTATION = graphql(`
  mutation CreateShoppingList($name: String!) {
    createShoppingList(name: $name) {
      id
      name
    }
  }
`);

export const useCreateShoppingListMutation = mutationHook(CREATE_SHOPPING_LIST_MUTATION);
