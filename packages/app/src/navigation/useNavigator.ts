import { useContext, useMemo } from 'react';
import { reportFailure } from '~/platform/crashReports/failures';
import { NavigationRouteContext, StackActions, useNavigation } from './library';
import { isRouteName, type RouteName } from './routeNames';
import type { ParamsOf } from './routeParams';
import { openHomeTab, openRoute } from './navigationActions';

/** Opens routes by name. `Own` is the route of the calling screen, which gives its parameters their types. */
export function useNavigator<Own extends RouteName>() {
  const navigation = useNavigation();
  const params = useContext(NavigationRouteContext)?.params as ParamsOf<Own> | undefined;

  const operations = useMemo(() => {
    const navigate = <Name extends RouteName>(
      name: Name,
      parameters?: ParamsOf<Name>,
      options?: { merge?: boolean },
    ) => navigation.dispatch(openRoute(name, parameters, options));
    return {
      /** Opens the route anew, even if one with this name is already open. */
      push: <Name extends RouteName>(name: Name, parameters?: ParamsOf<Name>) =>
        navigation.dispatch(StackActions.push(name, parameters)),

      /** Opens a route that the server names. An unknown route is reported, and nothing opens. */
      navigateGeneric({ route, params: parameters }: { route: string; params?: object | null }) {
        try {
          // the library ignores an unknown name without an error
          if (!isRouteName(route)) throw new Error(`There is no route "${route}"`);
          navigation.dispatch(openRoute(route, parameters ?? {}));
        } catch (error) {
          reportFailure(`[UseNavigator::Error::onNavigateGeneric]: ${error}`);
        }
      },

      /** Opens the home of the shop or the club, whichever was open last. */
      navigateHome: () => navigation.dispatch(openHomeTab()),

      back: () => navigation.goBack(),

      /** Opens the route, or returns to it if it is already open. */
      navigate,
    };
  }, [navigation]);

  return useMemo(() => ({ ...operations, params }), [operations, params]);
}
