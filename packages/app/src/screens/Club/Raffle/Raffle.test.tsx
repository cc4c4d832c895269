/*
 * Runs the raffle list and its detail screen in a stack navigator against a gateway that is opened
 * anew before each test. `open` must run after the `beforeEach`, since it reads the shared
 * `gateway`, and it picks a unit before it renders. The tests then press what a customer would
 * press and check which page is on top, who may open a prize and how a failed load is retried.
 * `FoldDescription` is rendered alone, without navigator or gateway.
 */
import { NavigationContainer, useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { BackHandler, Text } from 'react-native';
import type { Gateway } from '../../../../../gateway/src/gateway';
import { client } from '~/client/client';
import { selectedUnitIdReactiveVar } from '~/client/variables';
import { GET_UNITS_QUERY } from '~/graphql/stores/getUnits';
import { logInAs, openGateway, renderWithGateway } from '~/testing/renderWithGateway';
import { FoldDescription } from './components/FoldDescription';
import { Raffle } from './Raffle';
import { RaffleDetail } from './RaffleDetail';

const Stack = createNativeStackNavigator();
/**
 * A press on this text goes back, which is how a test returns from the login to the raffle beneath
 * it.
 */
const Login = () => <Text onPress={useNavigation().goBack}>Entre na sua conta</Text>;

let gateway: Gateway;
async function open() {
  const { data } = await client.query({ query: GET_UNITS_QUERY });
  // The unit must be chosen before the render, because the list skips its query while it has no
  // unit id.
  selectedUnitIdReactiveVar(data!.units![0]._id);
  await renderWithGateway(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="raffle" component={Raffle} />
        <Stack.Screen name="raffle_detail" component={RaffleDetail} />
        <Stack.Screen name="auth" component={Login} />
      </Stack.Navigator>
    </NavigationContainer>,
    { gateway },
  );
}
beforeEach(async () => {
  gateway = await openGateway('girassol');
});

const press = async (name: string | RegExp, role: 'button' | 'link' = 'button') =>
  userEvent.press(await screen.findByRole(role, { name }));
/**
 * Screens lower in the stack can stay mounted, so several back buttons may be found. The last one
 * belongs to the screen on top.
 */
const headerBack = () => userEvent.press(screen.getAllByTestId('backButton').at(-1)!);

test('a raffle’s pages close in the reverse order, by the header’s button and by the phone’s back key', async () => {
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  // Calls the handler that was registered last, so it stands for the key only while the page on
  // top was the last to register. `act` lets the state updates settle before the next check.
  const pressBackKey = () => act(async () => void listen.mock.calls.at(-1)![1]());
  await logInAs();
  await open();
  await press(/^Sorteio de verão/, 'link');
  await press('MEUS CUPONS');
  expect(await screen.findByText('104729')).toBeOnTheScreen();
  await headerBack();
  await press('PRODUTOS VIGENTES');
  await press(/regras/);
  expect(screen.getByText('Como participar?')).toBeOnTheScreen();
  // The rules were opened from the products, so the key must lead back there and not to the
  // raffle's first page.
  await pressBackKey();
  expect(screen.getByText('PRODUTOS VIGENTES')).toBeOnTheScreen();
  await headerBack();
  expect(await screen.findByText('PREMIAÇÃO')).toBeOnTheScreen();
  await pressBackKey();
  expect(await screen.findByRole('link', { name: /^Churrasco em dobro/ })).toBeOnTheScreen();
});

test('a long description unfolds by a press on it', async () => {
  await render(<FoldDescription description="Concorra a uma bicicleta" />);
  const text = screen.getByText('Concorra a uma bicicleta');
  // No layout is computed in a test, so the height has to be sent by hand. Without it the text
  // would not count as long and the press would do nothing.
  await fireEvent(text, 'layout', { nativeEvent: { layout: { height: 160 } } }); // four large lines
  expect(text.props.numberOfLines).toBe(4);
  await userEvent.press(text);
  expect(text.props.numberOfLines).toBeUndefined();
  expect(screen.getByRole('button', { name: 'Ver menos' })).toBeOnTheScreen();
});

test('only a prize with a winner can be opened, and only after a login', async () => {
  await open();
  await press(/^Sorteio de verão/, 'link');
  await screen.findByText('PREMIAÇÃO');
  // The wait for the heading above comes first, since before the page has loaded a missing button
  // would prove nothing.
  expect(screen.queryByRole('button', { name: /Fone de ouvido/ })).toBeNull();
  await press(/Bicicleta urbana/);
  await act(() => logInAs());
  await userEvent.press(await screen.findByText('Entre na sua conta'));
  // The first press ended at the login without a result, so the prize is pressed once more.
  await press(/Bicicleta urbana/);
  expect(await screen.findByText(/^Parabéns!/)).toBeOnTheScreen();
});

test('raffles that failed to load can be loaded again', async () => {
  // Set before `open`, so that the list's first query meets the error and the retry gets an
  // answer.
  gateway.control.next({ operation: 'GetRecentAndOngoingRaffles', error: { message: 'Fora do ar' } });
  await open();
  await press('Tentar novamente');
  expect(await screen.findByRole('link', { name: /^Churrasco em dobro/ })).toBeOnTheScreen();
});
