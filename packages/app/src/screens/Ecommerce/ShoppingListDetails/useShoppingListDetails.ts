import { useEffect, useEffectEvent, useMemo, useState, useSyncExternalStore } from 'react';
import type { ResultOf } from 'gql.tada';
import { client } from '~/client/client';
import { allPages } from '~/client/typePolicies';
import { usePagination } from '~/client/usePagination';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { updateCachedShopLists } from '~/components/lists/shopLists';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useDeleteShoppingListItemsMutation } from '~/graphql/lists/deleteShoppingListItems';
import {
  SHOPPING_LIST_DETAILS_QUERY,
  useShoppingListDetailsQuery,
} from '~/graphql/lists/shoppingListDetails';
import { translate } from '~/i18n/translate';
import { Ticks } from './ticks';

const pageSize = 10;

type Page = NonNullable<ResultOf<typeof SHOPPING_LIST_DETAILS_QUERY>['shoppingListItems']>;
type Item = Page['items'][number];
/** An item of a list that the chosen store sells. */
export type ListedProduct = Item & { product: NonNullable<Item['product']> };

const isSold = (item: Item): item is ListedProduct => item.product !== null;

/** Loads the products on a list, and lets the customer tick and delete them. */
export function useShoppingListDetails(id: string) {
  const storeId = useConsumer().favoriteStore?.id ?? '';
  const variables = { shoppingListItemsId: id, storeId, page: 1, pageSize };
  const { data, ...pages } = usePagination({
    queryResponse: useShoppingListDetailsQuery({ variables, skip: !storeId }),
    pageSize,
  });
  const { showSnackbar, hideSnackbar } = useSnackBar();
  const [deleteItems] = useDeleteShoppingListItemsMutation();
  const [ticks] = useState(() => new Ticks(id));
  const readUnsaved = () => ticks.unsaved;
  const unsaved = useSyncExternalStore(ticks.watch, readUnsaved, readUnsaved);

  const known = data?.shoppingListItems?.items;
  const items = useMemo(
    () =>
      (known ?? [])
        .filter(isSold)
        // a page that was requested before a tick doesn't contain it
        .map((item) => ({ ...item, checked: unsaved.get(item.modelId) ?? item.checked })),
    [known, unsaved],
  );

  // deleted and unsold products can leave too few rows to scroll, so the next page is loaded at once
  const fill = useEffectEvent(() => {
    if (pages.hasMore && !pages.hasMoreFailed) void pages.onFetchMore();
  });
  const isShort = Boolean(known) && items.length < pageSize;
  useEffect(() => {
    if (isShort) fill();
  }, [isShort, known]);

  /** Changes the items of all pages that have been loaded. */
  function changeItems(change: (items: Item[]) => Item[]) {
    const joined = { query: SHOPPING_LIST_DETAILS_QUERY, variables: { ...variables, page: allPages } };
    client.cache.updateQuery(joined, (shown) => {
      const page = shown?.shoppingListItems;
      if (!page) return undefined;
      const changed = change(page.items);
      const records = page.records && page.records - (page.items.length - changed.length);
      return { shoppingListItems: { ...page, items: changed, records } };
    });
  }

  function tellFailure() {
    showSnackbar(translate('errors.unexpected'), 'warning');
    void pages.onRefetch();
  }

  async function toggleCheckItem({ modelId, checked }: ListedProduct) {
    /** The last tick counts, even if the answer to an earlier one comes after it. */
    const showTicks = (saved?: ReadonlyMap<string, boolean>) =>
      changeItems((all) =>
        all.map((item) => ({
          ...item,
          checked: ticks.unsaved.get(item.modelId) ?? saved?.get(item.modelId) ?? item.checked,
        })),
      );

    hideSnackbar();
    // a second press can come before the screen shows the first
    const saving = ticks.set(modelId, !(ticks.unsaved.get(modelId) ?? checked));
    showTicks();
    try {
      const saved = await saving;
      if (saved) showTicks(new Map(saved.map((item) => [item.modelId, item.checked])));
    } catch {
      tellFailure();
    }
  }

  async function onDeleteShoppingListItem({ modelId }: ListedProduct) {
    const isLeft = (item: { modelId: string }) => item.modelId !== modelId;
    const hide = () => changeItems((all) => all.filter(isLeft));
    hideSnackbar();
    hide();
    try {
      const { data: answer } = await deleteItems({ variables: { shoppingListId: id, modelIds: [modelId] } });
      if (answer?.deleteShoppingListItems?.success !== 'deleted') throw new Error('The item was not deleted');
      hide(); // a page that was requested before the deletion may have brought the item back
      updateCachedShopLists((lists) =>
        lists.map((list) => (list.id === id ? { ...list, items: list.items.filter(isLeft) } : list)),
      );
    } catch {
      tellFailure();
    }
  }

  return {
    ...pages,
    hasStore: Boolean(storeId),
    items,
    isLoading: pages.isLoading || (items.length === 0 && pages.hasMore && !pages.hasMoreFailed),
    toggleCheckItem,
    onDeleteShoppingListItem,
  };
}
