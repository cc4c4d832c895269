/*
 * Runs the app's navigation hooks inside a real native stack and compares the history they leave
 * behind. Each case begins with "tab_menu", "cart" and "pix" open and acts as the "pix" screen
 * would. The app has to be rendered first, then the action runs, and only then is the history
 * read.
 */
import {
  NavigationContainer,
  type NavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { createRef } from 'react';
import { useNavigator } from './useNavigator';
import { useOpenLink } from './useOpenLink';
import { useRouter } from './useRouter';

type Facades = {
  router: ReturnType<typeof useRouter>;
  navigator: ReturnType<typeof useNavigator>;
  openLink: ReturnType<typeof useOpenLink>;
};

const Stack = createNativeStackNavigator();

/** Opens the app on "tab_menu" with the given routes above it. `run` acts on the topmost screen. */
async function openStack(...names: string[]) {
  const container = createRef<NavigationContainerRef<ParamListBase>>();
  // Filled by the screens as they render, under the name of their route. If a route is open twice,
  // the screen that rendered last wins.
  const shown: Record<string, Facades> = {};
  // Each call makes a new component, which React would mount afresh. It is called once per route,
  // in the single `render` below, so the screens keep their state.
  const screenOf = (name: string) =>
    function Screen() {
      shown[name] = { router: useRouter(), navigator: useNavigator(), openLink: useOpenLink() };
      return null;
    };
  // A route that a case opens must be listed here, since the library ignores a name that the
  // navigator doesn't have.
  const routes = ['tab_menu', 'home', 'cart', 'pix', 'auth'];
  const state = { routes: ['tab_menu', ...names].map((name) => ({ name })) };
  await render(
    <NavigationContainer ref={container} initialState={state}>
      <Stack.Navigator>
        {routes.map((name) => (
          <Stack.Screen key={name} name={name} component={screenOf(name)} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const top = () => container.current!.getCurrentRoute()!;
  return {
    // The screen is looked up when the action starts, so all steps of one case use the hooks of
    // the same screen. The async `act` lets the updates settle before the history is read.
    run: (use: (facades: Facades) => void) => act(async () => use(shown[top().name])),
    history() {
      // Gives the names from the bottom to the top, then the topmost route's parameters as JSON
      // unless there are none, such as 'tab_menu cart pix auth {"redirecting":true}'.
      const names = container.current!.getRootState()!.routes.map(({ name }) => name);
      const params = JSON.stringify(top().params ?? {});
      return [...names, ...(params === '{}' ? [] : [params])].join(' ');
    },
  };
}

// Returning to an open route removes what lies above it: "cart" closes "pix", and opening a tab of
// "tab_menu" closes both. That is why the last two histories consist of parameters alone.
test.each<[string, use: (facades: Facades) => void, history: string]>([
  [
    'the query of a path arrives as texts',
    ({ router }) => router.push('/auth?a=1&b=x%26y'),
    'cart pix auth {"a":"1","b":"x&y"}',
  ],
  [
    'a query beside the path arrives as it is',
    ({ router }) => router.push('/auth', { query: { redirecting: true } }),
    'cart pix auth {"redirecting":true}',
  ],
  ['a path that is already open isn’t opened twice', ({ router }) => router.replace('/cart'), 'cart'],
  ['an empty path opens nothing', ({ router }) => router.replace(''), 'cart pix'],
  ['home is the shop unless the club was open last', ({ router }) => router.home(), 'cart pix home'],
  [
    'a route is removed from the history',
    ({ router }) => {
      // "auth" must be on top first, so that "pix" is removed from the middle of the history.
      router.push('/auth');
      router.removeFromHistory('pix');
    },
    'cart auth',
  ],
  [
    'a name that is already open isn’t opened twice',
    ({ navigator }) => navigator.navigate('cart', {}),
    'cart',
  ],
  ['a pushed name opens a second time', ({ navigator }) => navigator.push('cart'), 'cart pix cart'],
  [
    'a route that the server names is opened',
    ({ navigator }) => navigator.navigateGeneric({ route: 'auth' }),
    'cart pix auth',
  ],
  [
    'an unknown route opens nothing',
    ({ navigator }) => navigator.navigateGeneric({ route: 'moon' }),
    'cart pix',
  ],
  [
    'the server’s link to a home opens it in the tabs, too',
    ({ openLink }) => openLink({ type: 'INTERNAL', link: 'club_home' }),
    '{"screen":"tab_club_home"}',
  ],
  ['the home is opened in the tabs', ({ navigator }) => navigator.navigateHome(), '{"screen":"tab_home"}'],
])('%s', async (_, use, history) => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  const app = await openStack('cart', 'pix');
  await app.run(use);
  // "tab_menu" is the bottom route in every case, so the table leaves it out.
  expect(app.history()).toBe(`tab_menu ${history}`);
});
