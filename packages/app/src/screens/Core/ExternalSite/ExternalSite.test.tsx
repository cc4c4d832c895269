/*
 * Tests the screen that shows other sites inside the app, with the web view and the cookie store
 * replaced by mocks. Both mocks write to one list, `mockSteps`, so a test can check the order
 * between them, such as a cookie set before the first page opens. `beforeEach` opens a new gateway
 * and empties that list, and `open` puts the screen above a home, so that leaving it has a
 * destination.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import type { Gateway } from '../../../../../gateway/src/gateway';
import { logInAs, openGateway, renderScreens } from '~/testing/renderWithGateway';
import { ExternalSite } from './ExternalSite';

/** The calls to the web view and to its cookies, in their order. */
const mockSteps: string[] = [];
// Jest lifts this call above the imports, so the factory requires its modules itself and may refer
// to outer variables only if their names begin with "mock".
jest.mock('react-native-webview', () => {
  const { createElement, useEffect, useImperativeHandle } = require('react');
  const { View } = require('react-native');
  function WebView({
    ref,
    ...props
  }: {
    ref: React.Ref<unknown>;
    source: { uri: string };
    onMessage: (event: object) => void;
  }) {
    useImperativeHandle(ref, () => ({
      goBack: () => mockSteps.push('back'),
      // Runs no script. It records the step and answers at once with the message "emptied", as the
      // page would, so the screen can go on with its cleanup.
      injectJavaScript() {
        mockSteps.push('emptied');
        props.onMessage({ nativeEvent: { data: 'emptied' } });
      },
    }));
    const { uri } = props.source;
    // Depends on the address alone, so a page counts once however often the view renders. `void`
    // drops the number that `push` returns, since an effect may return nothing but a cleanup
    // function.
    useEffect(() => void mockSteps.push(`opened ${new URL(uri).pathname}`), [uri]);
    return createElement(View, { testID: 'site', ...props });
  }
  return { WebView };
});
jest.mock('@preeternal/react-native-cookie-manager', () => ({
  __esModule: true,
  default: {
    set: async (_: string, { value }: { value: string }) => mockSteps.push(`cookie "${value}"`),
    clearAll: async () => mockSteps.push('no cookies'),
  },
}));

const Empty = () => null;
let gateway: Gateway;
beforeEach(async () => {
  gateway = await openGateway();
  // Emptied in place, because the mocks keep writing to this same array.
  mockSteps.length = 0;
});

async function open(params: object) {
  const { navigation } = await renderScreens(
    { home: Empty, external_site: ExternalSite, tab_menu: Empty },
    { gateway, history: [{ name: 'home' }, { name: 'external_site', params }] },
  );
  return {
    route: () => navigation.current?.getCurrentRoute()?.name,
    leave: () => act(async () => navigation.current?.goBack()),
  };
}
const site = () => screen.findByTestId('site');
const press = async (name: string) => userEvent.press(await screen.findByRole('button', { name }));

test('a partner’s site knows the customer from the first page on, and leaves nothing behind', async () => {
  await logInAs();
  const { route } = await open({ uri: 'https://x.example', customUrl: 'VIP_COMMERCE' });
  // With a page to go back to, the button moves within the site. After the next event there is
  // none, so it asks for a confirmation and then leaves the screen.
  await fireEvent(await site(), 'loadProgress', { nativeEvent: { canGoBack: true } });
  await press('Voltar');
  await fireEvent(await site(), 'loadProgress', { nativeEvent: { canGoBack: false } });
  await press('Voltar');
  await press('Confirmar');
  await waitFor(() => expect(route()).toBe('home'));
  // The cookie must come before the first page, or that page wouldn't know the customer. On the
  // way out the page is emptied before the cookies are cleared.
  expect(mockSteps).toEqual([
    'cookie "sample-maria"',
    'opened /pages/loja-parceira',
    'back',
    'emptied',
    'no cookies',
  ]);
});

// The expected steps cover a guest's cookie with an empty value, a partner that gets no cookie, an
// address without a scheme that still opens, and a script address that opens nothing.
test.each([
  [{ uri: '', customUrl: 'CARRINHO_CERTO' }, ['cookie ""', 'opened /pages/carrinho-certo']],
  [{ uri: '', customUrl: 'TALVERO' }, ['opened /pages/clube-do-cafe']],
  [{ uri: 'pomarim.example/ofertas' }, ['opened /ofertas']],
  [{ uri: 'javascript:alert(1)' }, []],
])('a guest who opens %j', async (params, opened) => {
  await open(params);
  // Gives unwanted steps time to happen. Without the pause, the row that expects an empty list
  // would pass before the screen had done anything.
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  await waitFor(() => expect(mockSteps).toEqual(opened));
});

test('a partner that can’t be reached leads home, unless the customer has left the screen before', async () => {
  const fail = { operation: 'FetchCustomUrl', error: { message: 'Fora do ar' } };
  // The failure is held back until the customer has left. If the screen still reacted to it, the
  // route would be "tab_menu" instead of "home".
  gateway.control.next({ ...fail, hold: true });
  const { route, leave } = await open({ uri: '', customUrl: 'TALVERO' });
  await leave();
  await act(async () => gateway.control.release());
  expect(route()).toBe('home');

  // The second round fails while the screen is still open, so here the message and the move to
  // "tab_menu" are expected.
  await screen.unmount();
  gateway.control.next(fail);
  const again = await open({ uri: '', customUrl: 'TALVERO' });
  await screen.findByText(/Um erro inesperado aconteceu/);
  expect(again.route()).toBe('tab_menu');
});

test('only web pages open inside the app, and phone numbers go to the phone', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await open({ uri: 'https://x.example' });
  // The web view asks this function before it loads an address, so the test calls it directly.
  const { onShouldStartLoadWithRequest: asks } = (await site()).props;
  const answers = ['https://y.example', 'tel:+551932550140', 'intent://scan#Intent;end'].map((url) =>
    asks({ url }),
  );
  // True lets the page load in the view. The phone number is refused there and handed to the
  // system, while the `intent:` address is refused and goes nowhere, which is why `openURL` has a
  // single call.
  expect(answers).toEqual([true, false, false]);
  expect(openURL.mock.calls).toEqual([['tel:+551932550140']]);
});
