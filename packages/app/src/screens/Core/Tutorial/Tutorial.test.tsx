/*
 * Walks through the end of the tutorial as different retailers and checks three things: the route
 * that opens next, the delivery type that is stored, and whether the tutorial counts as done. Each
 * possible next route is replaced by one small screen that prints its own name and params, so a
 * single string shows where the customer ended up and with what.
 */
import { useRoute } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { Gateway } from '../../../../../gateway/src/gateway';
import { cacheHelper } from '~/client/cacheHelper';
import { DELIVERY_TYPE_QUERY, TUTORIAL_DONE_QUERY } from '~/client/localState';
import { selectedStoreIdReactiveVar } from '~/client/variables';
import { openGateway, renderScreens } from '~/testing/renderWithGateway';
import { TutorialComponent } from './Tutorial';

beforeEach(() => jest.spyOn(console, 'warn').mockImplementation());

/**
 * Prints the route's name and then the values of its params: `delivery_type` with `firstTime` set
 * to 'true' reads "delivery_type true".
 */
function Next() {
  const { name, params } = useRoute();
  return <Text testID="next">{[name, ...Object.values(params ?? {})].join(' ')}</Text>;
}

const next = [
  'delivery_type',
  'address',
  'address_form',
  'select_store',
  'select_unit',
  'select_store_new',
  'tab_menu',
  'config',
];

/**
 * The settings lie beneath the tutorial in the history, so going back has a place to land. By
 * default the tutorial opens on its last slide, where the buttons are.
 */
const openTutorial = (gateway: Gateway, params: object = { lastStep: true }) =>
  renderScreens(
    { how_app_works: TutorialComponent, ...Object.fromEntries(next.map((name) => [name, Next])) },
    { gateway, history: [{ name: 'config' }, { name: 'how_app_works', params }] },
  );

/**
 * Waits for a button that isn't busy, because the buttons stay busy until the shop's data are
 * there.
 */
const press = async (name: string) =>
  fireEvent.press(await screen.findByRole('button', { name, busy: false }, { timeout: 4000 }));
const opened = async () => (await screen.findByTestId('next')).props.children;

// The delivery type stays null in the first row, because the next screen asks for it. The other
// two rows leave nothing to ask, so it is stored at once.
test.each([
  ['both ways to get the goods', {}, 'delivery_type true', null],
  ['stores to pick them up alone', { hasStoresWithDelivery: false }, 'select_store true', 'PICK_UP'],
  ['no question to ask', { skipInitialStep: true }, 'tab_menu tab_home', 'DELIVERY'],
])('buying online at a retailer with %s', async (_, company, route, deliveryType) => {
  const gateway = await openGateway();
  gateway.account('pomarim').changes.company = company;
  await openTutorial(gateway);
  await press('Comprar online');
  expect(await opened()).toBe(route);
  expect(cacheHelper.readQuery(DELIVERY_TYPE_QUERY)?.deliveryType).toBe(deliveryType);
  // A store is selected in advance only when the customer goes straight to the home tab.
  expect(selectedStoreIdReactiveVar()).toBe(route.startsWith('tab') ? '101' : null);
});

// The first retailer has two buttons and the test takes the one for the physical store. The others
// have one button, which leads to the choice of a club store or to the online shop.
test.each([
  ['pomarim', 'Ver ofertas da loja física', 'select_unit true'],
  ['girassol', 'Finalizar tutorial', 'select_store_new false false'],
  ['azulao', 'Finalizar tutorial', 'delivery_type true'],
])('the tutorial of %s ends with "%s"', async (account, button, route) => {
  await openTutorial(await openGateway(account));
  await press(button);
  expect(await opened()).toBe(route);
  expect(cacheHelper.readQuery(TUTORIAL_DONE_QUERY)?.tutorialDone).toBe(true);
});

// Two failures are queued, so the first press still finds no company and shows the error. The
// second press gets the data and moves on.
test('buying online waits for the shop’s data, and shows an error if they fail to load', async () => {
  const gateway = await openGateway();
  gateway.control.next({ operation: 'Company', times: 2, delay: 1500, error: { message: 'Fora do ar' } });
  await openTutorial(gateway);
  await screen.findByRole('button', { name: 'Comprar online', busy: true }, { timeout: 3000 });
  await press('Comprar online');
  await screen.findByText(/erro inesperado/, {}, { timeout: 4000 });
  await press('Comprar online');
  expect(await opened()).toBe('delivery_type true');
});

// The failed request leaves one blank slide, which is also the last, so the buttons show although
// `lastStep` isn't given.
test('without slides, only the buttons show', async () => {
  const gateway = await openGateway();
  gateway.control.next({ operation: 'Tutorial', error: { message: 'Fora do ar' } });
  await openTutorial(gateway, {});
  await press('Comprar online');
  expect(await opened()).toBe('delivery_type true');
});

// Params from a link are strings, and 'false' must count as off although it is a truthy value.
test.each([
  ['the settings', { firstTime: false, lastStep: true }],
  ['a link', { firstTime: 'false', lastStep: 'true' }],
])('%s can show the slides again, and nothing is chosen', async (_, params) => {
  await openTutorial(await openGateway(), params);
  await press('Voltar');
  expect(await opened()).toBe('config');
  // The back button leaves before anything is written, so a repeat visit can't mark the tutorial
  // as done.
  expect(cacheHelper.readQuery(TUTORIAL_DONE_QUERY)?.tutorialDone).toBe(false);
});
