/*
 * Checks both login guards by the names on the navigation stack. `Shop` wraps one action in two
 * ways, with and without the warning, and `Orders` is a screen that guests may not stay on. Each
 * test starts as a guest on the shop screen.
 */
import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { logOut } from '~/contexts/session/login';
import { logInAs, renderScreens } from '~/testing/renderWithGateway';
import { useLoggedinAction } from './useLoggedinAction';
import { useRedirectToLogin } from './useRedirectToLogin';

const add = jest.fn();

function Shop() {
  const addAtOnce = useLoggedinAction(add);
  const addOrAsk = useLoggedinAction(add, true);
  return (
    <>
      <Text onPress={() => addAtOnce(1, 'kg')}>Add</Text>
      <Text onPress={() => addOrAsk(2, 'kg')}>Ask</Text>
    </>
  );
}

/**
 * Draws nothing; what matters is the redirect that it sets off.
 */
function Orders() {
  useRedirectToLogin();
  return null;
}

let navigation: Awaited<ReturnType<typeof renderScreens>>['navigation'];
/**
 * The stack from bottom to top, so "shop orders auth" means that the login lies over the orders.
 */
const routes = () =>
  navigation
    .current!.getRootState()!
    .routes.map(({ name }) => name)
    .join(' ');
const openOrders = () => act(async () => navigation.current!.dispatch(StackActions.push('orders')));
const back = () => act(async () => navigation.current!.goBack());

beforeEach(async () => {
  add.mockClear();
  ({ navigation } = await renderScreens({ shop: Shop, orders: Orders, auth: () => null }));
});

test('a guest is sent to the login once for each time that they open the screen', async () => {
  await openOrders();
  expect(routes()).toBe('shop orders auth');
  // Going back from the login must not send the guest there again; opening the screen anew must.
  await back();
  expect(routes()).toBe('shop orders');
  await back();
  await openOrders();
  expect(routes()).toBe('shop orders auth');
});

test('a customer stays until they log out', async () => {
  await act(() => logInAs());
  await openOrders();
  expect(routes()).toBe('shop orders');
  // The guard also reacts while the screen is already open.
  await act(() => logOut());
  expect(routes()).toBe('shop orders auth');
});

test('an action waits for the login', async () => {
  await fireEvent.press(screen.getByText('Add'));
  expect(routes()).toBe('shop auth');
  // The parameter comes from the query in `loginPath`, so its value is a string.
  expect(navigation.current!.getCurrentRoute()?.params).toEqual({ redirecting: 'true' });
  await back();

  await fireEvent.press(screen.getByText('Ask'));
  await fireEvent.press(await screen.findByRole('button', { name: 'Cancelar' }));
  expect(routes()).toBe('shop');
  await fireEvent.press(screen.getByText('Ask'));
  await fireEvent.press(await screen.findByRole('button', { name: 'Confirmar' }));
  expect(routes()).toBe('shop auth');

  await act(() => logInAs());
  await back();
  await fireEvent.press(screen.getByText('Add'));
  await fireEvent.press(screen.getByText('Ask'));
  // The guest's earlier presses left no call behind: in the app an action isn't resumed after the
  // login. Just the two presses made as a customer count, each with its own arguments.
  expect(add.mock.calls).toEqual([
    [1, 'kg'],
    [2, 'kg'],
  ]);
});
