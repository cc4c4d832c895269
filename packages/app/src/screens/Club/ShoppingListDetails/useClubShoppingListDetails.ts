import { NetworkStatus } from '@apollo/client';
import { useRef } from 'react';
import { client } from '~/client/client';
import { timeLimits } from '~/client/requestContext';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { latestClubLists, writeOnClubLists } from '~/components/lists/clubLists';
import { repeatIfUndone } from '~/components/lists/repeatIfUndone';
import { CLUB_SHOPPING_LIST_QUERY, useClubShoppingListQuery } from '~/graphql/lists/clubShoppingList';
import { UPDATE_CLUB_SHOPPING_LIST_MUTATION } from '~/graphql/lists/updateClubShoppingList';
import { translate } from '~/i18n/translate';
import { addItem, deleteItem, tickItem, type ListEdit, type WrittenItem } from '~/rules/clubList';
import { AppError } from '~/utils/AppError';

/** A club list and the changes to it. Each change shows at once, and is sent after those before it. */
export function useClubShoppingListDetails(id: string) {
  const variables = { clubShoppingListId: id };
  const { data, loading, networkStatus, refetch } = useClubShoppingListQuery({ variables });
  const { showSnackbar, hideSnackbar } = useSnackBar();
  const list = data?.clubShoppingList;
  /** The number of changes without an answer. */
  const pendingChanges = useRef(0);
  /**
   * The latest change to each item, by the item's name. Earlier ones aren't made again if another phone undoes them.
   */
  const latestEdits = useRef(new Map<string, ListEdit>());

  const onRefresh = () => void refetch().catch(() => {}); // `hasFailed` tells it

  const updateCache = (change: ListEdit['change']) =>
    client.cache.updateQuery({ query: CLUB_SHOPPING_LIST_QUERY, variables }, (shown) => {
      const before = shown?.clubShoppingList;
      return before && { clubShoppingList: { ...before, items: change(before.items) } };
    });

  const latest = async () => (await latestClubLists()).find((one) => one.id === id);

  /** An update replaces the whole list, so it starts from what the gateway has at the moment of sending. */
  async function update({ change, isIn, fits }: ListEdit) {
    let sent: WrittenItem[] | undefined;
    const variablesNow = async () => {
      const read = await latest();
      const items = (read?.items ?? []).map(({ name, checked }) => ({ name, checked }));
      // an attempt whose answer got lost may have deleted the item, but the others must still be there
      const isSaved = sent && isIn(items) && (items.length > 0 || sent.length === 0);
      if (!read || !(fits(items) || isSaved)) throw new AppError(translate('errors.unexpected'));
      sent = isIn(items) ? items : change(items);
      return { updateClubShoppingListId: id, name: read.name || (list?.name ?? ''), items: sent };
    };
    const { data: answer } = await client.mutate({
      mutation: UPDATE_CLUB_SHOPPING_LIST_MUTATION,
      variables: { updateClubShoppingListId: id, name: list?.name ?? '' },
      fetchPolicy: 'no-cache',
      context: { timeLimit: timeLimits.press, variablesNow },
    });
    const saved = answer?.updateClubShoppingList;
    if (!saved) throw new Error('The list was not saved');
    // the answer doesn't contain later changes yet
    if (pendingChanges.current === 1) updateCache(() => saved.items);
  }

  async function whileCounted(send: () => Promise<unknown>) {
    pendingChanges.current++;
    try {
      await send();
    } finally {
      pendingChanges.current--;
    }
  }

  async function apply(edit: ListEdit, send: () => Promise<unknown> = () => update(edit)) {
    hideSnackbar();
    updateCache(edit.change);
    latestEdits.current.set(edit.name, edit);
    try {
      await whileCounted(send);
    } catch {
      showSnackbar(translate('errors.unexpected'), 'warning');
      onRefresh();
      return;
    }
    const isUndone = async () => {
      const items = (await latest())?.items ?? [];
      return latestEdits.current.get(edit.name) === edit && !edit.isIn(items);
    };
    // a failure here isn't shown, because the change itself has worked
    await repeatIfUndone(isUndone, () => whileCounted(() => update(edit))).catch(() => {});
  }

  return {
    /** Undefined while loading. */
    details: loading ? undefined : list,
    loading,
    hasFailed: !loading && !list,
    isRefreshing: networkStatus === NetworkStatus.refetch,
    onRefresh,

    onToggleCheck: (index: number, checked: boolean) => void apply(tickItem(list!.items, index, checked)),
    onDeleteItem: (index: number) => void apply(deleteItem(list!.items, index)),
    onAddItem: (name: string) => void apply(addItem(list!.items, name), () => writeOnClubLists([id], name)),
  };
}
