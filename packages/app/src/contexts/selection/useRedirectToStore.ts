import type { RefObject } from 'react';
import { selectedStoreIdReactiveVar, selectedUnitIdReactiveVar } from '~/client/variables';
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

  /** Going back from the choice opens the other half's home (shop or club), if its store or unit is chosen. */
  function showChoice(route: RouteName, params: object, otherHome: string, isOtherChosen: boolean) {
    const tabs = { name: 'tab_menu', state: { routes: [{ name: otherHome }] } };
    const behind = appType === IAppType.Phygital && isOtherChosen ? [tabs] : [];
    const stack = navigation.current?.getRootState()?.routes[0].state?.key;
    navigation.current?.dispatch({
      ...CommonActions.reset({ index: behind.length, routes: [...behind, { name: route, params }] }),
      target: stack,
    });
  }

  return {
    redirectToStoreSelection() {
      if (!navigation.current) return;
      chooseStore?.((route, params) =>
        showChoice(route, params, 'tab_club_home', Boolean(selectedUnitIdReactiveVar())),
      ).catch((error: unknown) => console.warn('error getting stores', error));
    },

    redirectToUnitSelection() {
      if (navigation.current)
        showChoice('select_unit', {}, 'tab_home', Boolean(selectedStoreIdReactiveVar()));
    },
  };
}
