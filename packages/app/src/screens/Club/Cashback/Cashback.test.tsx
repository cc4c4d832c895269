/*
 * Runs the cashback screens against a gateway opened anew for each test, and checks both what the
 * customer sees and which requests arrived. `open` logs in if asked, selects a unit and renders
 * the screens with `cashback` at the bottom of the history. `plan` changes how the gateway answers
 * the next request of an operation, so it has to come before the step that sends it.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { cashbackOf } from '../../../../../gateway/src/club/cashback';
import type { Gateway } from '../../../../../gateway/src/gateway';
import { client } from '~/client/client';
import { selectedUnitIdReactiveVar } from '~/client/variables';
import { logOut } from '~/contexts/session/login';
import { GET_UNITS_QUERY } from '~/graphql/stores/getUnits';
import { changeAnswers } from '~/testing/leaveOut';
import { logInAs, openGateway, renderScreens } from '~/testing/renderWithGateway';
import { turnTo } from '~/testing/turnTo';
import { Cashback } from './Cashback';
import { CashbackActivation } from './CashbackActivation';
import { CashbackTutorial } from './CashbackTutorial';

let gateway: Gateway;
beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  gateway = await openGateway('girassol');
});

/** Opens the cashback screen, or another one above it. */
async function open(who?: string, above?: string) {
  if (who) await logInAs(who);
  const { data } = await client.query({ query: GET_UNITS_QUERY });
  // The first unit becomes the selected one before anything renders. The offers test relies on it
  // when it expects unit `0001` in the request.
  selectedUnitIdReactiveVar(data!.units![0]._id);
  const screens = {
    cashback: Cashback,
    cashback_activation: CashbackActivation,
    cashback_tutorial: CashbackTutorial,
  };
  // The cashback screen always lies beneath, so that going back from the activation or the
  // tutorial has somewhere to land.
  const history = [{ name: 'cashback' }, ...(above ? [{ name: above }] : [])];
  return renderScreens(screens, { gateway, history });
}

const maria = 'maria@exemplo.com.br';
const press = async (name: string | RegExp) => userEvent.press(await screen.findByRole('button', { name }));
const plan = (operation: string, how: object) => gateway.control.next({ operation, ...how });
const unexpected = /^Um erro inesperado/;

test('the balance becomes a discount exactly once, even after a double tap and a lost answer', async () => {
  await open(maria);
  await press('UTILIZAR CASHBACK');
  expect(await screen.findByText(/deve ser de R\$ 19,75/)).toBeOnTheScreen();
  // The answer to the activation gets lost, yet the test expects the success message and a single
  // request. Success therefore has to be found out without sending the activation again.
  plan('ActivateUserCashback', { lose: true });
  const confirm = screen.getByRole('button', { name: 'Continuar' });
  await fireEvent.press(confirm);
  // Presses the element found before the first press, so the second tap doesn't depend on how the
  // button looks by then.
  await fireEvent.press(confirm);
  expect(await screen.findByText('Seu cashback foi ativado com sucesso!')).toBeOnTheScreen();
  expect(await screen.findByRole('button', { name: 'DESCONTO DE CASHBACK ATIVO' })).toBeDisabled();
  expect(screen.getByText('R$ 19,75')).toBeOnTheScreen();
  expect(gateway.control.requests({ operation: 'ActivateUserCashback' })).toHaveLength(1);

  gateway.control.buy({ email: maria }); // uses up the discount
  // The purchase was made at the gateway, without the app taking part. The screen still shows the
  // old discount until `turnTo` makes it catch up, and `waitFor` allows for the time that takes.
  await turnTo('active');
  await waitFor(() => expect(screen.queryByText('DESCONTO DE CASHBACK ATIVO')).toBeNull());
});

test('a refusal shows its message, and the balance stays', async () => {
  await open(maria);
  await press('UTILIZAR CASHBACK');
  plan('ActivateUserCashback', { error: { message: 'Tente mais tarde' } });
  await press('Continuar');
  expect(await screen.findByText('Tente mais tarde')).toBeOnTheScreen();
  await press('Cancelar');
  expect(await screen.findByRole('button', { name: 'UTILIZAR CASHBACK' })).toBeEnabled();
});

test('a date that can’t be read is left out', async () => {
  const account = gateway.account('girassol');
  const member = account.consumers.find(({ email }) => email === maria)!;
  // Changes the gateway's own record before the screen opens, so that the first balance already
  // carries the unreadable date.
  cashbackOf(account, member)!.updatedAt = 'ontem';
  await open(maria);
  // Waits for the loaded balance first. While it loads, the date is missing anyway and the next
  // check would prove nothing.
  await screen.findByRole('button', { name: 'UTILIZAR CASHBACK' });
  expect(screen.queryByText(/^Última atualização/)).toBeNull();
});

test('a customer without cashback sees R$ 0,00, but a failed balance isn’t shown as that', async () => {
  await open('joao@exemplo.com.br');
  expect(await screen.findByText('R$ 0,00')).toBeOnTheScreen();
  // Having no cashback also reaches the app as an error, so this makes sure that it isn't taken
  // for a failure.
  expect(screen.queryByText(unexpected)).toBeNull();

  plan('GetUserCashback', { error: { message: 'Fora do ar' } });
  // Logging out and in again changes the key of the screen, which starts anew and asks for the
  // balance. That request meets the failure planned above.
  await act(() => logOut());
  expect(await screen.findByRole('button', { name: 'Entrar ou se cadastrar' })).toBeOnTheScreen();
  await act(() => logInAs(maria));
  // The message may be on the screen more than once, which `findByText` would reject.
  expect((await screen.findAllByText(unexpected)).length).toBeGreaterThan(0);
  expect(screen.queryByText('R$ 0,00')).toBeNull();
  // The plan was good for one request, so trying again gets the real balance.
  await press('Tentar novamente');
  expect(await screen.findByRole('button', { name: 'UTILIZAR CASHBACK' })).toBeOnTheScreen();
});

test('a balance that no longer exists goes away when the member returns', async () => {
  await open(maria);
  await press('UTILIZAR CASHBACK');
  // Planned while the activation covers the cashback screen. The error leaves the cached balance
  // in place, so R$ 0,00 appears below only if the app clears that balance itself.
  plan('GetUserCashback', { error: { message: "User doesn't have cashback available" } });
  await press('Cancelar');
  expect(await screen.findByText('R$ 0,00')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'UTILIZAR CASHBACK' })).toBeNull();
  expect(screen.queryByText(unexpected)).toBeNull();
});

test('a guest sees offers that give cashback, but no balance is requested', async () => {
  // The first request for offers fails, which brings up the retry button that is pressed below. A
  // guest has no balance that could show such a button.
  plan('AppSales', { error: { message: 'Fora do ar' } });
  changeAnswers((data) => {
    // Answers to other operations pass through here too. `Object(undefined)` is an empty object,
    // so the lookup ends in `undefined` for them instead of throwing.
    const offer = Object(data.appSales).appSales?.[0];
    if (offer) Object.assign(offer, { price: 10, discounted_price: 8, discount_percentage: null });
    return data;
  });
  await open();
  await press('Tentar novamente');
  const strip = await screen.findByLabelText('Carrossel');
  // Nothing is measured in the test renderer, so the carousel has to be told its width by hand.
  await fireEvent(strip, 'layout', { nativeEvent: { layout: { width: 390 } } });
  expect(await screen.findByText('Vinho Tinto Seco')).toBeOnTheScreen();
  expect(screen.getByText('R$ 10,00')).toBeOnTheScreen(); // struck through
  // Checked after the offers have appeared, when a request for the balance would already have been
  // recorded.
  expect(gateway.control.requests({ operation: 'GetUserCashback' })).toHaveLength(0);
  const [{ variables }] = gateway.control.requests({ operation: 'AppSales' });
  expect(variables).toEqual({
    page: 1,
    pageSize: 5,
    unit: '0001',
    types: ['cashback_absolute', 'cashback_percentage'],
  });
});

test('only the last button closes the tutorial on the first visit, and later the back button does', async () => {
  // Starts with the tutorial above the cashback screen and its done flag not yet set, as on a
  // first visit.
  const { navigation } = await open(maria, 'cashback_tutorial');
  expect(screen.queryByTestId('backButton')).toBeNull();
  await press('Entendi');
  await screen.findByRole('button', { name: 'UTILIZAR CASHBACK' });
  // The flag that the button wrote is still in the client's cache, so this visit counts as a later
  // one.
  await act(async () => navigation.current!.navigate('cashback_tutorial'));
  expect(await screen.findByTestId('backButton')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Entendi' })).toBeNull();
});
