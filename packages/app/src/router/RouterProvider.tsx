/*
 * Works out the opening screen and the two menu lists and shares them through one context. The
 * route waits for restored data, while the menus follow the app type and the selected store and
 * unit. `StackNavigator` starts from the route, and `DrawerMenu` draws the drawer's list.
 */
import { NetworkStatus } from '@apollo/client';
import { createContext, useContext, useMemo, type PropsWithChildren } from 'react';
import { SCREEN_OPEN } from '~/client/localState';
import { useRestored } from '~/client/restored';
import { useCached } from '~/client/useCached';
import { useReactiveState } from '~/client/useReactiveState';
import { selectedStoreIdReactiveVar, selectedUnitIdReactiveVar } from '~/client/variables';
import { useApp } from '~/contexts/app/AppProvider';
import { IAppType } from '~/contexts/app/appType';
import { useAskAgain } from '~/contexts/connection/useAskAgain';
import { useAppMenuButtonsQuery } from '~/graphql/config/appMenuButtons';
import { initialRouteOf } from './initialRoute';
import { buildMenuLists } from './menus';

/**
 * Stays undefined until the restoring is done; `StackNavigator` shows `StartUp` for that time,
 * unless the app is too old.
 */
function useInitialRoute() {
  const { appType, configuration } = useApp();
  const screenOpen = useCached(SCREEN_OPEN)?.screenOpen;
  return useRestored() ? initialRouteOf({ appType, configuration, screenOpen }) : undefined;
}

function useMenus() {
  // Without a type the app counts as loading, which skips the query below.
  const { appType = IAppType.Loading } = useApp();
  const [storeId] = useReactiveState(selectedStoreIdReactiveVar);
  const [unitId] = useReactiveState(selectedUnitIdReactiveVar);
  const { data, previousData, error, loading, networkStatus, refetch } = useAppMenuButtonsQuery({
    variables: {
      storeId,
      ecommerce: Boolean(storeId) && appType !== IAppType.ClubOnly,
      unitId,
      club: Boolean(unitId) && appType !== IAppType.EcommerceOnly,
    },
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
    skip: appType === IAppType.Loading,
  });
  // The failure already shows in `error`, so the empty catch only prevents an unhandled rejection.
  useAskAgain(Boolean(error), () => refetch().catch(() => {}));
  const buttons = (data ?? previousData)?.appMenuButtons;
  // Depends on `buttons` itself, not on the fallback array, which would be new at each render and
  // defeat the memo.
  const lists = useMemo(() => buildMenuLists(buttons ?? [], appType), [buttons, appType]);
  // while the menus are loaded again, or for another store, the old ones stay
  return { lists, menuLoading: !buttons && loading && networkStatus !== NetworkStatus.refetch };
}

function useRouterConfigValue() {
  const initialRoute = useInitialRoute();
  const { lists, menuLoading } = useMenus();
  // Keeps the same object while nothing in it changes, so readers of the context don't render
  // again for nothing.
  return useMemo(
    () => ({ initialRoute, listDrawer: lists.drawer, listBottom: lists.bottom, menuLoading }),
    [initialRoute, lists, menuLoading],
  );
}

/**
 * Outside the provider the lists are undefined, so `DrawerMenu` must be rendered below it.
 */
const RouterConfigContext = createContext({} as ReturnType<typeof useRouterConfigValue>);

export const useRouterConfig = () => useContext(RouterConfigContext);

/** Decides which screen the app opens with, and what its menus contain. */
export const RouterProvider = ({ children }: PropsWithChildren) => (
  <RouterConfigContext value={useRouterConfigValue()}>{children}</RouterConfigContext>
);
