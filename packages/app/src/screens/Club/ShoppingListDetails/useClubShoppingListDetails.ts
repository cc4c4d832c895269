import { NetworkStatus } from '@apollo/client';
import { useRef } from 'react';
import { client } from '~/client/client';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { latestClubLists, writeOnClubLists } from '~/components/lists/clubLists';
import { repeatIfUndone } from '~/components/lists/repeatIfUndone';
import { CLUB_SHOPPING_LIST_QUERY, useClubShoppingListQuery } from '~/graphql/lists/clubShoppingList';
import { UPDATE_CLUB_SHOPPING_LIST_MUTATION } from '~/graphql/lists/updateClubShoppingList';
import { translate } from '~/i18n/translate';
import { addItem, deleteItem, tickItem, type ListEdit } from '~/rules/clubList';

/** An update that got stuck fails after these milliseconds: others wait for it. */
const timeLimit = 20_000;

/** What a customer has written on a list, and their changes: each shows at once, and goes out in its turn. */
export function useClubShoppingListDetails(id: string) {
  const variables = { clubShoppingListId: id };
  const { data, loading, networkStatus, error, refetch } = useClubShoppingListQuery({ variables });
  const { showSnackbar } = useSnackBar();
  const list = data?.clubShoppingList;
  /** Changes without an answer. */
  const underWay = useRef(0);
  /** The latest change by the item's name: an earlier one needn't be there any more. */
  const latestEdits = useRef(new Map<string, ListEdit>());

  const onRefresh = () => void refetch().catch(() => {}); // the query tells its error

  const show = (change: ListEdit['change']) =>
    client.cache.updateQuery({ query: CLUB_SHOPPING_LIST_QUERY, variables }, (shown) => {
      const before = shown?.clubShoppingList;
      return before && { clubShoppingList: { ...before, items: change(before.items) } };
    });

  const latest = async () => (await latestClubLists()).find((one) => one.id === id);

  /** An update takes the whole list: it is made from what the gateway holds when it leaves. */
  async function update({ change, isIn }: ListEdit) {
    const variablesNow = async () => {
      const { name = '', items = [] } = (await latest()) ?? {};
      const held = items.map((item) => ({ name: item.name, checked: item.checked }));
      return { updateClubShoppingListId: id, name, items: isIn(held) ? held : change(held) };
    };
    const { data: answer } = await client.mutate({
      mutation: UPDATE_CLUB_SHOPPING_LIST_MUTATION,
      variables: { updateClubShoppingListId: id, name: list?.name ?? '' },
      fetchPolicy: 'no-cache',
      context: { timeLimit, variablesNow },
    });
    const saved = answer?.updateClubShoppingList;
    if (!saved) throw new Error('The list was not saved');
    // a later change isn't in it yet
    if (underWay.current === 1) show(() => saved.items);
  }

  async function counted(send: () => Promise<unknown>) {
    underWay.current++;
    try {
      await send();
    } finally {
      underWay.current--;
    }
  }

  async function make(edit: ListEdit, send: () => Promise<unknown> = () => update(edit)) {
    show(edit.change);
    latestEdits.current.set(edit.name, edit);
    try {
      await counted(send);
    } catch {
      showSnackbar(translate('errors.unexpected'), 'warning');
      onRefresh();
      return;
    }
    const isGone = async () => {
      const items = (await latest())?.items ?? [];
      return latestEdits.current.get(edit.name) === edit && !edit.isIn(items);
    };
    await repeatIfUndone(isGone, () => counted(() => update(edit))).catch(() => {}); // the customer was told that it's done
  }

  return {
    /** Missing until it has come: there is nothing to change before. */
    details: loading ? undefined : list,
    loading,
    hasFailed: !loading && !list && Boolean(error),
    isRefreshing: networkStatus === NetworkStatus.refetch,
    onRefresh,

    onToggleCheck: (index: number, checked: boolean) => void make(tickItem(list!.items, index, checked)),
    onDeleteItem: (index: number) => void make(deleteItem(list!.items, index)),
    onAddItem: (name: string) => void make(addItem(list!.items, name), () => writeOnClubLists([id], name)),
  };
}
