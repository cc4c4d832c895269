import type { RefObject } from 'react';
import { cacheHelper } from '~/client/cacheHelper';
import { DELIVERY_TYPE_QUERY } from '~/client/localState';
import { CommonActions, type NavigationContainerRef, type ParamListBase } from '~/navigation/library';
import type { RouteName } from '~/navigation/routeNames';
import { useApp } from '../app/AppProvider';
import { chooseFirstStore } from './chooseFirstStore';
import { storeChoice } from './storeChoice';

export type NavigationRef = NavigationContainerRef<ParamListBase>;

/** Sends a customer who opens a half of the app without its store or unit to the choice of one. */
export function useRedirectToStore(navigation: RefObject<NavigationRef | null>) {
  const { company } = useApp();

  /** Going back from the choice leads to the other half's home. */
  function showAbove(tab: string, route: RouteName, params: object = {}) {
    const tabs = { name: 'tab_menu', state: { routes: [{ name: tab }] } };
    const stack = navigation.current?.getRootState()?.routes[0].state?.key;
    navigation.current?.dispatch({
      ...CommonActions.reset({ index: 1, routes: [tabs, { name: route, params }] }),
      target: stack,
    });
  }

  return {
    redirectToStoreSelection() {
      if (!navigation.current) return;
      if (company?.skipInitialStep) {
        chooseFirstStore().catch((error) => console.warn('error getting stores', error));
        return;
      }
      const choice = storeChoice(company);
      if (!choice) return;
      if (choice.deliveryType) {
        cacheHelper.writeQuery(DELIVERY_TYPE_QUERY, { deliveryType: choice.deliveryType });
      }
      showAbove('tab_club_home', choice.route, choice.params);
    },

    redirectToUnitSelection() {
      if (navigation.current) showAbove('tab_home', 'select_unit');
    },
  };
}
