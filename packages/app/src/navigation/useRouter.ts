import { useContext, useMemo } from 'react';
import { CommonActions, NavigationRouteContext, useNavigation, type NavigationState } from './library';
import type { RouteName, RoutePath } from './routeNames';
import type { ParamsOf } from './routeParams';
import { openPath, openRoute, wasClubOpenLast } from './navigationActions';
import { parseNextPath, type PathRecord } from './parseNextPath';

type NextPath = RoutePath | '' | PathRecord | null;

/** Opens routes by path, like the storefront's pages. `Own` is the route of the calling screen. */
export function useRouter<Own extends RouteName>() {
  const navigation = useNavigation();
  const route = useContext(NavigationRouteContext);

  const operations = useMemo(
    () => ({
      /** Values in the path arrive as texts, those of `options.query` unchanged. */
      push<Name extends RouteName>(
        path: RoutePath & `/${Name}${string}`,
        options?: { query?: ParamsOf<Name> },
      ) {
        navigation.dispatch(options ? openRoute(path.replace(/^\//, ''), options.query) : openPath(path));
      },

      /** On phones this only opens the path: the calling route stays in the history. */
      replace(path?: NextPath, shownPath?: NextPath) {
        const target = parseNextPath(shownPath ?? path);
        if (target) navigation.dispatch(openPath(target));
      },

      back: () => navigation.goBack(),

      home: () => navigation.dispatch(openPath(wasClubOpenLast() ? '/club_home' : '/home')),

      /** Removes routes from the history, so that "back" never leads to them. */
      removeFromHistory(...names: RouteName[]) {
        navigation.dispatch((state: NavigationState) => {
          const routes = state.routes.filter(({ name }) => !names.includes(name as RouteName));
          return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
        });
      },
    }),
    [navigation],
  );

  return useMemo(
    () => ({
      ...operations,
      pathname: route?.path,
      query: route?.params as ParamsOf<Own> | undefined,
      isReady: true,
      navigation,
    }),
    [operations, route, navigation],
  );
}
