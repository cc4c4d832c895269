import { useRef, type RefObject } from 'react';
import { CommonActions, type NavigationContainerRef, type ParamListBase } from '~/navigation/library';
import type { RouteName } from '~/navigation/routeNames';
import { useApp } from '../app/AppProvider';
import { IAppType } from '../app/appType';
import { useChooseStore } from './useChooseStore';

export type NavigationRef = NavigationContainerRef<ParamListBase>;

/** Sends a customer who opens the shop without a store, or the club without a unit, to the choice of one. */
export function useRedirectToStore(navigation: RefObject<NavigationRef | null>) {
  const { appType } = useApp();
  const chooseStore = useChooseStore();
  const homeBehindRef = useRef<string>(undefined);

  /** In an app with shop and club, going back from the choice for one of them opens the other one's home. */
  function showChoice(route: RouteName, params: object, otherHome: string) {
    const tabs = { name: 'tab_menu', state: { routes: [{ name: otherHome }] } };
    const behind = appType === IAppType.Phygital ? [tabs] : [];
    homeBehindRef.current = otherHome;
    const stack = navigation.current?.getRootState()?.routes[0].state?.key;
    navigation.current?.dispatch({
      ...CommonActions.reset({ index: behind.length, routes: [...behind, { name: route, params }] }),
      target: stack,
    });
  }

  return {
    /** Where going back from the last choice leads. */
    homeBehindRef,

    redirectToStoreSelection() {
      if (!navigation.current) return;
      chooseStore?.((route, params) => showChoice(route, params, 'tab_club_home')).catch((error: unknown) =>
        console.warn('error getting stores', error),
      );
    },

    redirectToUnitSelection() {
      if (navigation.current) showChoice('select_unit', {}, 'tab_home');
    },
  };
}
