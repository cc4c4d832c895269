import { NetworkStatus } from '@apollo/client';
import { useRef } from 'react';
import { client } from '~/client/client';
import { madeNow } from '~/client/links/variablesNow';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { latestClubLists, writeOnClubLists } from '~/components/lists/clubLists';
import { CLUB_SHOPPING_LIST_QUERY, useClubShoppingListQuery } from '~/graphql/lists/clubShoppingList';
import { UPDATE_CLUB_SHOPPING_LIST_MUTATION } from '~/graphql/lists/updateClubShoppingList';
import { translate } from '~/i18n/translate';
import { placeOf, withItem, type WrittenItem } from '~/rules/clubList';

/** An update that got stuck is sent again after these milliseconds, or fails: others wait for it. */
const patience = 20_000;

const isSame = (one: readonly WrittenItem[], other: readonly WrittenItem[]) =>
  JSON.stringify(one) === JSON.stringify(other);

/** What a customer has written on a list, and their changes: each shows at once, and goes out in its turn. */
export function useClubShoppingListDetails(id: string) {
  const variables = { clubShoppingListId: id };
  const { data, loading, networkStatus, error, refetch } = useClubShoppingListQuery({ variables });
  const { showSnackbar } = useSnackBar();
  const list = data?.clubShoppingList;
  /** Changes without an answer. */
  const underWay = useRef(0);

  const onRefresh = () => void refetch().catch(() => {}); // the query tells its error

  const show = (change: (items: WrittenItem[]) => WrittenItem[]) =>
    client.cache.updateQuery({ query: CLUB_SHOPPING_LIST_QUERY, variables }, (shown) => {
      const before = shown?.clubShoppingList;
      return before && { clubShoppingList: { ...before, items: change(before.items) } };
    });

  /** Settles with the list as the gateway has saved it, where it tells. */
  async function save(run: () => Promise<WrittenItem[] | void>) {
    underWay.current++;
    try {
      const saved = await run();
      // a later change isn't in it yet
      if (saved && underWay.current === 1) show(() => saved);
    } catch {
      showSnackbar(translate('errors.unexpected'), 'warning');
      onRefresh();
    }
    underWay.current--;
  }

  /** An update takes the whole list: it is made from what the gateway holds when it leaves. */
  function edit(change: (items: WrittenItem[]) => WrittenItem[]) {
    show(change);
    void save(async () => {
      let sent: WrittenItem[] | undefined;
      const variablesNow = async () => {
        const latest = (await latestClubLists()).find((one) => one.id === id);
        const held = (latest?.items ?? []).map(({ name, checked }) => ({ name, checked }));
        // of an earlier attempt perhaps only the answer got lost
        if (!sent || !isSame(held, sent)) sent = change(held);
        return { updateClubShoppingListId: id, name: latest?.name ?? '', items: sent };
      };
      const { data: answer } = await client.mutate({
        mutation: UPDATE_CLUB_SHOPPING_LIST_MUTATION,
        variables: { updateClubShoppingListId: id, name: list?.name ?? '' },
        fetchPolicy: 'no-cache',
        context: { patience, ...madeNow(variablesNow) },
      });
      if (!answer?.updateClubShoppingList) throw new Error('The list was not saved');
      return answer.updateClubShoppingList.items;
    });
  }

  return {
    /** Missing until it has come: there is nothing to change before. */
    details: loading ? undefined : list,
    loading,
    hasFailed: !loading && !list && Boolean(error),
    isRefreshing: networkStatus === NetworkStatus.refetch,
    onRefresh,

    onToggleCheck(index: number, checked: boolean) {
      const place = placeOf(list!.items, index);
      edit((items) => withItem(items, place, (item) => ({ ...item, checked })));
    },

    onDeleteItem(index: number) {
      const place = placeOf(list!.items, index);
      edit((items) => withItem(items, place, () => null));
    },

    onAddItem(name: string) {
      show((items) => [...items, { name, checked: false }]);
      void save(() => writeOnClubLists([id], name));
    },
  };
}
