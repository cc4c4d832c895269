/*
 * Runs the stores map and the store details together against a test gateway, with the native map
 * replaced by plain views. The tests move the map by firing its region event, read the markers as
 * buttons, and press one to reach the details. From there they follow which flag the app is
 * configured for, which flag and unit are selected, and which buttons a store offers. Markers
 * appear after the first `look`, because the map has no area before that.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import type { Gateway } from '../../../../../gateway/src/gateway';
import { client } from '~/client/client';
import {
  selectedFlagIdReactiveVar,
  selectedStoreIdReactiveVar,
  selectedUnitIdReactiveVar,
  storeByFlagReactiveVar,
} from '~/client/variables';
import { openGateway, renderScreens } from '~/testing/renderWithGateway';
import { Details } from './Details/Details';
import { Stores } from './Map/Stores';

// Jest lifts this call above the imports, so the factory has to require what it uses itself.
jest.mock('react-native-maps', () => {
  const { createElement } = require('react');
  const { View } = require('react-native');
  // A marker becomes a button with its label, and its press handler sits on `onClick`, where
  // `press` finds it.
  const Marker = ({ accessibilityLabel, onPress }: Record<string, unknown>) =>
    createElement(View, { accessible: true, role: 'button', accessibilityLabel, onClick: onPress });
  // All props are passed on, so `look` can fire the map's region event on this view.
  const Map = (props: object) => createElement(View, { testID: 'map', ...props });
  return { __esModule: true, default: Map, Circle: View, Marker };
});

const Empty = () => null;

beforeEach(() => jest.spyOn(console, 'warn').mockImplementation()); // nobody shares their position

/**
 * `prepare` runs before the screens render, so it can queue an answer for their first request or
 * set a selection that they start with.
 */
async function openStores(account: string, prepare: (gateway: Gateway) => void = () => {}) {
  const gateway = await openGateway(account);
  prepare(gateway);
  const screens = { stores: Stores, store_details: Details, tab_menu: Empty };
  const { navigation } = await renderScreens(screens, { account, gateway });
  return { control: gateway.control, navigation };
}

/** Moves the map to a place, with `delta` degrees in view. */
const look = async (latitude: number, longitude: number, delta: number) =>
  fireEvent(await screen.findByTestId('map'), 'regionChangeComplete', {
    latitude,
    longitude,
    latitudeDelta: delta,
    longitudeDelta: delta,
  });
/**
 * Lists the labels of all buttons on screen, so it suits the moments when the markers are the only
 * ones.
 */
const marks = () => screen.queryAllByRole('button').map((mark) => mark.props.accessibilityLabel);
const press = (name: string) =>
  act(async () => screen.getByRole('button', { name }).props.onClick({ stopPropagation() {} }));

// The first request for the stores fails, so the test also passes through the retry. At 40 degrees
// all the placed stores fall into one marker; at 0.1 degrees they separate.
test('stores that are close together share a marker until the customer zooms in', async () => {
  await openStores('pomarim', ({ control }) =>
    control.next({ operation: 'StoresList', error: { message: 'Fora do ar' } }),
  );
  await userEvent.press(await screen.findByRole('button', { name: 'Tentar novamente' }));
  await look(-22.9, -47.05, 40);
  expect(marks()).toEqual(['9 lojas']); // one store has no coordinates yet
  await look(-22.9, -47.05, 0.1);
  expect(marks()).toEqual(expect.arrayContaining(['Pomarim Estação', 'Empório Pomarim']));
});

test('a store of another flag changes the app’s colours, and the customer’s flag only when they go there', async () => {
  // The customer's own flag is set before the first render, so that the change to another flag can
  // be seen.
  const { control, navigation } = await openStores('tresbandeiras', () =>
    selectedFlagIdReactiveVar('bairro'),
  );
  // The flag in the latest request for the configuration, which tells whose colours the app has
  // asked for.
  const worn = () => control.requests({ operation: 'Configuration' }).at(-1)?.variables.retailerFlagId;
  await look(-12.98, -38.457, 0.02);
  await press('Hiper Bandeira Iguatemi');
  await screen.findByText('Avenida Tancredo Neves, 2227, Caminho das Árvores - Salvador');
  await waitFor(() => expect(worn()).toBe('hiper'));
  // Looking at the details asks for the other flag's configuration but leaves the customer's
  // selection alone.
  expect(selectedFlagIdReactiveVar()).toBe('bairro');

  await act(async () => navigation.current?.goBack());
  // Leaving the details brings back the configuration of the selected flag.
  await waitFor(() => expect(worn()).toBe('bairro'));
  await press('Hiper Bandeira Iguatemi');
  await userEvent.press(await screen.findByRole('button', { name: 'Ver ofertas' }));
  expect(navigation.current?.getCurrentRoute()).toMatchObject({
    name: 'tab_menu',
    params: { screen: 'tab_club_home' },
  });
  const unit = '64f0c1a2b3d4e5f600000001';
  // Going to the offers is what makes the choice: flag and unit change together, and the unit is
  // also kept under its flag.
  expect([selectedFlagIdReactiveVar(), selectedUnitIdReactiveVar()]).toEqual(['hiper', unit]);
  expect(storeByFlagReactiveVar()).toEqual({ hiper: unit });
});

test('a store shows its own contacts, and buttons only for what it has', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const { navigation } = await openStores('pomarim');
  await look(-22.8961, -47.0502, 0.02);
  await press('Empório Pomarim');
  await screen.findByRole('button', { name: 'Ver ofertas' });
  expect(screen.queryByRole('button', { name: 'Comprar online' })).toBeNull();
  await userEvent.press(screen.getByRole('button', { name: 'Telefone' }));
  // The number is dialled with the country code, followed by 10 or 11 digits and no punctuation.
  expect(open).toHaveBeenCalledWith(expect.stringMatching(/^tel:\+55\d{10,11}$/));

  await act(async () => navigation.current?.navigate('store_details', { id: 'app-102' }));
  await screen.findByRole('button', { name: 'Ver ofertas' });
  const id = client.cache.identify({ __typename: 'AppStore', id: 'app-102' });
  // Changes the store in the client's cache, so the open screen updates without another request.
  const setType = (storeType: string | null) =>
    act(async () => client.cache.modify({ id, fields: { storeType: () => storeType } }));
  const buttons = () => screen.queryAllByRole('button', { name: /Ver ofertas|Comprar online/ });
  // A store without a type offers neither button, while an online shop offers one.
  await setType(null);
  await waitFor(() => expect(buttons()).toHaveLength(0));
  await setType('ECOMMERCE');
  await waitFor(() => expect(buttons()).toHaveLength(1));
  await userEvent.press(screen.getByRole('button', { name: 'Comprar online' }));
  expect(selectedStoreIdReactiveVar()).toBeNull(); // the shop first asks for delivery or pick-up
});
