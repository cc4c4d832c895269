import { client } from '~/client/client';
import { partOfChange } from '~/client/links/variablesNow';
import { CREATE_SHOPPING_LIST_MUTATION } from '~/graphql/lists/createShoppingList';
import { DELETE_SHOPPING_LIST_MUTATION } from '~/graphql/lists/deleteShoppingList';
import { SHOPPING_LISTS_QUERY, type ShoppingList } from '~/graphql/lists/shoppingLists';
import { UPDATE_SHOPPING_LIST_MUTATION } from '~/graphql/lists/updateShoppingList';
import { keepLists } from './keepLists';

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
export const shopLists = keepLists({
  kind: 'shop',
  shown: () => client.readQuery({ query: SHOPPING_LISTS_QUERY })?.shoppingLists ?? [],
  fetch: async () => (await client.query({ query: SHOPPING_LISTS_QUERY })).data?.shoppingLists ?? [],

  async create(name, context) {
    const mutation = CREATE_SHOPPING_LIST_MUTATION;
    const { data } = await client.mutate({ mutation, variables: { name }, context });
    const list = data?.createShoppingList;
    if (list) showShopLists((lists) => [...lists, { ...list, items: [] }]);
    return list?.id;
  },

  async rename({ id, name }, context) {
    const variables = { updateShoppingListId: id, name };
    const { data } = await client.mutate({ mutation: UPDATE_SHOPPING_LIST_MUTATION, variables, context });
    if (data?.updateShoppingList?.message !== 'updated') return false;
    showShopLists((lists) => lists.map((list) => (list.id === id ? { ...list, name } : list)));
    return true;
  },

  async remove(id, context) {
    const variables = { deleteShoppingListId: id };
    const { data } = await client.mutate({ mutation: DELETE_SHOPPING_LIST_MUTATION, variables, context });
    if (data?.deleteShoppingList?.success !== 'deleted') return false;
    showShopLists((lists) => lists.filter((list) => list.id !== id));
    return true;
  },
});
