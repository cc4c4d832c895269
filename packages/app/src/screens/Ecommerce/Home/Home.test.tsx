/*
 * Opens the whole home against a test gateway whose answers can be planned, held back or made to
 * fail. Network state, pull to refresh and one of the blocks are mocked, so that a test can drive
 * them by hand. The tests then count prices and banners to see which blocks loaded, stayed or
 * vanished.
 */
import { useRoute } from '@react-navigation/native';
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { selectedStoreIdReactiveVar } from '~/client/variables';
import type { NetworkState } from '~/platform/network';
import { openGateway, renderScreens } from '~/testing/renderWithGateway';
import { HomeScreen } from './Home';

/**
 * Jest moves its mocks above the imports and lets their factories use outer variables only if the
 * names begin with "mock".
 */
let mockTellNetwork: (state: NetworkState) => void;
jest.mock('~/platform/network', () => ({
  network: {
    fetch: async () => ({ isConnected: true, isInternetReachable: true }),
    // Keeps the latest listener, through which connect() later reports a change of the network.
    subscribe: (listener: typeof mockTellNetwork) => {
      mockTellNetwork = listener;
      return () => {};
    },
  },
}));
// A line of text stands in for the pull gesture, and pressing it refreshes. Text is required
// inside because the factory can't use the import above.
jest.mock('~/components/kit/RefreshControl/RefreshControl', () => {
  const { Text } = jest.requireActual('react-native');
  return {
    RefreshControl: ({ onRefresh }: { onRefresh: () => void }) => <Text onPress={onRefresh}>Puxar</Text>,
  };
});
/**
 * Read at each render, not when the mock is made, so a test can switch it on. Nothing sets it
 * back, which is why the test that does so comes last.
 */
let mockBreaks = false;
jest.mock('./components/Banners', () => ({
  Banners() {
    if (mockBreaks) throw new Error('a record of another kind');
    return null;
  },
}));
// Spying again returns the same spy with its earlier calls, so they are cleared for the tests that
// count warnings.
beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation().mockClear());

type Plan = Parameters<Awaited<ReturnType<typeof openGateway>>['control']['next']>[0];

const Search = () => <Text>{JSON.stringify(useRoute().params)}</Text>;

/** Opens the home of the store in Valinhos. The `plans` tell the gateway how to answer. */
async function openHome(...plans: Plan[]) {
  // The plans must be in place before rendering, because the blocks send their requests as soon as
  // they mount.
  const gateway = await openGateway();
  selectedStoreIdReactiveVar('105');
  plans.forEach((plan) => gateway.control.next(plan));
  await renderScreens({ home: HomeScreen, search: Search }, { gateway });
  await measureCarousels();
  return gateway;
}

/** Carousels draw nothing until they are measured, which doesn't happen by itself in a test. */
async function measureCarousels() {
  // Only elements with a layout handler can take the event, so others with the same label are left
  // out.
  const carousels = screen.queryAllByLabelText('Carrossel').filter(({ props }) => props.onLayout);
  for (const carousel of carousels)
    await fireEvent(carousel, 'layout', { nativeEvent: { layout: { width: 390 } } });
}

/**
 * Product carousels that arrive after openHome haven't been measured yet, so they are measured
 * here before their prices are counted.
 */
async function findPrices() {
  await screen.findByText('Ofertas da semana', {}, { timeout: 10_000 });
  await measureCarousels();
  return prices();
}

const prices = () => screen.queryAllByText(/^R\$/).length;
const banners = () => screen.queryAllByLabelText('Quarta da feira: Tudo fresco, do pomar').length;
const pullDown = () => userEvent.press(screen.getByText('Puxar'));
const failing = (operation: string): Plan => ({ operation, error: { message: 'Fora do ar' } });
const connect = (isConnected: boolean) =>
  act(async () => mockTellNetwork({ isConnected, isInternetReachable: isConnected }));

test('slow and failing blocks leave the others alone, and pulling the page down loads them again', async () => {
  const slow = { operation: 'EcommerceProductCarousels' };
  const { control } = await openHome(failing('EcommerceBanners'), { ...slow, hold: true });
  await screen.findByText('Hortifrúti');
  // The request has to be under way first. Otherwise the missing products would only show that
  // nothing had been asked yet, not that a slow block leaves the departments alone.
  await waitFor(() => expect(control.requests(slow)).not.toHaveLength(0));
  expect(screen.queryByText('Ofertas da semana')).toBeNull();
  control.release();
  expect(await findPrices()).toBeGreaterThan(0);
  expect(banners()).toBe(0);

  // The failure was planned for the first load only, so this one brings the banners.
  await pullDown();
  await waitFor(() => expect(banners()).toBeGreaterThan(0));
});

test("a store's products stay when a request fails, but not when another store is chosen", async () => {
  const gateway = await openHome();
  const shown = await findPrices();
  gateway.control.next(failing('EcommerceProductCarousels'));
  await pullDown();
  // The warning shows that the failure has arrived. Without this wait the prices would be counted
  // before anything could have removed them.
  await waitFor(() => expect(console.warn).toHaveBeenCalled());
  expect(prices()).toBe(shown);

  gateway.control.next(failing('EcommerceProductCarousels'));
  await act(async () => void selectedStoreIdReactiveVar('101'));
  await screen.findByText('Retirar em Pomarim Palmeiras - Campinas');
  // The old store's prices must be gone before the new request has failed, and the check is made
  // again after the second warning, when they could have come back.
  expect(prices()).toBe(0);
  await waitFor(() => expect(console.warn).toHaveBeenCalledTimes(2));
  expect(prices()).toBe(0);

  await userEvent.press(screen.getByRole('button', { name: 'Tentar novamente' }));
  expect(await findPrices()).toBeGreaterThan(0);
});

test('without internet a notice stands in place of the home, which comes back by itself', async () => {
  await openHome();
  await screen.findByText('Ofertas da semana');
  await connect(false);
  expect(screen.getByText('Você está sem uma conexão de internet')).toBeOnTheScreen();
  expect(screen.queryByText('Ofertas da semana')).toBeNull();
  await connect(true);
  expect(await screen.findByText('Ofertas da semana')).toBeOnTheScreen();
});

test('a banner opens its department with its filters', async () => {
  await openHome();
  // The same banner may be drawn more than once, so the first match is pressed.
  const [banner] = await screen.findAllByLabelText('Churrasco: O fim de semana começa aqui');
  await userEvent.press(banner);
  expect(
    screen.getByText('{"departmentId":"3","brandIds":"estancia","sortBy":"LOWER_PRICE"}'),
  ).toBeOnTheScreen();
});

test('a block that breaks while it is drawn is left out', async () => {
  jest.spyOn(console, 'error').mockImplementation(); // React's own report
  mockBreaks = true;
  await openHome();
  expect(await screen.findByText('Ofertas da semana')).toBeOnTheScreen();
});
