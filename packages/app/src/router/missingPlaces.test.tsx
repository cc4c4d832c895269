/*
 * Renders club and store screens for a customer who lacks the unit or store they need, and follows
 * the way out through the "Escolher loja" button. Each test opens a gateway and sets what is
 * already chosen before it renders, because the screens start from that state. The first two
 * tables repeat one path for several screens; the last two tests cover a retailer that skips the
 * choice and a unit whose data fails to load.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Text } from 'react-native';
import { client } from '~/client/client';
import { selectedStoreIdReactiveVar, selectedUnitIdReactiveVar } from '~/client/variables';
import { SHOPPING_LISTS_QUERY } from '~/graphql/lists/shoppingLists';
import { Cashback } from '~/screens/Club/Cashback/Cashback';
import { Flyers } from '~/screens/Club/Flyers/Flyers';
import { Offers } from '~/screens/Club/Offers/Offers';
import { Raffle } from '~/screens/Club/Raffle/Raffle';
import { CartScreenRoot } from '~/screens/Ecommerce/Cart/Cart';
import { DepartmentsScreen } from '~/screens/Ecommerce/Departments/Departments';
import { Search } from '~/screens/Ecommerce/Search/Search';
import { ShoppingListDetails } from '~/screens/Ecommerce/ShoppingListDetails/ShoppingListDetails';
import { logInAs, openGateway, renderScreens } from '~/testing/renderWithGateway';

// `void` discards the spy, so the hook returns nothing to Jest.
beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

/**
 * The button is awaited, since it may appear only some time after the first render.
 */
const choose = async () => userEvent.press(await screen.findByRole('button', { name: 'Escolher loja' }));

// The last column is a function because the query must run after the screen is rendered, and the
// carousel is found by its label instead of by a text.
test.each<[what: string, Screen: ComponentType, seeIt: () => Promise<unknown>]>([
  ['offers', Offers, () => screen.findByText('Morango Bandeja')],
  ['raffles', Raffle, () => screen.findByText('SORTEIO DE VERÃO')],
  ['flyers', Flyers, () => screen.findByText('ENCARTE DA SEMANA')],
  ['offers with cashback', Cashback, () => screen.findByLabelText('Carrossel')],
])('a customer of the shop chooses a unit of the club to see its %s', async (_, Screen, seeIt) => {
  const gateway = await openGateway();
  // Only a store is set, no unit, so the club screen still has something to ask for.
  selectedStoreIdReactiveVar('101');
  await renderScreens({ Screen }, { gateway });
  await choose();
  await userEvent.press(await screen.findByRole('button', { name: /Pomarim Estação/ }));
  expect(await seeIt()).toBeOnTheScreen();
});

/**
 * Its only text shows that the navigation has arrived at `delivery_type`. Nothing can be chosen
 * here.
 */
const DeliveryType = () => <Text>Como você quer receber?</Text>;

test.each<[what: string, Screen: ComponentType, shown: RegExp]>([
  ['departments', DepartmentsScreen, /Hortifrúti/],
  ['search', Search, /Morango/],
  ['list', ShoppingListDetails, /Picanha/],
  ['cart', CartScreenRoot, /Valor dos itens/],
])('a member of the club is led to the choice of a store for their %s', async (_, Screen, shown) => {
  const gateway = await openGateway();
  await logInAs();
  const { data } = await client.query({ query: SHOPPING_LISTS_QUERY });
  const barbecue = data?.shoppingLists?.find(({ name }) => name === 'Churrasco');
  // One set of params serves all four rows: `id` names the shopping list and `q` is the text to
  // search for.
  const history = [{ name: 'Screen', params: { id: barbecue?.id, q: 'morango' } }];
  const { navigation } = await renderScreens({ Screen, delivery_type: DeliveryType }, { gateway, history });
  await choose();
  expect(await screen.findByText('Como você quer receber?')).toBeOnTheScreen();

  // Going back and choosing the store share one `act`, so both updates are applied before the next
  // expectation. The store is set by hand because `DeliveryType` can't set it.
  await act(async () => {
    navigation.current?.goBack();
    selectedStoreIdReactiveVar('101');
  });
  // `findAllByText` accepts several matches, where `findByText` would fail on more than one.
  expect((await screen.findAllByText(shown)).length).toBeGreaterThan(0);
  expect(screen.queryByRole('button', { name: 'Escolher loja' })).toBeNull();
});

test('if the retailer doesn’t let customers choose, the store is chosen at once', async () => {
  const gateway = await openGateway();
  // This has to be set before the render. No store is set in this test, so the departments can
  // only appear if pressing the button chooses one.
  gateway.account('pomarim').changes.company = { skipInitialStep: true };
  await renderScreens({ Screen: DepartmentsScreen }, { gateway });
  await choose();
  expect(await screen.findByText(/Hortifrúti/)).toBeOnTheScreen();
});

test('a chosen unit that couldn’t be loaded can be loaded again', async () => {
  const gateway = await openGateway();
  // The high count keeps `GetUnits` failing however often it is repeated, until `reset` below.
  gateway.control.next({ operation: 'GetUnits', times: 100, error: { message: 'Fora do ar' } });
  selectedUnitIdReactiveVar('64f0c1a2b3d4e5f600000002');
  await renderScreens({ Screen: Raffle }, { gateway });
  const tryAgain = await screen.findByRole('button', { name: 'Tentar novamente' });
  // A unit is already chosen, so the screen must offer another try and not a new choice.
  expect(screen.queryByText('Escolher loja')).toBeNull();
  // The errors must stop before the button is pressed, or the second try would fail as well.
  gateway.control.reset();
  await userEvent.press(tryAgain);
  expect(await screen.findByText('SORTEIO DE VERÃO')).toBeOnTheScreen();
});
