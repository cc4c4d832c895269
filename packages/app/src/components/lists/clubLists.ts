/*
 * Reads and changes the customer's club lists through the GraphQL client, and keeps the cached
 * query in step. `clubLists` supplies the bare requests; `listActions` wraps each change in
 * `changeOnce` and looks through the fetched lists to see whether it was made. Adding an item goes
 * its own way in `writeOnClubLists`, which compares the number of matching items before and after.
 */
import { changeOnce } from '~/client/changeOnce';
import { client } from '~/client/client';
import { partOfChange } from '~/client/links/variablesNow';
import { ADD_ITEM_TO_CLUB_SHOPPING_LISTS_MUTATION } from '~/graphql/lists/addItemToClubShoppingLists';
import { CLUB_SHOPPING_LISTS_QUERY, type ClubShoppingList } from '~/graphql/lists/clubShoppingLists';
import { CREATE_CLUB_SHOPPING_LIST_MUTATION } from '~/graphql/lists/createClubShoppingList';
import { DELETE_CLUB_SHOPPING_LIST_MUTATION } from '~/graphql/lists/deleteClubShoppingList';
import { UPDATE_CLUB_SHOPPING_LIST_MUTATION } from '~/graphql/lists/updateClubShoppingList';
import { listActions } from './listActions';

/** The lists as the gateway has them now, for a mutation that is about to be sent. */
export async function latestClubLists() {
  const { data } = await client.query({ query: CLUB_SHOPPING_LISTS_QUERY, ...partOfChange });
  return data?.clubShoppingLists ?? [];
}

/** Adds an item to each of these lists, exactly once even if the answer gets lost. */
export async function writeOnClubLists(clubShoppingListIds: readonly string[], name: string) {
  const variables = { clubShoppingListIds: [...clubShoppingListIds], name };
  // Counts the items of exactly this name on the chosen lists together. If two lists hold it once
  // and twice, the result is 3, and adding it to both makes 5.
  const countWritten = async () =>
    (await latestClubLists())
      .filter(({ id }) => clubShoppingListIds.includes(id))
      .flatMap(({ items }) => items)
      .filter((item) => item.name === name).length;

  let before = Infinity; // until the lists were read, nothing counts as written
  // The variables stay the same; what matters is the side effect of setting `before`, which `find`
  // needs for its comparison.
  const variablesNow = async () => {
    before = await countWritten();
    return variables;
  };
  const isWritten = await changeOnce({
    name: `${name} on ${clubShoppingListIds.join()}`,
    async send(context) {
      const mutation = ADD_ITEM_TO_CLUB_SHOPPING_LISTS_MUTATION;
      // Spreading `context` keeps what `changeOnce` has put there for this attempt.
      const inTurn = { ...context, variablesNow };
      const { data } = await client.mutate({ mutation, variables, context: inTurn });
      return Boolean(data?.addItemToClubShoppingLists?.success);
    },
    // With 3 counted before, 5 now gives `true`, while 3 gives `undefined` instead of `false`, as
    // in the `find` functions of `listActions`.
    find: async () => (await countWritten()) > before || undefined,
  });
  if (!isWritten) throw new Error('The item was not written down');
}

/**
 * When the query isn't cached, `data` is null and nothing is written. `change` must return a new
 * array, because cached results must not be altered in place.
 */
const updateCachedLists = (change: (lists: ClubShoppingList[]) => ClubShoppingList[]) =>
  client.cache.updateQuery(
    { query: CLUB_SHOPPING_LISTS_QUERY },
    (data) => data && { clubShoppingLists: change(data.clubShoppingLists ?? []) },
  );

/** The customer's club lists. Their items are free text. */
export const clubLists = listActions({
  kind: 'club',
  // `listActions` notes these ids before it creates a list, so that a cached list of the same name
  // isn't taken for the new one.
  cached: () => client.readQuery({ query: CLUB_SHOPPING_LISTS_QUERY })?.clubShoppingLists ?? [],
  fetch: async () => (await client.query({ query: CLUB_SHOPPING_LISTS_QUERY })).data?.clubShoppingLists ?? [],

  async create(name, context, firstItem) {
    const variables = { name, items: firstItem ? [{ name: firstItem, checked: false }] : [] };
    const { data } = await client.mutate({
      mutation: CREATE_CLUB_SHOPPING_LIST_MUTATION,
      variables,
      context,
    });
    const list = data?.createClubShoppingList;
    // Apollo stores the new list by itself, but doesn't add it to the query's array.
    if (list) updateCachedLists((lists) => [...lists, list]);
    return list?.id;
  },

  /** The answer holds the renamed list, and so updates the cache by itself. */
  async rename({ id, name }, context) {
    const variables = { updateClubShoppingListId: id, name };
    const { data } = await client.mutate({
      mutation: UPDATE_CLUB_SHOPPING_LIST_MUTATION,
      variables,
      context,
    });
    return Boolean(data?.updateClubShoppingList);
  },

  async remove(id, context) {
    const variables = { deleteClubShoppingListId: id };
    const { data } = await client.mutate({
      mutation: DELETE_CLUB_SHOPPING_LIST_MUTATION,
      variables,
      context,
    });
    // `success` is a text here. With any other value the cached lists stay as they are.
    if (data?.deleteClubShoppingList?.success !== 'deleted') return false;
    updateCachedLists((lists) => lists.filter((list) => list.id !== id));
    return true;
  },
});
