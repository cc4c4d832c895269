import type { NavigationState } from '@react-navigation/native';
import { createContext, useContext, useMemo, useRef, type PropsWithChildren, type RefObject } from 'react';
import { cacheHelper } from '../client/cacheHelper';
import { SCREEN_OPEN, ScreenOpenTypes } from '../client/localState';
import { useRestored } from '../client/restored';
import { useReactiveState } from '../client/useReactiveState';
import { selectedStoreIdReactiveVar, selectedUnitIdReactiveVar } from '../client/variables';
import { useApp } from '../contexts/app/AppProvider';
import { IAppType } from '../contexts/app/appType';
import { useAppMenuButtonsQuery } from '../graphql/config/appMenuButtons';
import type { RouteName } from '../utils/routeNames';
import { focusedRoute } from './focusedRoute';
import { initialRouteOf } from './initialRoute';
import { buildMenuLists } from './menus';
import { useRedirectToStore, type NavigationRef } from './useRedirectToStore';

/** The home tabs, and the half of the app that each opens. */
const halves: Partial<Record<string, ScreenOpenTypes>> = {
  tab_home: ScreenOpenTypes.Ecommerce,
  tab_club_home: ScreenOpenTypes.InPlace,
};

function useInitialRoute() {
  const { appType, configuration } = useApp();
  const { data } = cacheHelper.query(SCREEN_OPEN, { fetchPolicy: 'cache-only' });
  const isRestored = useRestored();
  return isRestored ? initialRouteOf({ appType, configuration, screenOpen: data?.screenOpen }) : undefined;
}

function useMenus() {
  const { appType = IAppType.Loading } = useApp();
  const [storeId] = useReactiveState(selectedStoreIdReactiveVar);
  const [unitId] = useReactiveState(selectedUnitIdReactiveVar);
  const { data, previousData, loading } = useAppMenuButtonsQuery({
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
  const buttons = (data ?? previousData)?.appMenuButtons;
  const { bottom, drawer } = useMemo(() => buildMenuLists(buttons ?? [], appType), [buttons, appType]);
  return { listBottom: bottom, listDrawer: drawer, menuLoading: loading };
}

function useNavigationChanges(navigation: RefObject<NavigationRef | null>) {
  const { redirectToStoreSelection, redirectToUnitSelection } = useRedirectToStore(navigation);
  const lastRoute = useRef<string>(undefined);

  return function onChange(state: NavigationState | undefined) {
    const { name, path } = focusedRoute(state);
    if (!name || name === lastRoute.current) return;
    lastRoute.current = name;

    if (name === 'tab_home' && !selectedStoreIdReactiveVar()) return redirectToStoreSelection();
    if (name === 'tab_club_home' && !selectedUnitIdReactiveVar()) return redirectToUnitSelection();

    const half = halves[name];
    if (half && cacheHelper.readQuery(SCREEN_OPEN)?.screenOpen !== half) {
      cacheHelper.writeQuery(SCREEN_OPEN, { screenOpen: half });
    }
  };
}

type Config = ReturnType<typeof useMenus> & {
  initialRoute?: RouteName;
  navigationRef: RefObject<NavigationRef | null>;
  onChange: (state: NavigationState | undefined) => void;
};

const ConfigContext = createContext({} as Config);

export const useConfig = () => useContext(ConfigContext);

/** Decides where the app starts and what its menus hold, and follows where the customer goes. */
export function RouterProvider({ children }: PropsWithChildren) {
  const navigationRef = useRef<NavigationRef>(null);
  const initialRoute = useInitialRoute();
  const menus = useMenus();
  const onChange = useNavigationChanges(navigationRef);
  return (
    <ConfigContext value={{ initialRoute, navigationRef, ...menus, onChange }}>{children}</ConfigContext>
  );
}
