import { CommonActions, type NavigationState } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, type RefObject } from 'react';
import { cacheHelper } from '~/client/cacheHelper';
import { SCREEN_OPEN, ScreenOpenTypes } from '~/client/localState';
import { useReactiveState } from '~/client/useReactiveState';
import { selectedStoreIdReactiveVar, selectedUnitIdReactiveVar } from '~/client/variables';
import { useRedirectToStore, type NavigationRef } from '~/contexts/selection/useRedirectToStore';
import { EEventName } from '~/contexts/tracking/analyticsEvents';
import { trackUser } from '~/contexts/tracking/trackUser';
import { useMixPanel } from '~/contexts/tracking/useMixPanel';
import { parseRouteName } from '~/navigation/routeNames';
import { focusedRoute } from './focusedRoute';

/** The home tabs, and the half of the app that each opens. */
const halves: Partial<Record<string, ScreenOpenTypes>> = {
  tab_home: ScreenOpenTypes.Ecommerce,
  tab_club_home: ScreenOpenTypes.InPlace,
};

/** The next start reopens the half that is open now. */
function rememberHalf(route: string) {
  const half = halves[route];
  if (half && cacheHelper.readQuery(SCREEN_OPEN)?.screenOpen !== half) {
    cacheHelper.writeQuery(SCREEN_OPEN, { screenOpen: half });
  }
}

/** Going back from the tabs never leads to the steps of the first start, which lie beneath them. */
function groundTabs(navigation: NavigationRef | null, state: NavigationState | undefined) {
  const stack = state?.routes[0].state;
  if (stack?.stale !== false) return;
  const first = stack.routes.findIndex(({ name }) => name === 'tab_menu');
  if (first < 1) return;
  const routes = stack.routes.slice(first);
  navigation?.dispatch({
    ...CommonActions.reset({ ...stack, routes, index: routes.length - 1 }),
    target: stack.key,
  });
}

/** Follows where the customer goes, and leads them to the choice of a store where one is missing. */
export function useNavigationChanges(navigation: RefObject<NavigationRef | null>) {
  const { track } = useMixPanel();
  const { redirectToStoreSelection, redirectToUnitSelection } = useRedirectToStore(navigation);
  const lastRoute = useRef<string>(undefined);

  /** Answers whether the home of a half was opened without its store or unit. */
  function leadToChoice(home = '') {
    const lacksStore = home === 'tab_home' && !selectedStoreIdReactiveVar();
    const lacksUnit = home === 'tab_club_home' && !selectedUnitIdReactiveVar();
    if (lacksStore) redirectToStoreSelection();
    if (lacksUnit) redirectToUnitSelection();
    return lacksStore || lacksUnit;
  }

  // what was chosen can be gone from one moment to the next
  const [storeId] = useReactiveState(selectedStoreIdReactiveVar);
  const [unitId] = useReactiveState(selectedUnitIdReactiveVar);
  const followChoice = useEffectEvent(() => leadToChoice(lastRoute.current));
  useEffect(() => void followChoice(), [storeId, unitId]);

  function onChange(state: NavigationState | undefined) {
    const { name, path } = focusedRoute(state);
    if (!name || name === lastRoute.current) return;
    lastRoute.current = name;

    if (leadToChoice(name)) return;
    groundTabs(navigation.current, state);
    rememberHalf(name);

    track({ eventName: EEventName.APP_NAVIGATION, screen: name, path });
    void trackUser(parseRouteName(name));
  }

  function onReady() {
    const route = navigation.current?.getCurrentRoute();
    if (route) track({ eventName: EEventName.APP_OPEN, screen: route.name, path: route.path });
    void trackUser('Home');
    // screens that were there from the start are no change
    onChange(navigation.current?.getRootState());
  }

  return { onReady, onChange };
}
