import { client } from '~/client/client';
import { partOfChange } from '~/client/links/variablesNow';
import { CREATE_SHOPPING_LIST_MUTATION } from '~/graphql/lists/createShoppingList';
import { DELETE_SHOPPING_LIST_MUTATION } from '~/graphql/lists/deleteShoppingList';
import { SHOPPING_LISTS_QUERY, type ShoppingList } from '~/graphql/lists/shoppingLists';
import { UPDATE_SHOPPING_LIST_MUTATION } from '~/graphql/lists/updateShoppingList';
import type { ListKeeping } from './types';

/** What the gateway holds this moment, for a change that is about to leave. */
export async function latestShopLists() {
  const { data } = await client.query({ query: SHOPPING_LISTS_QUERY, ...partOfChange });
  return data?.shoppingLists ?? [];
}

/** Changes what every screen shows of the lists. */
export const showShopLists = (change: (lists: ShoppingList[]) => ShoppingList[]) =>
  client.cache.updateQuery(
    { query: SHOPPING_LISTS_QUERY },
    (data) => data && { shoppingLists: change(data.shoppingLists ?? []) },
  );

/** The customer's lists of the shop's products. */
export const shopLists: ListKeeping = {
  async create(name) {
    const { data } = await client.mutate({ mutation: CREATE_SHOPPING_LIST_MUTATION, variables: { name } });
    const list = data?.createShoppingList;
    if (!list) throw new Error('The list was not created');
    showShopLists((lists) => [...lists, { ...list, items: [] }]);
    return list.id;
  },

  async rename({ id, name }) {
    const { data } = await client.mutate({
      mutation: UPDATE_SHOPPING_LIST_MUTATION,
      variables: { updateShoppingListId: id, name },
    });
    if (data?.updateShoppingList?.message !== 'updated') throw new Error('The list was not renamed');
    showShopLists((lists) => lists.map((list) => (list.id === id ? { ...list, name } : list)));
  },

  async remove(id) {
    const { data } = await client.mutate({
      mutation: DELETE_SHOPPING_LIST_MUTATION,
      variables: { deleteShoppingListId: id },
    });
    if (data?.deleteShoppingList?.success !== 'deleted') throw new Error('The list was not deleted');
    showShopLists((lists) => lists.filter((list) => list.id !== id));
  },
};
