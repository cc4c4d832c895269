/*
 * Supplies the storefront with its own contexts, hooks and action creators under the names that
 * screens import from the navigation library, from which only types are taken. A page fills the
 * contexts and the hooks read them. Actions are plain objects, which the navigation that the page
 * provides has to carry out.
 */
import type * as Library from '@react-navigation/native';
import { createContext, useContext } from 'react';

export type {
  NavigationContainerRef,
  NavigationState,
  ParamListBase,
  RouteProp,
} from '@react-navigation/native';

type Navigation = Library.NavigationProp<Library.ParamListBase>;
type Route = Library.RouteProp<Library.ParamListBase>;

/** A page of the storefront has neither the app's header nor its tabs. */
export const BottomTabBarHeightContext = createContext<number | undefined>(undefined);
export const HeaderHeightContext = createContext<number | undefined>(undefined);
export const getDefaultHeaderHeight = () => 60;

/** The storefront provides its own navigation: each page is one screen, and opening a screen leads to its page. */
export const NavigationContext = createContext<Navigation | undefined>(undefined);
export const NavigationRouteContext = createContext<Route | undefined>(undefined);
/**
 * Its type admits no other value, so whoever reads it must manage without a container.
 */
export const NavigationContainerRefContext = createContext<undefined>(undefined);

/**
 * Throws instead of returning undefined. A component that may also stand outside of a page reads
 * the context itself, as `useOnFocus` does.
 */
export function useNavigation(): Navigation {
  const navigation = useContext(NavigationContext);
  if (!navigation) throw new Error('This screen is not inside a page');
  return navigation;
}

export function useRoute(): Route {
  const route = useContext(NavigationRouteContext);
  if (!route) throw new Error('This screen is not inside a page');
  return route;
}

type State = { routes: { name: string; params?: object }[] };

export const CommonActions = {
  navigate: (name: string, params?: object) => ({ type: 'NAVIGATE', payload: { name, params } }),
  reset: (payload: State) => ({ type: 'RESET', payload }),
};

export const StackActions = {
  push: (name: string, params?: object) => ({ type: 'PUSH', payload: { name, params } }),
};

/** "/auth?redirecting=true" gives the route "auth". */
export function getStateFromPath(path: string): State | undefined {
  // `URL` rejects a path without a base; the host is dropped again, as only the path and the query
  // are read.
  const { pathname, searchParams } = new URL(path, 'http://page');
  const name = pathname.slice(1);
  // "/" leaves an empty name and gives undefined, on which `openPath` throws. Without a query
  // `params` is {}.
  return name ? { routes: [{ name, params: Object.fromEntries(searchParams) }] } : undefined;
}

/**
 * Needs at least one route and opens the last; a state from `getStateFromPath` has exactly one.
 */
export function getActionFromState({ routes }: State) {
  const { name, params } = routes[routes.length - 1];
  return CommonActions.navigate(name, params);
}
