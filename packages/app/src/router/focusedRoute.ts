import type { NavigationState, PartialState } from '@react-navigation/native';

type State = NavigationState | PartialState<NavigationState> | undefined;

const lastOf = (state: State) => state?.routes[state.index ?? state.routes.length - 1];

/**
 * The route that the customer sees. A tab goes by its own name ("tab_home"), also while the tabs are only about to
 * open on it.
 */
export function focusedRoute(root: State): { name?: string; path?: string } {
  const route = lastOf(root?.routes[0]?.state);
  if (route?.name !== 'tab_menu') return { name: route?.name, path: route?.path };
  const opening = (route.params as { screen?: string } | undefined)?.screen;
  return { name: lastOf(route.state)?.name ?? opening ?? route.name };
}
