/*
 * Checks which route counts as the visible one, for navigation states from missing to fully
 * nested.
 */
import type { InitialState } from '@react-navigation/native';
import { focusedRoute } from './focusedRoute';

/**
 * Has no index, as in a partial state, so the last route given is the one on top.
 */
const stack = (...routes: InitialState['routes']): InitialState => ({
  routes: [{ name: 'main_stack', state: { routes } }],
});
const tabs = { index: 1, routes: [{ name: 'tab_home' }, { name: 'tab_club_home' }] };

// A tab's result has no path, even if tab_menu has one. With only params, the name comes from
// params.screen: tab_home.
test.each([
  ['the top of the stack', stack({ name: 'tab_menu', state: tabs }, { name: 'cart' }), { name: 'cart' }],
  ['its path', stack({ name: 'auth', path: '/auth?a=1' }), { name: 'auth', path: '/auth?a=1' }],
  ['the tab that shows', stack({ name: 'tab_menu', path: '/tabs', state: tabs }), { name: 'tab_club_home' }],
  [
    'the tab that is about to show',
    stack({ name: 'tab_menu', params: { screen: 'tab_home' } }),
    { name: 'tab_home' },
  ],
  ['the tabs, while none is known', stack({ name: 'tab_menu' }), { name: 'tab_menu' }],
  ['nothing, before the stack is there', { routes: [{ name: 'main_stack' }] }, {}],
  ['nothing, without any state', undefined, {}],
])('the customer sees %s', (_, state, route) => {
  // toEqual ignores undefined fields, so { name: undefined, path: undefined } matches {}.
  expect(focusedRoute(state)).toEqual(route);
});
