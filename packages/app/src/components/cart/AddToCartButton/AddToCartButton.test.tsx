import { act, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { enableSalesReactiveVar } from '~/client/variables';
import { useNavigator } from '~/navigation/useNavigator';
import { logInAs, openGateway, renderScreens } from '~/testing/renderWithGateway';
import { AddToCartButton } from './AddToCartButton';
import { stepsOf } from '~/rules/steps';

let mockLeaveApp: () => void;
jest.mock('~/platform/appState', () => ({
  onForegroundChange: (listener: (inForeground: boolean) => void) => {
    mockLeaveApp = () => listener(false);
    return () => {};
  },
}));

const report = jest.fn<void, [product: string, quantity: number]>();

/** One place of a list, which shows rice, then beans, then nothing. */
function Shelf() {
  const { navigate } = useNavigator();
  const [product, setProduct] = useState('rice');
  const [inCart, setInCart] = useState(0);
  return (
    <>
      <Text onPress={() => setProduct(product === 'rice' ? 'beans' : '')}>Rolar</Text>
      <Text onPress={() => setInCart(5)}>Outra tela</Text>
      <Text onPress={() => navigate('cart')}>Ver carrinho</Text>
      {product ? (
        <AddToCartButton
          {...stepsOf({ stock: 9 })}
          owner={product}
          initialQuantity={inCart}
          onChange={(quantity) => report(product, quantity)}
        />
      ) : null}
    </>
  );
}

const Cart = () => <Text>Carrinho</Text>;
const Login = () => <Text>Login</Text>;

const press = (name: string) => userEvent.press(screen.getByText(name));
const plus = () => userEvent.press(screen.getByRole('button', { name: 'Aumentar a quantidade' }));
const minus = () => userEvent.press(screen.getByRole('button', { name: 'Diminuir a quantidade' }));
const quantity = () => screen.queryByTestId('Quantidade no carrinho')?.props.children ?? '0';
const pause = (time: number) => act(async () => void jest.advanceTimersByTime(time));

async function openShelf({ isGuest = false } = {}) {
  const gateway = await openGateway();
  if (!isGuest) await logInAs();
  jest.useFakeTimers();
  await renderScreens({ shelf: Shelf, cart: Cart, auth: Login }, { gateway });
}

beforeEach(() => report.mockClear());
afterEach(() => jest.useRealTimers());

test('quick taps count at once and are reported once, when the customer pauses', async () => {
  await openShelf();
  for (const shown of ['1', '2', '3', '4', '5']) {
    await plus();
    expect(quantity()).toBe(shown);
  }
  expect(report).not.toHaveBeenCalled();
  await pause(400);
  expect(report.mock.calls).toEqual([['rice', 5]]);
});

test.each([
  ['gives the stepper to another product', () => press('Rolar')],
  ['opens another screen', () => press('Ver carrinho')],
  ['leaves the app', () => act(async () => mockLeaveApp())],
])('a customer who taps and %s has the product all the same', async (_, leave) => {
  await openShelf();
  await plus();
  await plus();
  await leave();
  expect(report.mock.calls).toEqual([['rice', 2]]);
  await pause(1000);
  expect(report).toHaveBeenCalledTimes(1);
});

test('a stepper that goes away hands its own quantity over', async () => {
  await openShelf();
  await press('Rolar');
  expect(quantity()).toBe('0');
  await plus();
  await press('Rolar');
  expect(report.mock.calls).toEqual([['beans', 1]]);
});

test('the quantity follows the cart, but not over a tap that is on its way', async () => {
  await openShelf();
  await plus();
  await press('Outra tela');
  expect(quantity()).toBe('1');
  await pause(400);
  expect(report.mock.calls).toEqual([['rice', 1]]);

  await press('Rolar');
  expect(quantity()).toBe('5');
});

test('a closed store takes nothing in and nothing out', async () => {
  await openShelf();
  await press('Outra tela');
  await act(async () => void enableSalesReactiveVar(false));
  await plus();
  await minus();
  expect(quantity()).toBe('5');
  expect(screen.getByText('Loja fechada para compras no momento.')).toBeOnTheScreen();
});

test('a guest is asked to log in first', async () => {
  await openShelf({ isGuest: true });
  await plus();
  expect(quantity()).toBe('0');
  await userEvent.press(await screen.findByRole('button', { name: 'Confirmar' }));
  expect(await screen.findByText('Login')).toBeOnTheScreen();
});
