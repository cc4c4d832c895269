import { useNavigation, useRoute } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { Gateway } from '../../../../../gateway/src/gateway';
import { selectedStoreIdReactiveVar } from '~/client/variables';
import { currentPosition } from '~/platform/position';
import { openGateway, renderScreens } from '~/testing/renderWithGateway';
import type { StoresParams } from './storesVariables';
import { StoresComponent } from './SelectStore';

jest.mock('~/platform/position', () => ({ currentPosition: jest.fn() }));
const customerIsAt = jest.mocked(currentPosition);
beforeEach(() => {
  // Set before each test, so a position resolved in one test doesn't carry over to the next.
  customerIsAt.mockResolvedValue(null);
  jest.spyOn(console, 'warn').mockImplementation();
});

const Home = () => <Text onPress={useNavigation().goBack}>{JSON.stringify(useRoute().params)}</Text>;

const openStores = (params?: StoresParams, gateway?: Gateway) =>
  renderScreens(
    { select_store: StoresComponent, tab_menu: Home },
    { gateway, history: [{ name: 'select_store', params }] },
  );

const press = async (text: string | RegExp) => fireEvent.press(await screen.findByText(text));
/**
 * Matches the printed parameters exactly, so it also proves that the home tab was asked for.
 */
const home = () => screen.findByText('{"screen":"tab_home"}');

test('the only store that serves an address is chosen by itself', async () => {
  await openStores({ type: 'postalCode', postalCode: '13101-200' });
  expect(await home()).toBeOnTheScreen();
  expect(selectedStoreIdReactiveVar()).toBe('101');
  // A search by postal code needs no position, so its absence must not be reported.
  expect(screen.queryByText('Não foi possível obter sua localização')).toBeNull();
});

test('an address that nobody serves leaves the stores for picking up', async () => {
  // The code is given without a hyphen and is expected with one in the message.
  await openStores({ type: 'postalCode', postalCode: '13084012' });
  await screen.findByText('Nenhuma loja foi encontrada para o CEP 13084-012');
  await press('Selecione uma loja para retirada');
  await press('Minas Gerais');
  // Browsing the stores does use the position, so here the notice appears, and it must be gone
  // once the home is open.
  expect(screen.getByText('Não foi possível obter sua localização')).toBeOnTheScreen();
  await press('Pomarim Mantiqueira');
  expect(await home()).toBeOnTheScreen();
  expect(screen.queryByText('Não foi possível obter sua localização')).toBeNull();
});

test('the nearest store of a city comes first', async () => {
  customerIsAt.mockResolvedValue({ lat: -22.8752, lng: -47.0543 });
  await openStores();
  await press('São Paulo');
  // Part of a name in capitals has to find "Campinas" and hide the other cities.
  await fireEvent.changeText(screen.getByPlaceholderText('Buscar por cidade'), 'CAMP');
  expect(screen.queryByText('Valinhos')).toBeNull();
  await press('Campinas');
  // Only the first button is checked, since the order by distance is the point; 102 m follows from
  // the mocked position.
  expect(screen.getAllByRole('button', { name: /Pomarim/ })[0]).toHaveAccessibleName(
    /a loja Pomarim Lago, 102 m, Rua do Lago/,
  );
});

test('without the gateway there is always a way to try again', async () => {
  const gateway = await openGateway();
  // Makes only the next GetAllStores request fail, so trying again afterwards succeeds.
  const fail = (message: string) => gateway.control.next({ operation: 'GetAllStores', error: { message } });
  fail('Fora do ar');
  await openStores({}, gateway);
  await screen.findByText('Fora do ar');
  await press('Tentar novamente');
  await press('Minas Gerais');
  expect(screen.queryByText('Fora do ar')).toBeNull();

  // this time the list of all stores fails, which the home needs
  fail('Ainda fora do ar');
  // The failure must keep the customer on the list, where pressing the same store again repeats
  // the request.
  await press('Pomarim Mantiqueira');
  await screen.findByText('Ainda fora do ar');
  await press('Pomarim Mantiqueira');
  expect(await home()).toBeOnTheScreen();
  expect(screen.queryByText('Ainda fora do ar')).toBeNull();
});

test('a customer who comes back from the home can stay, or take the same store again', async () => {
  await openStores({ type: 'postalCode', postalCode: '13101-200' });
  const opened = await home();
  // The selected store changes and changes back while the home is on top. The store screen
  // underneath must not take this as a choice and open the home again after going back.
  await act(async () => selectedStoreIdReactiveVar('102'));
  await act(async () => selectedStoreIdReactiveVar('101'));
  await fireEvent.press(opened);
  expect(screen.queryByText('{"screen":"tab_home"}')).toBeNull();

  // Taking the store that is already selected doesn't change its id, yet it must still lead to the
  // home.
  await press('Pomarim Palmeiras');
  expect(await home()).toBeOnTheScreen();
});
