/*
 * Loads the lists of the shop or of the club, whichever the app's configuration calls for, and
 * returns both in one shape with their loading state. Both queries are set up in each render, as
 * hooks must be, and one is skipped.
 */
import { NetworkStatus } from '@apollo/client';
import type { ListSummary } from '~/components/lists/types';
import { hasShop } from '~/contexts/app/appType';
import { useApp } from '~/contexts/app/AppProvider';
import { useClubShoppingListsQuery } from '~/graphql/lists/clubShoppingLists';
import { useShoppingListsQuery } from '~/graphql/lists/shoppingLists';
import { useOnReturnToScreen } from '~/navigation/useOnReturnToScreen';

/**
 * One shared array, so that renders without data don't each hand out a new one.
 */
const none: ListSummary[] = [];

/** The customer's shopping lists: of products if the app has a shop, otherwise the club's, which hold free text. */
export function useShoppingLists() {
  const isClub = !hasShop(useApp().configuration);
  const ofShop = useShoppingListsQuery({ skip: isClub });
  const ofClub = useClubShoppingListsQuery({ skip: !isClub });
  const { loading, networkStatus, error } = isClub ? ofClub : ofShop;
  const shoppingLists = (isClub ? ofClub.data?.clubShoppingLists : ofShop.data?.shoppingLists) ?? none;

  const onRefresh = () => void (isClub ? ofClub : ofShop).refetch().catch(() => {}); // `error` has the failure
  useOnReturnToScreen(onRefresh);

  // A failure isn't reported while a new attempt is loading.
  return {
    shoppingLists,
    isLoading: loading,
    isRefreshing: networkStatus === NetworkStatus.refetch,
    hasFailed: !loading && Boolean(error),
    onRefresh,
    isClub,
  };
}
