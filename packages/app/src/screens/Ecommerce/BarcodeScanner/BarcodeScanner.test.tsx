/*
 * Drives the scanner without a camera: the mocked one hands its onRead to the tests, which call it
 * with codes from the gateway's own models. The results are checked by the routes left in the
 * navigation state, the messages shown and the number of product requests.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { modelNamed } from '../../../../../gateway/src/data/models';
import { selectedStoreIdReactiveVar } from '~/client/variables';
import { openGateway, renderScreens } from '~/testing/renderWithGateway';
import { BarcodeScanner } from './BarcodeScanner';

/**
 * Jest moves jest.mock above the other statements and lets its factory use outer variables only if
 * their names start with mock.
 */
let mockRead: (code: string) => void;
jest.mock('~/platform/barcodeCamera/BarcodeCamera', () => ({
  BarcodeCamera({ onRead }: { onRead: typeof mockRead }) {
    // Set anew on each render, so a test calls the handler that belongs to the current state.
    mockRead = onRead;
    return null;
  },
}));

const Elsewhere = () => null;
const { barcode: oneProduct } = modelNamed('Coco seco');
const { barcode: twoProducts } = modelNamed('Sabonete de lavanda');
const unknown = '7899999999999';

async function openScanner() {
  const gateway = await openGateway();
  // Without a chosen store, a code without a result would bring up the message about the missing
  // store instead.
  selectedStoreIdReactiveVar('101');
  const { navigation } = await renderScreens(
    { tab_menu: Elsewhere, search: Elsewhere, product_details: Elsewhere, barcode_scanner: BarcodeScanner },
    { gateway, history: [{ name: 'tab_menu' }, { name: 'search' }, { name: 'barcode_scanner' }] },
  );
  return {
    gateway,
    read: (code: string) => act(async () => mockRead(code)),
    lookups: () => gateway.control.requests({ operation: 'ProductsList' }).length,
    routes: () => navigation.current!.getState().routes.map(({ name, params }) => ({ name, params })),
  };
}

/**
 * Also finds messages that are hidden from accessibility, for instance behind a sheet.
 */
const message = (text: RegExp) => screen.findByText(text, { includeHiddenElements: true });

test("a single product's page replaces the scanner", async () => {
  const { read, routes } = await openScanner();
  await read(oneProduct);
  await waitFor(() =>
    expect(routes()).toMatchObject([
      { name: 'tab_menu' },
      { name: 'search' },
      { name: 'product_details', params: { id: '10021' } },
    ]),
  );
});

test('several products are listed, with the tabs under them', async () => {
  const { read, routes } = await openScanner();
  await read(twoProducts);
  // The scanner and the earlier search are gone: going back to tab_menu removes both before the
  // new search is pushed.
  await waitFor(() =>
    expect(routes()).toMatchObject([
      { name: 'tab_menu', params: { screen: 'tab_home' } },
      { name: 'search', params: { q: twoProducts } },
    ]),
  );
});

test('a code without a result is looked up again only after a few seconds', async () => {
  const { gateway, read, lookups } = await openScanner();
  const timers = jest.spyOn(globalThis, 'setTimeout');
  // Runs the latest callback that was set with the retry delay of 4000 ms, so the test needn't
  // wait that long.
  const afterSeconds = () =>
    act(async () =>
      timers.mock.calls
        .filter(([, delay]) => delay === 4000)
        .at(-1)![0](),
    );
  gateway.control.next({ operation: 'ProductsList', error: { message: 'Fora do ar' } });
  await read(unknown);
  await message(/^Não foi possível buscar o código/);
  // The same code is ignored within the delay, even though the first lookup failed, so the count
  // stays at 1.
  await read(unknown);
  expect(lookups()).toBe(1);

  await afterSeconds();
  await read(unknown);
  await message(/^Nenhum produto encontrado/);
  await read(unknown);
  expect(lookups()).toBe(2);
  timers.mockRestore();
});

test('a typed code is looked up whatever the camera sees, an empty one is asked for', async () => {
  const { gateway, read, lookups, routes } = await openScanner();
  const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
  await press('Digitar o código');
  await press('Buscar produto');
  await message(/^Digite o código de barras$/);

  await fireEvent.changeText(screen.getByTestId('searchManualBarcodeInput'), oneProduct);
  // The held answer keeps the typed lookup running while the camera reads another code.
  gateway.control.next({ operation: 'ProductsList', hold: true });
  await press('Buscar produto');
  await waitFor(() => expect(lookups()).toBe(1));
  // If this code were looked up, it would become the latest one and the typed code's result would
  // be dropped.
  await read(unknown);
  gateway.control.release();
  await waitFor(() => expect(routes().at(-1)!.name).toBe('product_details'));
  expect(screen.queryByText(/^Digite o código de barras$/, { includeHiddenElements: true })).toBeNull();
});
