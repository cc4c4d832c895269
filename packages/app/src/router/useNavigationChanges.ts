import { CommonActions, type NavigationState } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, type RefObject } from 'react';
import { cacheHelper } from '~/client/cacheHelper';
import { SCREEN_OPEN, ScreenOpenTypes } from '~/client/localState';
import { useReactiveState } from '~/client/useReactiveState';
import { selectedStoreIdReactiveVar, selectedUnitIdReactiveVar } from '~/client/variables';
import { lacksPlace } from '~/contexts/selection/lacksPlace';
import { useRedirectToStore, type NavigationRef } from '~/contexts/selection/useRedirectToStore';
import { EEventName } from '~/contexts/tracking/analyticsEvents';
import { trackUser } from '~/contexts/tracking/trackUser';
import { useMixPanel } from '~/contexts/tracking/useMixPanel';
import { parseRouteName } from '~/navigation/routeNames';
import { focusedRoute } from './focusedRoute';

/** The half of the app behind each home tab. */
const halves: Partial<Record<string, ScreenOpenTypes>> = {
  tab_home: ScreenOpenTypes.Ecommerce,
  tab_club_home: ScreenOpenTypes.InPlace,
};

/** The app's next start opens the same half again. */
function rememberHalf(route: string) {
  const half = halves[route];
  if (half && cacheHelper.readQuery(SCREEN_OPEN)?.screenOpen !== half) {
    cacheHelper.writeQuery(SCREEN_OPEN, { screenOpen: half });
  }
}

/** Removes the steps of the first start from below the tabs, so that "back" never leads to them. */
function removeFirstSteps(navigation: NavigationRef | null, state: NavigationState | undefined) {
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

/** Reports where the customer goes, and leads them to the choice of a store or unit if they have none. */
export function useNavigationChanges(navigation: RefObject<NavigationRef | null>) {
  const { track } = useMixPanel();
  const { homeBehindRef, redirectToStoreSelection, redirectToUnitSelection } = useRedirectToStore(navigation);
  const lastRoute = useRef<string>(undefined);

  /** Returns whether the home tab was opened without its store or unit. */
  function leadToChoice(home = '') {
    // A customer who goes back from one choice isn't led to the other, where there may be nothing to choose either.
    if (home === homeBehindRef.current || !lacksPlace(home)) return false;
    if (home === 'tab_home') redirectToStoreSelection();
    else redirectToUnitSelection();
    return true;
  }

  // a chosen store or unit can disappear while the app is open
  const [storeId] = useReactiveState(selectedStoreIdReactiveVar);
  const [unitId] = useReactiveState(selectedUnitIdReactiveVar);
  const followChoice = useEffectEvent(() => {
    homeBehindRef.current = undefined;
    leadToChoice(lastRoute.current);
  });
  useEffect(() => followChoice(), [storeId, unitId]);

  function onChange(state: NavigationState | undefined) {
    const { name, path } = focusedRoute(state);
    if (!name || name === lastRoute.current) return;
    lastRoute.current = name;

    if (leadToChoice(name)) return;
    removeFirstSteps(navigation.current, state);
    rememberHalf(name);

    track({ eventName: EEventName.APP_NAVIGATION, screen: name, path });
    void trackUser(parseRouteName(name));
  }

  function onReady() {
    const route = navigation.current?.getCurrentRoute();
    if (route) track({ eventName: EEventName.APP_OPEN, screen: route.name, path: route.path });
    void trackUser('Home');
    // the first screens don't count as a change, so they are reported here
    onChange(navigation.current?.getRootState());
  }

  return { onReady, onChange };
}
