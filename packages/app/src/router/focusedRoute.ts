import type { NavigationState, PartialState } from '@react-navigation/native';

type State = NavigationState | PartialState<NavigationState> | undefined;

const lastOf = (state: State) => state?.routes[state.index ?? state.routes.length - 1];

/**
 * The route that the customer sees. A tab has its own name, such as "tab_home", even while the tabs are still opening.
 */
export function focusedRoute(root: State): { name?: string; path?: string } {
  const route = lastOf(root?.routes[0]?.state);
  if (route?.name !== 'tab_menu') return { name: route?.name, path: route?.path };
  const opening = (route.params as { screen?: string } | undefined)?.screen;
  return { name: lastOf(route.state)?.name ?? opening ?? route.name };
}
