import { client } from '~/client/client';
import { madeNow, partOfChange } from '~/client/links/variablesNow';
import { ADD_ITEM_TO_CLUB_SHOPPING_LISTS_MUTATION } from '~/graphql/lists/addItemToClubShoppingLists';
import { CLUB_SHOPPING_LISTS_QUERY, type ClubShoppingList } from '~/graphql/lists/clubShoppingLists';
import { CREATE_CLUB_SHOPPING_LIST_MUTATION } from '~/graphql/lists/createClubShoppingList';
import { DELETE_CLUB_SHOPPING_LIST_MUTATION } from '~/graphql/lists/deleteClubShoppingList';
import { UPDATE_CLUB_SHOPPING_LIST_MUTATION } from '~/graphql/lists/updateClubShoppingList';
import type { ListKeeping } from './types';

/** What the gateway holds this moment, for a change that is about to leave. */
export async function latestClubLists() {
  const { data } = await client.query({ query: CLUB_SHOPPING_LISTS_QUERY, ...partOfChange });
  return data?.clubShoppingLists ?? [];
}

/**
 * Writes something at the end of lists. It goes out once, since twice would write it twice; when the answer gets lost,
 * the lists tell whether it is there.
 */
export async function writeOnClubLists(clubShoppingListIds: readonly string[], name: string) {
  const variables = { clubShoppingListIds: [...clubShoppingListIds], name };
  const written = async () =>
    (await latestClubLists())
      .filter(({ id }) => clubShoppingListIds.includes(id))
      .flatMap(({ items }) => items)
      .filter((item) => item.name === name).length;

  let before = Infinity;
  const variablesNow = async () => {
    before = await written();
    return variables;
  };
  try {
    const { data } = await client.mutate({
      mutation: ADD_ITEM_TO_CLUB_SHOPPING_LISTS_MUTATION,
      variables,
      context: madeNow(variablesNow),
    });
    if (!data?.addItemToClubShoppingLists?.success) throw new Error('The item was not written down');
  } catch (error) {
    if ((await written().catch(() => 0)) <= before) throw error;
  }
}

const show = (change: (lists: ClubShoppingList[]) => ClubShoppingList[]) =>
  client.cache.updateQuery(
    { query: CLUB_SHOPPING_LISTS_QUERY },
    (data) => data && { clubShoppingLists: change(data.clubShoppingLists ?? []) },
  );

/** The customer's lists of whatever they wrote down. */
export const clubLists = {
  async create(name, firstItem?: string) {
    const { data } = await client.mutate({
      mutation: CREATE_CLUB_SHOPPING_LIST_MUTATION,
      variables: { name, items: firstItem ? [{ name: firstItem, checked: false }] : [] },
    });
    const list = data?.createClubShoppingList;
    if (!list) throw new Error('The list was not created');
    show((lists) => [...lists, list]);
    return list.id;
  },

  /** The answer brings the list, which every screen reads from the cache. */
  async rename({ id, name }) {
    const { data } = await client.mutate({
      mutation: UPDATE_CLUB_SHOPPING_LIST_MUTATION,
      variables: { updateClubShoppingListId: id, name },
    });
    if (!data?.updateClubShoppingList) throw new Error('The list was not renamed');
  },

  async remove(id) {
    const { data } = await client.mutate({
      mutation: DELETE_CLUB_SHOPPING_LIST_MUTATION,
      variables: { deleteClubShoppingListId: id },
    });
    if (data?.deleteClubShoppingList?.success !== 'deleted') throw new Error('The list was not deleted');
    show((lists) => lists.filter((list) => list.id !== id));
  },
} satisfies ListKeeping;
