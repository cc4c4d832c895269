/*
 * Keeps the shopping lists of the signed-in consumer in two separate sets: store lists, whose
 * items refer to product models, and club lists, whose items are plain names. All access goes
 * through `mine`, so only the caller's own lists are searched. The arrays and lists are changed in
 * place, which relies on `listsOf` returning the stored ones. Changes to the name or items of a
 * store list pass through `touch` to renew `updatedAt`; club lists get no times here.
 */
import { randomUUID } from 'node:crypto';
import { largestQuantity } from '~/rules/largestQuantity';
import { requireConsumer, type Call, type Resolvers } from '../call';
import { notFound } from '../errors';
import { listsOf, type ClubList, type StoreList } from '../lists';
import { pageOf } from '../paging';
import { setLine } from '../shop/cart';
import { findProduct } from '../shop/products';
import { findSite } from '../sites';
import { cartIn } from './cart';

const deleted = { success: 'deleted' };

const mine = (call: Call) => listsOf(call.account, requireConsumer(call));

/**
 * Returns the stored list itself, so callers can change it directly. The list of another consumer
 * fails like an unknown id.
 */
function requireList<List extends { id: string }>(lists: List[], id: string): List {
  const list = lists.find((one) => one.id === id);
  if (!list) throw notFound('Lista não encontrada');
  return list;
}

/**
 * `requireList` throws before the splice, so `indexOf` cannot give -1, which would remove the last
 * list.
 */
const remove = (lists: { id: string }[], id: string) =>
  lists.splice(lists.indexOf(requireList(lists, id)), 1);

/**
 * The new time is merged last and so wins over one in `changes`. `consumerId` is added to the
 * returned copy only, not to the stored list.
 */
function touch(call: Call, list: StoreList, changes: Partial<StoreList>) {
  Object.assign(list, changes, { updatedAt: call.account.now().toISOString() });
  return { ...list, consumerId: requireConsumer(call).id };
}

const storeLists: Resolvers = {
  shoppingLists: (_, call) => mine(call).store,

  shoppingListItems(
    { id, storeId, page, pageSize }: { id: string; storeId: string; page: number; pageSize: number },
    call,
  ) {
    const { account } = call;
    // An unknown store is no error here: the items are still listed, each with a null product.
    const site = findSite(account, storeId);
    const { entries, records } = pageOf(requireList(mine(call).store, id).items, page, pageSize);
    const items = entries.map((item) => ({
      ...item,
      product: site ? findProduct(account, site, item.modelId) : null,
    }));
    return { items, records };
  },

  createShoppingList({ name }: { name: string }, call) {
    const at = call.account.now().toISOString();
    const list = { id: randomUUID(), name, items: [], createdAt: at, updatedAt: at };
    mine(call).store.push(list);
    return list;
  },

  updateShoppingList({ id, name }: { id: string; name: string }, call) {
    touch(call, requireList(mine(call).store, id), { name });
    return { message: 'updated' };
  },

  deleteShoppingList({ id }: { id: string }, call) {
    remove(mine(call).store, id);
    return deleted;
  },

  /** The app only sends the items that it has loaded. The others stay unchanged. */
  updateShoppingListItems(
    { shoppingListId, items }: { shoppingListId: string; items: StoreList['items'] },
    call,
  ) {
    const list = requireList(mine(call).store, shoppingListId);
    // If a model is sent twice, the last entry counts.
    const sent = new Map(items.map((item) => [item.modelId, item]));
    // Walks the stored items, so their order stays and a sent model that is not on the list is
    // ignored. With A, B and C stored and only B sent as checked, the result is A, checked B, C.
    return touch(call, list, { items: list.items.map((item) => ({ ...item, ...sent.get(item.modelId) })) });
  },

  deleteShoppingListItems(
    { shoppingListId, modelIds }: { shoppingListId: string; modelIds?: string[] | null },
    call,
  ) {
    const list = requireList(mine(call).store, shoppingListId);
    // Without `modelIds` no item is removed, and only `updatedAt` changes.
    touch(call, list, { items: list.items.filter(({ modelId }) => !modelIds?.includes(modelId)) });
    return deleted;
  },

  /** Puts the products into the named lists, and removes them from all others. */
  syncItemToShoppingLists(
    { modelIds, shoppingListIds }: { modelIds?: string[] | null; shoppingListIds: string[] },
    call,
  ) {
    const products = (modelIds ?? []).filter(Boolean);
    for (const list of mine(call).store) {
      const others = list.items.filter(({ modelId }) => !products.includes(modelId));
      // An item already on the list is reused, so its checked mark survives, but it moves behind
      // the others. With checked A and B stored and A and C sent, a named list becomes B, checked
      // A, C; any other list keeps just B.
      const kept = products.map(
        (modelId) => list.items.find((item) => item.modelId === modelId) ?? { modelId, checked: false },
      );
      touch(call, list, { items: shoppingListIds.includes(list.id) ? [...others, ...kept] : others });
    }
    return { success: 'success' };
  },

  addShoppingListToCart({ shoppingListId, storeId }: { shoppingListId: string; storeId: string }, call) {
    const { account, site, cart } = cartIn(call, storeId);
    for (const { modelId } of requireList(mine(call).store, shoppingListId).items) {
      const product = findProduct(account, site, modelId);
      // Passes over products that the store does not sell or has no stock of, without telling the
      // caller.
      if (!product?.stock) continue;
      const held = cart.lines.find((line) => line.modelId === modelId)?.quantity ?? 0;
      // Products with an initial weight grow by that weight, others by one piece.
      const more = product.initialWeight ?? 1;
      // The quantity given to `setLine` is the new total, hence the sum with what the cart holds.
      // With 2 held and a limit of 10 it becomes 3; with 10 held it stays 10.
      setLine(account, cart, { product, quantity: Math.min(held + more, largestQuantity(product)) });
    }
    return { success: 'success' };
  },
};

const clubLists: Resolvers = {
  clubShoppingLists: (_, call) => mine(call).club,
  clubShoppingList: ({ id }: { id: string }, call) => requireList(mine(call).club, id),

  createClubShoppingList({ name, items }: { name: string; items?: ClubList['items'] | null }, call) {
    const list = { id: randomUUID(), name, items: items ?? [] };
    mine(call).club.push(list);
    return list;
  },

  updateClubShoppingList(
    { id, name, items }: { id: string; name: string; items?: ClubList['items'] | null },
    call,
  ) {
    const list = requireList(mine(call).club, id);
    // Leaving the items out keeps the present ones, while an empty array clears the list.
    return Object.assign(list, { name, items: items ?? list.items });
  },

  deleteClubShoppingList({ id }: { id: string }, call) {
    remove(mine(call).club, id);
    return deleted;
  },

  addItemToClubShoppingLists(
    { clubShoppingListIds, name }: { clubShoppingListIds: string[]; name: string },
    call,
  ) {
    const { club } = mine(call);
    // Names are not compared with those on the list, so adding one twice gives two entries.
    for (const id of clubShoppingListIds) requireList(club, id).items.push({ name, checked: false });
    return { success: 'success' };
  },
};

export const listResolvers: Resolvers = { ...storeLists, ...clubLists };
