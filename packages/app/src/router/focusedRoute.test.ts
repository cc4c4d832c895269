import type { InitialState } from '@react-navigation/native';
import { focusedRoute } from './focusedRoute';

const stack = (...routes: InitialState['routes']): InitialState => ({
  routes: [{ name: 'main_stack', state: { routes } }],
});
const tabs = { index: 1, routes: [{ name: 'tab_home' }, { name: 'tab_club_home' }] };

test.each<[string, InitialState | undefined, string | undefined, string?]>([
  ['the top of the stack', stack({ name: 'tab_menu', state: tabs }, { name: 'cart' }), 'cart'],
  ['its path', stack({ name: 'auth', path: '/auth?redirecting=true' }), 'auth', '/auth?redirecting=true'],
  ['the tab that shows', stack({ name: 'tab_menu', path: '/tab_menu', state: tabs }), 'tab_club_home'],
  ['the tab that is about to show', stack({ name: 'tab_menu', params: { screen: 'tab_home' } }), 'tab_home'],
  ['the tabs, while none is known', stack({ name: 'tab_menu' }), 'tab_menu'],
  ['nothing, before the stack is there', { routes: [{ name: 'main_stack' }] }, undefined],
  ['nothing, without any state', undefined, undefined],
])('the customer sees %s', (_, state, name, path) => {
  expect(focusedRoute(state as never)).toEqual({ name, path });
});
