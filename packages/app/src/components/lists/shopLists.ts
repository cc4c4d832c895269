/*
 * Reads and changes the customer's shop lists through the GraphQL client. `shopLists` supplies the
 * bare requests, and `listActions` makes each change once and throws if it wasn't made. Each
 * request checks the gateway's answer first and changes the cached query only afterwards, so a
 * refused change doesn't show on the screens.
 */
import { client } from '~/client/client';
import { partOfChange } from '~/client/links/variablesNow';
import { CREATE_SHOPPING_LIST_MUTATION } from '~/graphql/lists/createShoppingList';
import { DELETE_SHOPPING_LIST_MUTATION } from '~/graphql/lists/deleteShoppingList';
import { SHOPPING_LISTS_QUERY, type ShoppingList } from '~/graphql/lists/shoppingLists';
import { UPDATE_SHOPPING_LIST_MUTATION } from '~/graphql/lists/updateShoppingList';
import { listActions } from './listActions';

/** The lists as the gateway has them now, for a mutation that is about to be sent. */
export async function latestShopLists() {
  const { data } = await client.query({ query: SHOPPING_LISTS_QUERY, ...partOfChange });
  return data?.shoppingLists ?? [];
}

/** Changes the lists in the cache, and so on every screen that shows them. */
export const updateCachedShopLists = (change: (lists: ShoppingList[]) => ShoppingList[]) =>
  client.cache.updateQuery(
    { query: SHOPPING_LISTS_QUERY },
    (data) => data && { shoppingLists: change(data.shoppingLists ?? []) },
  );

/** The customer's lists in the shop. Their items are products. */
export const shopLists = listActions({
  kind: 'shop',
  cached: () => client.readQuery({ query: SHOPPING_LISTS_QUERY })?.shoppingLists ?? [],
  fetch: async () => (await client.query({ query: SHOPPING_LISTS_QUERY })).data?.shoppingLists ?? [],

  // Takes no first item, although `listActions` passes one as the third argument: a list in the
  // shop starts empty.
  async create(name, context) {
    const mutation = CREATE_SHOPPING_LIST_MUTATION;
    const { data } = await client.mutate({ mutation, variables: { name }, context });
    const list = data?.createShoppingList;
    // The rows read `items.length`, so the cached list needs an array even while it is empty.
    if (list) updateCachedShopLists((lists) => [...lists, { ...list, items: [] }]);
    return list?.id;
  },

  async rename({ id, name }, context) {
    const variables = { updateShoppingListId: id, name };
    const { data } = await client.mutate({ mutation: UPDATE_SHOPPING_LIST_MUTATION, variables, context });
    // Only the text 'updated' counts as success. Any other message, or no data, returns `false`
    // before the cache is touched.
    if (data?.updateShoppingList?.message !== 'updated') return false;
    // Only the message is read from the answer, so the new name is put into the cache by hand.
    updateCachedShopLists((lists) => lists.map((list) => (list.id === id ? { ...list, name } : list)));
    return true;
  },

  async remove(id, context) {
    const variables = { deleteShoppingListId: id };
    const { data } = await client.mutate({ mutation: DELETE_SHOPPING_LIST_MUTATION, variables, context });
    if (data?.deleteShoppingList?.success !== 'deleted') return false;
    // Runs only after a confirmed deletion, and builds a new array without the list.
    updateCachedShopLists((lists) => lists.filter((list) => list.id !== id));
    return true;
  },
});
