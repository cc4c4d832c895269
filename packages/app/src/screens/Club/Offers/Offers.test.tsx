/*
 * Runs the offers screens against a test gateway and checks what a customer sees after failures,
 * searches, refreshes and a login. Most of the tests start with `open`, which prepares the session
 * and the unit, may plan the gateway's next answer, and renders the list together with the details
 * screen. They then act through labels and roles, and some also look at the variables of the
 * requests sent.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { client } from '~/client/client';
import { selectedUnitIdReactiveVar } from '~/client/variables';
import { GET_UNITS_QUERY } from '~/graphql/stores/getUnits';
import { routerMap } from '~/router/routerMap';
import { logInAs, openGateway, renderScreens } from '~/testing/renderWithGateway';
import { ProductOfferDetails } from '../OfferDetails/ProductOfferDetails';
import { Offers } from './Offers';

// Pressing the text "Puxar" calls `onRefresh`, so a test can refresh without a pull gesture. Jest
// hoists this call above the imports, which is why `Text` is required inside the factory.
jest.mock('~/components/kit/RefreshControl/RefreshControl', () => {
  const { Text } = jest.requireActual('react-native');
  return {
    RefreshControl: ({ onRefresh }: { onRefresh: () => void }) => <Text onPress={onRefresh}>Puxar</Text>,
  };
});
beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

type Plan = Parameters<Awaited<ReturnType<typeof openGateway>>['control']['next']>[0];

/**
 * The order counts. The login, the units and the selected unit come before rendering, so that the
 * first requests are already made for them.
 */
async function open(
  params: object,
  { member = false, plan }: { member?: boolean; plan?: Omit<Plan, 'operation'> } = {},
) {
  const gateway = await openGateway('girassol');
  if (member) await logInAs();
  await client.query({ query: GET_UNITS_QUERY });
  selectedUnitIdReactiveVar('64f0c1a2b3d4e5f600000001');
  // This has to precede rendering, because the plan is meant for the first `AppSales` request that
  // the screen sends.
  if (plan) gateway.control.next({ operation: 'AppSales', ...plan });
  const screens = { club_offers: Offers, offers_product_details: ProductOfferDetails };
  const { navigation } = await renderScreens(screens, {
    gateway,
    history: [{ name: 'club_offers', params }],
  });
  // Reads the gateway's log at each call, so a test can call it again after a further step.
  const asked = () => gateway.control.requests({ operation: 'AppSales' }).map(({ variables }) => variables);
  return { gateway, navigation, asked };
}

/**
 * Finds the total above the grid. In this gateway's data it is 25 for the list for everybody, 7
 * for the member's own, 3 for the department "Hortifrúti" and 5 for cashback.
 */
const results = (count: number) => screen.findByText(`${count}`, { exact: true });
const press = async (name: string) => userEvent.press((await screen.findAllByRole('button', { name }))[0]);
const list = (name: string, selected: boolean) => screen.findByRole('tab', { name, selected });

test('a failure isn’t shown as an empty list', async () => {
  // The plan covers a single request, so the first load fails and the second one gets its 25
  // offers.
  await open({ type: 'general' }, { plan: { error: { message: 'Fora do ar' } } });
  await press('Tentar novamente');
  expect(await results(25)).toBeOnTheScreen();
});

test('the search key repeats a failed search', async () => {
  const { gateway } = await open({ type: 'general' });
  await results(25);
  gateway.control.next({ operation: 'AppSales', error: { message: 'Fora do ar' } });
  const field = screen.getByLabelText('Buscar produtos');
  await fireEvent.changeText(field, 'café');
  await fireEvent(field, 'submitEditing');
  await screen.findByRole('button', { name: 'Tentar novamente' });
  // The term is still "café", so setting it again would change no variables and send nothing.
  // `onSearch` has to refetch by itself because the list has failed.
  await fireEvent(field, 'submitEditing');
  expect(await screen.findByText(/^Café/i)).toBeOnTheScreen();
});

test('a member finds their own offers beside those for everybody', async () => {
  await open({ type: 'personalized' }, { member: true });
  expect(await results(7)).toBeOnTheScreen();
  expect(await list('Ofertas Especiais', true)).toBeOnTheScreen();
  await userEvent.press(await list('Ofertas do Clube', false));
  expect(await results(25)).toBeOnTheScreen();
});

test('the chosen list returns after a search without results, even if the other one is faster', async () => {
  const { gateway } = await open({ type: 'personalized' }, { member: true });
  await results(7);
  const field = screen.getByLabelText('Buscar produtos');
  await fireEvent.changeText(field, 'zzz');
  await fireEvent(field, 'submitEditing');
  // Both lists are empty now, so `filledLists` has no name to move to and the choice stays on the
  // member's list.
  await screen.findByText('Nenhuma oferta encontrada');
  // One list now answers later than the other. The provider leaves the choice alone while either
  // is loading; otherwise the faster list would take over.
  gateway.control.next({ operation: 'AppSales', delay: 300 });
  await fireEvent.changeText(field, '');
  await fireEvent(field, 'submitEditing');
  expect(await list('Ofertas Especiais', true)).toBeOnTheScreen();
  expect(await results(7)).toBeOnTheScreen();
});

test('a list that has failed keeps its tab, which loads it again', async () => {
  // The exclusive list's hook runs first, so the one planned failure falls on its request, and the
  // chosen list for everybody still loads.
  await open({ type: 'general' }, { member: true, plan: { error: { message: 'Fora do ar' } } });
  expect(await results(25)).toBeOnTheScreen();
  await userEvent.press(await list('Ofertas Especiais', false));
  await press('Tentar novamente');
  expect(await results(7)).toBeOnTheScreen();
  expect(await list('Ofertas Especiais', true)).toBeOnTheScreen();
});

test('a guest who was sent to the offers for members sees those for everybody', async () => {
  // Without a login the exclusive list is disabled and counts as one without offers, so the
  // provider moves the choice to the other list. With only one list filled, the tabs stay away.
  const { asked } = await open({ type: 'personalized' });
  expect(await results(25)).toBeOnTheScreen();
  expect(screen.queryByRole('tab')).toBeNull();
  expect(asked().some(({ personalized }) => personalized)).toBe(false);
});

test('the chosen department stays selected, even after a refresh', async () => {
  const { asked } = await open({ type: 'general' });
  await userEvent.press(await screen.findByRole('radio', { name: 'Hortifrúti' }));
  expect(await results(3)).toBeOnTheScreen();
  await fireEvent.press(screen.getAllByText('Puxar')[0]);
  // Choosing the department sends the first of these two requests, and the refresh sends the
  // second with the same department.
  await waitFor(() => expect(asked().filter(({ departmentId }) => departmentId)).toHaveLength(2));
  await waitFor(() =>
    expect(screen.getByRole('radio', { name: 'Hortifrúti', checked: true })).toBeOnTheScreen(),
  );
  expect(await results(3)).toBeOnTheScreen();
});

test('the list can open with only the offers that give cashback', async () => {
  const { asked } = await open({ type: 'general', cashback: 'TRUE' });
  expect(await results(5)).toBeOnTheScreen();
  // The route's parameter preselects the cashback filter, which `wantedTypes` has turned into
  // these two types before the first request.
  expect(asked()[0].types).toEqual(['cashback_absolute', 'cashback_percentage']);
});

test('the route for the offers to activate needs no parameter', async () => {
  const gateway = await openGateway('girassol');
  await client.query({ query: GET_UNITS_QUERY });
  selectedUnitIdReactiveVar('64f0c1a2b3d4e5f600000001');
  // No history is passed, so the kind of list has to come from the registered screen itself.
  await renderScreens({ offers_activated: routerMap.offers_activated.screen! }, { gateway });
  expect(await screen.findAllByRole('button', { name: /^Ativar desconto/ })).toHaveLength(7);
});

test('a login keeps the customer’s place in the list, and shows what they have activated before', async () => {
  const { asked } = await open({ type: 'activatable' });
  expect(await screen.findAllByRole('button', { name: /^Ativar desconto/ })).toHaveLength(7);
  await act(() => logInAs());
  expect(await screen.findByRole('button', { name: /^Ativado \d.*Mel silvestre/ })).toBeOnTheScreen();
  // The login also enables the personalized list, whose request the filter leaves out. The one
  // that remains is the first load, so the visible offers were updated through the cache and not
  // loaded again.
  expect(asked().filter(({ personalized }) => !personalized)).toHaveLength(1);
});

test('an offer that is no longer available says so, and leads back', async () => {
  const { navigation } = await open({ type: 'general' });
  await results(25);
  // None of the loaded offers has this id, so the details screen can't fill its fragment from the
  // cache.
  await waitFor(() => navigation.current?.navigate('offers_product_details', { id: 'clube-99' }));
  expect(await screen.findByText('Esta oferta não está mais disponível.')).toBeOnTheScreen();
  await press('Voltar');
  expect(await results(25)).toBeOnTheScreen();
});
