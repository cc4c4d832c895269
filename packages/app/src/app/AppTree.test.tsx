/*
 * Renders the whole app against a test gateway and checks which tabs, screens and messages a
 * customer gets. Each test first opens the gateway, through openAgain unless it is about a first
 * start. It may then change, delay or fail answers through `control` before it renders AppTree.
 * Later changes go through the reactive variables, inside act, or through `control` followed by
 * something that makes the app ask again. The client and the variables are module state shared
 * with the app, which is why setting them from here has an effect.
 */
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { BackHandler, StatusBar } from 'react-native';
import { client } from '~/client/client';
import { SCREEN_OPEN, type ScreenOpenTypes } from '~/client/localState';
import {
  selectedFlagIdReactiveVar,
  selectedStoreIdReactiveVar,
  selectedUnitIdReactiveVar,
} from '~/client/variables';
import { openGateway } from '~/testing/renderWithGateway';
import { AppTree } from './AppTree';

/**
 * Calling this acts as a return to the foreground. Jest lets a mock's factory use an outer
 * variable only if its name starts with "mock".
 */
let mockReturn = () => {};
jest.mock('~/platform/appState', () => ({
  onForegroundChange: (listener: (inForeground: boolean) => void) => {
    // A later subscriber replaces an earlier one, so just the latest listener hears of the return.
    mockReturn = () => listener(true);
    return () => {};
  },
}));

beforeEach(() => {
  // failures and a missing position are logged there
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});

/** The first test that opens a screen waits until its code is compiled. */
const loading = { timeout: 10_000 };

/**
 * `tab` waits until the tab appears. `tabs` reads the labels that are there now and throws if
 * there are none, so its callers repeat it with waitFor.
 */
const tab = (name: string) => screen.findByRole('tab', { name });
const tabs = () => screen.getAllByRole('tab').map(({ props }) => props.accessibilityLabel);

/** Prepares the app of a customer who has used it before. */
async function openAgain(account: string, screenOpen: ScreenOpenTypes = 'ecommerce') {
  const gateway = await openGateway(account);
  // With a half, a store and a unit already chosen, the app opens on its tabs instead of the steps
  // of a first start.
  client.writeQuery({ query: SCREEN_OPEN, data: { screenOpen } });
  selectedStoreIdReactiveVar('101');
  selectedUnitIdReactiveVar('64f0c1a2b3d4e5f600000002');
  return gateway;
}

// A row holds the account, the half stored by the last run, the tab to be selected and the labels
// in their order. The first two rows differ only in the half: the tabs stay the same, but the
// start moves from "Loja" to "Clube".
test.each([
  ['pomarim', 'ecommerce', 'Loja', ['Loja', 'Clube', 'Mais']],
  ['pomarim', 'in_place', 'Clube', ['Loja', 'Clube', 'Mais']],
  ['azulao', 'ecommerce', 'Loja', ['Loja', 'Compras', 'Lista de compras', 'Mais']],
  ['girassol', 'in_place', 'Clube', ['Clube', 'Ofertas', 'Cupons', 'Mais']],
] as const)('%s opens the half that was used last: %s', async (account, half, selected, all) => {
  await openAgain(account, half);
  await render(<AppTree />);

  await screen.findByRole('tab', { name: selected, selected: true });
  await waitFor(() => expect(tabs()).toEqual(all));
});

test('menus that couldn’t be loaded are loaded again', async () => {
  const { control } = await openAgain('azulao');
  // Two answers in a row fail, so a single repetition wouldn't be enough. "Loja" and "Mais" show
  // without the menus.
  control.next({ operation: 'AppMenuButtons', times: 2, error: { message: 'Out of order' } });
  // setImmediate stays real, so that work queued with it runs without the fake clock having to
  // move.
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  await render(<AppTree />);
  await waitFor(() => expect(tabs()).toEqual(['Loja', 'Mais']));
  // The async variant lets promises settle between timers, so a repeated request can fail and plan
  // the next one within the same 20 seconds.
  await act(() => jest.advanceTimersByTimeAsync(20_000));
  await waitFor(() => expect(tabs()).toEqual(['Loja', 'Compras', 'Lista de compras', 'Mais']));
  jest.useRealTimers();
});

test('while shop and club are both closed, the app says so and shows how to reach the retailer', async () => {
  const { control } = await openAgain('girassol', 'in_place');
  await render(<AppTree />);
  await tab('Clube');

  // This retailer has no "Loja" tab to begin with, so closing the club in app and web leaves
  // nothing open.
  const off = { app: { active: false }, web: { active: false } };
  control.change({ account: 'girassol', configuration: { club: off } });
  await act(async () => selectedFlagIdReactiveVar('other')); // loads the configuration again
  // The button is recognised by a phone number in its name, in the form (12) 3456-7890. Once it is
  // there, the missing tabs can be checked without waiting.
  await screen.findByRole('button', { name: /\(\d\d\) \d{4}-\d{4}/ });
  expect(screen.queryByRole('tab')).toBeNull();

  control.change({ account: 'girassol', configuration: {} });
  // The variable has to change once more, here back to null, or the reopened club would go
  // unnoticed.
  await act(async () => selectedFlagIdReactiveVar(null));
  expect(await screen.findByRole('tab', { name: 'Clube', selected: true })).toBeOnTheScreen();
});

test('the side menu opens screens, and "back" leads to the screen before', async () => {
  await openAgain('pomarim');
  await render(<AppTree />);
  await userEvent.press(await tab('Mais'));
  // animations don't run in tests, so the menu still counts as hidden
  await userEvent.press(await screen.findByTestId('drawer_notifications', { includeHiddenElements: true }));

  await userEvent.press(await screen.findByTestId('backButton'));
  await waitFor(() => expect(screen.queryByTestId('backButton')).toBeNull());
});

test('the status bar is dark while the white side menu is open', async () => {
  // A mounted StatusBar puts its props on a stack through this static method, so the spy sees the
  // style without a native bar.
  const pushed = jest.spyOn(StatusBar, 'pushStackEntry');
  await openAgain('pomarim');
  await render(<AppTree />);
  const more = await tab('Mais');
  // Forgets what the start pushed. What is left for the assertion comes from opening the menu.
  pushed.mockClear();
  await userEvent.press(more);
  await screen.findByTestId('drawer_notifications', { includeHiddenElements: true });
  expect(pushed).toHaveBeenCalledWith(expect.objectContaining({ barStyle: 'dark-content' }));
});

test.each([
  ['chooses one first, or goes back to the club', 'ecommerce'],
  ['chooses one in the shop, or goes back to the club', 'in_place'],
] as const)('a customer without a store %s and leaves', async (_, half) => {
  // The spy still registers the handlers. Clearing it drops the calls of earlier tests, so that
  // calls[0] below belongs to this render.
  const listen = jest.spyOn(BackHandler, 'addEventListener').mockClear();
  await openAgain('pomarim', half);
  selectedStoreIdReactiveVar(null);
  await render(<AppTree />);
  // Whoever used the club last starts there and meets the choice of a store only on entering the
  // shop.
  if (half === 'in_place') await userEvent.press(await tab('Loja'));
  await screen.findByRole('button', { name: /Receber em casa/ }, loading);

  await userEvent.press(screen.getByTestId('backButton'));
  expect(await screen.findByRole('tab', { name: 'Clube', selected: true })).toBeOnTheScreen();
  // A call holds the event's name and the handler. Running the handler acts as Android's back key,
  // and false means that it leaves the press to the system, which closes the app.
  const [, pressBackKey] = listen.mock.calls[0];
  expect(pressBackKey()).toBe(false);

  await act(async () => selectedStoreIdReactiveVar('101'));
  // With a store chosen, one press ends on the "Loja" tab, and the press after it is left to the
  // system again.
  await act(async () => void pressBackKey());
  expect(await screen.findByRole('tab', { name: 'Loja', selected: true })).toBeOnTheScreen();
  expect(pressBackKey()).toBe(false);
});

test('while the app chooses a store itself, the home asks for none unless that fails', async () => {
  const { control } = await openAgain('pomarim');
  control.change({ account: 'pomarim', company: { skipInitialStep: true } });
  // The answer is held until release() and then turns out to be an error, which gives the test
  // time to look at the home in between.
  control.next({ operation: 'GetAllStores', hold: true, error: { message: 'Fora do ar' } });
  selectedStoreIdReactiveVar(null);
  await render(<AppTree />);
  await tab('Loja');
  // Without this wait, the check below could pass merely because the app hadn't begun to look for
  // a store.
  await waitFor(() => expect(control.requests({ operation: 'GetAllStores' })).toHaveLength(1));
  expect(screen.queryByText('Escolha onde comprar')).toBeNull();

  control.release();
  await userEvent.press(await screen.findByRole('button', { name: 'Escolher loja' }));
  // One press is enough: a store gets selected without the customer picking it from a list.
  await waitFor(() => expect(selectedStoreIdReactiveVar()).not.toBeNull());
  expect(screen.queryByText('Escolha onde comprar')).toBeNull();
});

test('a customer whose store or unit has disappeared chooses another one at once', async () => {
  await openAgain('pomarim');
  await render(<AppTree />);
  await tab('Loja');

  // No store of the gateway has this id, just as if the chosen one had been removed.
  await act(async () => selectedStoreIdReactiveVar('an earlier one'));
  await screen.findByRole('button', { name: /Receber em casa/ }, loading);
  await userEvent.press(screen.getByTestId('backButton'));
  await screen.findByRole('tab', { name: 'Clube', selected: true });

  await act(async () => selectedUnitIdReactiveVar('an earlier one'));
  await screen.findByRole('button', { name: /São Paulo/ }, loading);
  // there is no store either, but the tabs lead to the menu
  await userEvent.press(screen.getByTestId('backButton'));
  await screen.findByRole('tab', { name: 'Loja', selected: true });
  await screen.findByRole('button', { name: 'Escolher loja' });
  // The unit is still unknown, so entering the club asks for one again.
  await userEvent.press(await tab('Clube'));
  expect(await screen.findByRole('button', { name: /São Paulo/ })).toBeOnTheScreen();
});

test('after the first start, nothing leads back into its steps', async () => {
  // Without openAgain nothing is chosen yet, so the app begins with the tutorial, then asks for
  // state, city and unit.
  await openGateway('girassol');
  await render(<AppTree />);
  // the pager doesn't move in tests, so its last slide still counts as hidden
  for (const step of ['Finalizar tutorial', 'Goiás', 'Goiânia', 'Girassol Bueno']) {
    await userEvent.press(await screen.findByText(step, { includeHiddenElements: true }, loading));
  }

  await screen.findByRole('tab', { name: 'Clube', selected: true });
  // Hidden elements count too. A step that was merely covered by the tabs would be found here, and
  // "back" could reach it.
  expect(screen.queryByText('Finalizar tutorial', { includeHiddenElements: true })).toBeNull();
});

test('an outdated app only shows that it is outdated', async () => {
  const { control } = await openAgain('pomarim');
  control.change({ account: 'pomarim', updateCheck: { status: 'forced' } });
  await render(<AppTree />);
  await screen.findByText('Atualização necessária');
  expect(screen.queryByRole('tab')).toBeNull();

  control.change({ account: 'pomarim', updateCheck: { status: 'ok' } });
  // The new status alone changes nothing on the screen; the app asks for it again when it returns
  // to the foreground.
  await act(async () => mockReturn());
  await tab('Loja');
  expect(screen.queryByText('Atualização necessária')).toBeNull();
});

test.each([
  ['pomarim', 'Configuration'],
  ['girassol', 'Configuration'],
  ['azulao', 'Company'],
])('%s says that it is outdated also when the gateway refuses it its %s', async (account, operation) => {
  const { control } = await openAgain(account);
  // A thousand failures outlast whatever the app repeats during the test, so the start can't
  // succeed by itself.
  control.next({ operation, times: 1000, error: { message: 'Too old' } });
  // The first check for updates fails as well, which leaves only the button to try again. A later
  // check within the 10 seconds gets "forced" and replaces it.
  control.next({ operation: 'CheckUpdate', error: { message: 'Out of order' } });
  control.change({ account, updateCheck: { status: 'forced' } });
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  await render(<AppTree />);
  await screen.findByRole('button', { name: 'Tentar novamente' });

  await act(() => jest.advanceTimersByTimeAsync(10_000));
  await screen.findByRole('button', { name: 'Atualizar' });
  expect(screen.queryByRole('button', { name: 'Tentar novamente' })).toBeNull();
  jest.useRealTimers();
});

test('a start that fails can be tried again', async () => {
  const { control } = await openAgain('pomarim');
  // Without `times` a single answer fails, so the attempt after the press succeeds.
  control.next({ operation: 'Configuration', error: { message: 'Out of order' } });
  await render(<AppTree />);
  await userEvent.press(await screen.findByRole('button', { name: 'Tentar novamente' }));

  expect(await tab('Loja')).toBeOnTheScreen();
});
