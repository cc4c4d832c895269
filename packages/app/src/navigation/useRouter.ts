import { useContext, useMemo } from 'react';
import { CommonActions, NavigationRouteContext, useNavigation, type NavigationState } from './library';
import type { RouteName, RoutePath } from './routeNames';
import { openPath, openRoute, wasClubOpenLast } from './navigationActions';
import { parseNextPath, type PathRecord } from './parseNextPath';

type Query = Record<string, unknown>;
type NextPath = RoutePath | '' | PathRecord | null;

/** Opens routes by path, as the storefront's pages do. `Params` are those of the calling screen's own route. */
export function useRouter<Params extends object = Query>() {
  const navigation = useNavigation();
  const route = useContext(NavigationRouteContext);

  const operations = useMemo(
    () => ({
      /** A path's own query gives texts; the values of `options.query` arrive as they are. */
      push(path: RoutePath, options?: { query?: Query }) {
        navigation.dispatch(options ? openRoute(path.replace(/^\//, ''), options.query) : openPath(path));
      },

      /** On the phone this opens the path: the route that calls stays where it is. */
      replace(path?: NextPath, shownPath?: NextPath) {
        const target = parseNextPath(shownPath ?? path);
        if (target) navigation.dispatch(openPath(target));
      },

      back: () => navigation.goBack(),

      home: () => navigation.dispatch(openPath(wasClubOpenLast() ? '/club_home' : '/home')),

      /** Takes routes of these names out of the history, so that going back never leads there. */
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
      query: route?.params as Partial<Params> | undefined,
      isReady: true,
      navigation,
    }),
    [operations, route, navigation],
  );
}
