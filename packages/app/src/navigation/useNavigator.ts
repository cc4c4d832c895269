import { useContext, useMemo } from 'react';
import { reportFailure } from '~/platform/crashReports/failures';
import { NavigationRouteContext, StackActions, useNavigation } from './library';
import { isRouteName, type RouteName } from './routeNames';
import { openHomeTab, openRoute } from './navigationActions';

/** Opens routes by name. `Params` are those of the calling screen's own route. */
export function useNavigator<Params extends object = Record<string, unknown>>() {
  const navigation = useNavigation();
  const params = useContext(NavigationRouteContext)?.params as Partial<Params> | undefined;

  const operations = useMemo(() => {
    const navigate = (name: RouteName, parameters?: object, options?: { merge?: boolean }) =>
      navigation.dispatch(openRoute(name, parameters, options));
    return {
      /** Puts the route on top even where one of that name is open already. */
      push: (name: RouteName, parameters: object = {}) =>
        navigation.dispatch(StackActions.push(name, parameters)),

      /** For a route that a record of the server names: an unknown one opens nothing. */
      navigateGeneric({ route, params: parameters }: { route: string; params?: object | null }) {
        try {
          // the library leaves an unknown name without a word
          if (!isRouteName(route)) throw new Error(`There is no route "${route}"`);
          navigate(route, parameters ?? {});
        } catch (error) {
          reportFailure(`[UseNavigator::Error::onNavigateGeneric]: ${error}`);
        }
      },

      /** Shows the home of the half that was open last. */
      navigateHome: () => navigation.dispatch(openHomeTab()),

      back: () => navigation.goBack(),

      /** Opens the route, or returns to it where it is open already. */
      navigate,
    };
  }, [navigation]);

  return useMemo(() => ({ ...operations, params }), [operations, params]);
}
