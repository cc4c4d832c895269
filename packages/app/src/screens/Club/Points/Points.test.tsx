/*
 * Plays through the points screens against a gateway that the test itself can steer, from the
 * tutorial to buying, cancelling and using up a voucher. `open` renders the four routes once the
 * tutorial flag and the chosen store are in the client's state; tests about a customer call
 * `logInAs` before it, while guest tests start without. Lost, refused or delayed answers are
 * arranged before the press that sends the request. The balances follow from one another: 3,156
 * points at the start and 2,356 after a voucher for 800.
 */
import { NavigationContainer, useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { activateVoucher } from '../../../../../gateway/src/club/points';
import { vouchers } from '../../../../../gateway/src/data/vouchers';
import type { Gateway } from '../../../../../gateway/src/gateway';
import { client } from '~/client/client';
import { TUTORIAL_POINTS_DONE_QUERY } from '~/client/localState';
import { selectedUnitIdReactiveVar } from '~/client/variables';
import { GET_UNITS_QUERY } from '~/graphql/stores/getUnits';
import { changeAnswers } from '~/testing/leaveOut';
import { logInAs, openGateway, renderWithGateway } from '~/testing/renderWithGateway';
import { turnTo } from '~/testing/turnTo';
import { Points } from './Points';
import { PointsTutorial } from './PointsTutorial';
import { VoucherActivation } from './VoucherActivation';

const maria = 'maria@exemplo.com.br';
const Stack = createNativeStackNavigator();
/**
 * Stands in for the login screen: pressing the text goes back without logging in, which is how a
 * guest returns to the points.
 */
const Login = () => <Text onPress={useNavigation().goBack}>Entre na sua conta</Text>;

let gateway: Gateway;
beforeEach(async () => {
  gateway = await openGateway('girassol');
  // Warnings are swallowed, so the failures planned below don't fill the test output.
  jest.spyOn(console, 'warn').mockImplementation();
});

/**
 * Needs the gateway from `beforeEach`. With `isExplained` left at true the tutorial stays away,
 * and the points are the first thing to appear.
 */
async function open({ isExplained = true } = {}) {
  client.writeQuery({ query: TUTORIAL_POINTS_DONE_QUERY, data: { tutorialPointsDone: isExplained } });
  // A store must be selected before rendering, as a voucher is activated for one store. Without
  // any units this line throws, and the test ends here.
  const { data } = await client.query({ query: GET_UNITS_QUERY });
  selectedUnitIdReactiveVar(data!.units![0]._id);
  await renderWithGateway(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="points" component={Points} />
        <Stack.Screen name="points_tutorial" component={PointsTutorial} />
        <Stack.Screen name="voucher_activation" component={VoucherActivation} />
        <Stack.Screen name="auth" component={Login} />
      </Stack.Navigator>
    </NavigationContainer>,
    { gateway },
  );
}

/**
 * Waits for the button to appear and takes the first match, since a pattern such as /^TROCAR/ fits
 * several vouchers.
 */
const press = async (name: string | RegExp) =>
  userEvent.press((await screen.findAllByRole('button', { name }))[0]);
const balance = async (total: string) =>
  expect((await screen.findAllByText(`${total} pontos`))[0]).toBeOnTheScreen();
const unexpected = /^Um erro inesperado/;
/**
 * Counts for the next request of that operation only: after a planned failure, the same request
 * succeeds on the second try with nothing to reset.
 */
const plan = (operation: string, how: object) => gateway.control.next({ operation, ...how });

test('the first visit opens the tutorial, which only its last button closes', async () => {
  changeAnswers((data) => {
    // `Object` turns a missing configuration into an empty object, so answers to other queries
    // pass through unchanged instead of throwing here.
    const { points } = Object(data.configuration);
    if (points) points.duration = { ...points.duration, amount: 6, scale: 'MONTH' };
    return data;
  });
  await logInAs();
  await open({ isExplained: false });
  await screen.findByText('R$ 1 = 1 ponto');
  // Six months need the plural, so this word shows that both the scale and the amount reach the
  // translation.
  expect(screen.getByText('meses')).toBeOnTheScreen();
  expect(screen.queryByTestId('backButton')).toBeNull();
  await press('Entendi');
  await balance('3.156');
});

test('points are spent once and refunded once, even if both answers get lost', async () => {
  await logInAs();
  await open();
  await balance('3.156');
  plan('ActivateVoucher', { lose: true });
  await press(/^TROCAR: 800/);
  // The activation screen already shows what would be left, 3,156 − 800 = 2,356, before anything
  // is confirmed.
  expect(await screen.findByText('2.356 pts.')).toBeOnTheScreen();
  const confirm = await screen.findByRole('button', { name: 'Confirmar' });
  // Both presses go to the element found earlier, like a double tap that is quicker than the
  // button's change to loading.
  await fireEvent.press(confirm);
  await fireEvent.press(confirm);
  await press('OK');
  await screen.findByText('VOUCHER ATIVO');
  await balance('2.356');
  // One request in spite of two presses and a lost answer: a second one would mean that the app
  // had tried to spend the points again.
  expect(gateway.control.requests({ operation: 'ActivateVoucher' })).toHaveLength(1);

  plan('CancelActiveVoucher', { lose: true });
  await press('CANCELAR VOUCHER');
  await press('Sim');
  expect(await screen.findByText(/^Seu voucher foi cancelado/)).toBeOnTheScreen();
  // The refund is 800, once: 2,356 + 800 = 3,156.
  await balance('3.156');
  await waitFor(() => expect(screen.queryByText('VOUCHER ATIVO')).toBeNull());
});

test('a refused voucher can be tried again, and a failed balance isn’t shown as 0', async () => {
  await logInAs();
  plan('Points', { error: { message: 'Fora do ar' } });
  await open();
  // The vouchers stay on offer although the balance failed, because the two come from separate
  // requests.
  expect(await screen.findAllByRole('button', { name: /^TROCAR/ })).toHaveLength(6);
  await press('Tentar novamente');
  await balance('3.156');
  plan('ActivateVoucher', { error: { message: 'Voucher esgotado' } });
  await press(/^TROCAR: 300/);
  await press('Confirmar');
  expect(await screen.findByText('Voucher esgotado')).toBeOnTheScreen();
  // The button has to leave its loading state after a refusal, or the second try below couldn't
  // start.
  expect(screen.getByRole('button', { name: 'Confirmar' })).toBeEnabled();

  // the voucher is active even if the list behind can't be updated right away
  plan('ActiveVoucher', { error: { message: 'Fora do ar' } });
  await press('Confirmar');
  expect(await screen.findByText('SEU VOUCHER AGORA ESTÁ ATIVO!')).toBeOnTheScreen();
});

test('if another phone or the till was faster, the customer sees the gateway’s message and the new state', async () => {
  await logInAs();
  await open();
  await press(/^TROCAR: 800/);
  const member = gateway.account('girassol').consumers.find(({ email }) => email === maria)!;
  const { id } = vouchers.find(({ points }) => points === 800)!;
  // Activates the voucher directly in the gateway's data, behind the app's back, so the open
  // screen still believes that none is active.
  activateVoucher(gateway.account('girassol'), member, id, gateway.account('girassol').sites[0]);
  await press('Confirmar');
  expect(await screen.findByText('Você já tem um voucher ativo')).toBeOnTheScreen();
  expect(screen.queryByText('SEU VOUCHER AGORA ESTÁ ATIVO!')).toBeNull();

  await press('Cancelar');
  await press('CANCELAR VOUCHER');
  // The purchase uses up the voucher while the question is on the screen, so “Sim” comes too late.
  gateway.control.buy({ email: maria });
  await press('Sim');
  expect(await screen.findByText('Você não tem um voucher ativo')).toBeOnTheScreen();
  expect(await screen.findByRole('button', { name: /^TROCAR: 800/ })).toBeOnTheScreen();
  expect(screen.queryByText(/^Seu voucher foi cancelado/)).toBeNull();
});

test('a voucher that was used up meanwhile makes room for the others when the customer returns', async () => {
  await logInAs();
  await open();
  await press(/^TROCAR: 800/);
  await press('Confirmar');
  await press('OK');
  await screen.findByText('VOUCHER ATIVO');
  gateway.control.buy({ email: maria });
  // Nothing tells the app about the purchase; coming to the foreground is what makes it ask again.
  await turnTo('active');
  expect(await screen.findByRole('button', { name: /^TROCAR: 800/ })).toBeOnTheScreen();
  // The purchase itself earned 111 points: 2,356 + 111 = 2,467.
  await balance('2.467');
});

test('a guest can press every voucher, and no balance is requested', async () => {
  await open();
  expect(await screen.findAllByRole('button', { name: /^TROCAR/ })).toHaveLength(6);
  expect(gateway.control.requests({ operation: 'Points' })).toHaveLength(0);
});

test('a refresh that fails is told, but not one that a login ends', async () => {
  await open();
  // Leaves for the login as a guest and comes back, which sets off a refresh. The answer is
  // planned before the return, or the request would be gone already.
  const refresh = async (how: object) => {
    await press(/^TROCAR/);
    plan('Vouchers', how);
    await userEvent.press(await screen.findByText('Entre na sua conta'));
  };
  await refresh({ error: { message: 'Fora do ar' } });
  expect(await screen.findByText(unexpected)).toBeOnTheScreen();

  await refresh({ hold: true });
  // The message of the first refresh must be gone before the login; otherwise the last check
  // couldn't tell which refresh had caused it.
  await waitFor(() => expect(screen.queryByText(unexpected)).toBeNull());
  await act(() => logInAs());
  await balance('3.156');
  expect(screen.queryByText(unexpected)).toBeNull();
});
