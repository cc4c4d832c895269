/*
 * Runs the flag selector in a navigation container against a test gateway, with a simple home
 * screen below it. Two texts make the result visible: `ClubHome` prints the selected unit, and
 * `Look` prints the flag of the active configuration. The tests can so tell a previewed flag from
 * a stored one while they leave, go back, retry and search by position.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  StackActions,
  useNavigation,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import {
  selectedFlagIdReactiveVar,
  selectedUnitIdReactiveVar,
  storeByFlagReactiveVar,
} from '~/client/variables';
import { useApp } from '~/contexts/app/AppProvider';
import { useSelectedUnit } from '~/contexts/selection/selection';
import { currentPosition } from '~/platform/position';
import { openGateway, renderWithGateway } from '~/testing/renderWithGateway';
import { FlagSelector } from './FlagSelector';

// The position is mocked so that each test decides it. `null` stands for an unknown position and
// is set again before each test, so the coordinates of one test don't reach the next.
jest.mock('~/platform/position', () => ({ currentPosition: jest.fn() }));
const customerIsAt = jest.mocked(currentPosition);
beforeEach(() => {
  customerIsAt.mockResolvedValue(null);
  jest.spyOn(console, 'warn').mockImplementation();
});

const Stack = createNativeStackNavigator();
const app = createNavigationContainerRef();
/**
 * The target names the root stack. Without it the action would go to the focused nested stack
 * first, and might close one step instead of the whole selector.
 */
const swipeAway = () => app.dispatch({ ...StackActions.pop(), target: app.getRootState()?.key });

function ClubHome() {
  const { navigate } = useNavigation();
  const [unit] = useSelectedUnit();
  return <Text onPress={() => navigate('select_store_new' as never)}>{`Clube ${unit?.name ?? ''}`}</Text>;
}

/**
 * Rendered outside the navigation container, so it stays on screen whichever route is open.
 */
const Look = () => <Text>{`Cores de ${useApp().configuration?.retailerFlagId ?? 'ninguém'}`}</Text>;

/** A customer of the flag "hiper" opens the choice from the club's home. */
async function openChoice(params?: object, flagsAfter = 0) {
  const gateway = await openGateway('tresbandeiras');
  gateway.control.next({ operation: 'RetailerFlags', delay: flagsAfter });
  selectedFlagIdReactiveVar('hiper');
  const routes = [{ name: 'tab_menu' }, { name: 'select_store_new', params }];
  await renderWithGateway(
    <>
      <Look />
      <NavigationContainer ref={app} initialState={{ index: 1, routes }}>
        <Stack.Navigator>
          <Stack.Screen name="tab_menu" component={ClubHome} />
          <Stack.Screen name="select_store_new" component={FlagSelector} />
        </Stack.Navigator>
      </NavigationContainer>
    </>,
    { gateway },
  );
  await screen.findByText('Cores de hiper');
  return gateway;
}

const press = async (text: string) => fireEvent.press(await screen.findByText(text));

test('a flag colours the app, and its unit is remembered', async () => {
  await openChoice();
  await press('Bandeira do Bairro');
  await screen.findByText('Cores de bairro');
  // A tap only previews: the colours have changed, but the stored flag stays the same until
  // continue.
  expect(selectedFlagIdReactiveVar()).toBe('hiper');

  await press('Continuar');
  await press('Bahia');
  await press('Salvador');
  await press('Bandeira do Bairro Pituba');
  await screen.findByText('Clube Bandeira do Bairro Pituba');
  expect(storeByFlagReactiveVar()).toEqual({ bairro: selectedUnitIdReactiveVar() });

  // The second visit needs no state or city: continue finds the unit remembered for 'bairro' and
  // opens the club at once. The look at another flag in between shows that the colours follow the
  // last tap.
  await press('Clube Bandeira do Bairro Pituba');
  await press('Bandeira Atacado');
  await press('Bandeira do Bairro');
  await press('Continuar');
  await screen.findByText('Clube Bandeira do Bairro Pituba');
  await screen.findByText('Cores de bairro');
});

// The first entry completes the test's title, the second goes further before leaving. In the
// second case continue has already stored 'bairro', so the last check shows that leaving also
// restores the stored flag.
test.each([
  ['after a look at another flag', () => {}],
  [
    'in the middle of another flag’s units',
    async () => {
      await press('Continuar');
      await screen.findByText('Pernambuco');
    },
  ],
])('a customer who leaves %s keeps their own flag', async (_, goOn) => {
  await openChoice();
  await press('Bandeira do Bairro');
  await goOn();
  await screen.findByText('Cores de bairro');
  await act(async () => swipeAway());
  await screen.findByText(/^Clube/);
  await screen.findByText('Cores de hiper');
  expect(selectedFlagIdReactiveVar()).toBe('hiper');
});

test('a customer can go back and continue with another flag again', async () => {
  await openChoice();
  await press('Bandeira do Bairro');
  await screen.findByText('Cores de bairro');
  // The presses must run one after another, because each needs the screen that the one before has
  // opened. The last one shows that continue still works after a return.
  for (const way of ['Continuar', 'Voltar', 'Continuar']) await press(way);
  expect(await screen.findByText('Pernambuco')).toBeOnTheScreen();
});

test('a customer can leave while the flags load', async () => {
  // The delay keeps the selector in its loading state, so the close button pressed here belongs to
  // the header above the spinner.
  await openChoice({}, 3000);
  await fireEvent.press(screen.getByRole('button', { name: 'Fechar' }));
  expect(await screen.findByText(/^Clube/)).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Fechar' })).toBeNull();
});

test('a flag whose units failed to load can be chosen again', async () => {
  const gateway = await openChoice();
  // Set after `openChoice`, so the error meets the request that continue sends and not the one
  // made on opening.
  gateway.control.next({ operation: 'GetUnits', error: { message: 'Fora do ar' } });
  await press('Continuar');
  await screen.findByText(/erro inesperado|Fora do ar/);
  await press('Continuar');
  expect(await screen.findByText('Pernambuco')).toBeOnTheScreen();
});

test('the nearest units come first for a customer whose position is known', async () => {
  customerIsAt.mockResolvedValue({ lat: -8.12, lng: -34.9 });
  await openChoice();
  await press('Continuar');
  await screen.findByText('Encontrar lojas por estado');
  // The first match must be the unit near the mocked coordinates, and its name must carry a
  // distance in metres.
  expect(screen.getAllByRole('button', { name: /Hiper/ })[0]).toHaveAccessibleName(/Boa Viagem, \d+ m/);
  await press('Encontrar lojas por estado');
  await press('Bahia');
  await press('Salvador');
  // This unit led the list by distance, so its absence shows that the chosen city now limits the
  // stores. The wait allows for the change of screen.
  await waitFor(() => expect(screen.queryByText('Hiper Bandeira Boa Viagem')).toBeNull());
});
