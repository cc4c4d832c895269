/*
 * Tests the cart button inside small screens that keep the quantity, as the button reports changes
 * through `onChange` and gets the result back as `initialQuantity`. Each test opens a gateway and
 * selects a store before it renders, and all but the guest's log in first. The cases cover the
 * stock limit, a closed store, quick presses on changing buttons, and the login prompt.
 */
import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { enableSalesReactiveVar, selectedStoreIdReactiveVar } from '~/client/variables';
import { logInAs, openGateway, renderScreens } from '~/testing/renderWithGateway';
import { AddToCartButton } from './AddToCartButton';
import { stepsOf } from '~/rules/steps';

function Shelf() {
  const [inCart, setInCart] = useState(0);
  return <AddToCartButton {...stepsOf({ stock: 3 })} initialQuantity={inCart} onChange={setInCart} />;
}

/**
 * Starts with one item in the cart, so that a single press on − empties it and “Adicionar”
 * appears.
 */
function Details() {
  const [inCart, setInCart] = useState(1);
  return (
    <AddToCartButton
      {...stepsOf({ stock: 3 })}
      isAddWithSubtotal
      initialQuantity={inCart}
      onChange={setInCart}
    />
  );
}

const plus = () => userEvent.press(screen.getByRole('button', { name: 'Aumentar a quantidade' }));
const minus = () => userEvent.press(screen.getByRole('button', { name: 'Diminuir a quantidade' }));
/**
 * The quantity isn't drawn when nothing is in the cart, so a missing element reads as "0".
 */
const quantity = () => screen.queryByTestId('Quantidade no carrinho')?.props.children ?? '0';

const Login = () => <Text>Login</Text>;

async function openStore() {
  const gateway = await openGateway();
  selectedStoreIdReactiveVar('101');
  return gateway;
}

async function openShelf({ isGuest = false } = {}) {
  const gateway = await openStore();
  if (!isGuest) await logInAs();
  await renderScreens({ shelf: Shelf, auth: Login }, { gateway });
}

test('the quantity ends at the stock, and can’t change while the store is closed', async () => {
  await openShelf();
  // The fourth press must leave 3, the stock given to `stepsOf`.
  for (const shown of ['1', '2', '3', '3']) {
    await plus();
    expect(quantity()).toBe(shown);
  }
  // Closes the store while the button is on screen; `act` lets the change render before the next
  // press.
  await act(async () => void enableSalesReactiveVar(false));
  await minus();
  expect(quantity()).toBe('3');
  expect(screen.getByText('Loja fechada para compras no momento.')).toBeOnTheScreen();
});

test('one press too many on − adds nothing, but each on “Adicionar” and the + in its place does', async () => {
  const gateway = await openStore();
  await logInAs();
  await renderScreens({ details: Details }, { gateway });
  // Every press lands on the same point, and the timestamp is set by hand so the test controls the
  // time between presses without waiting.
  const pressAt = async (name: string, timestamp: number) => {
    const currentTarget = screen.getByRole('button', { name });
    await fireEvent.press(currentTarget, {
      currentTarget,
      nativeEvent: { pageX: 40, pageY: 500, timestamp },
    });
  };
  // The quantity goes from 1 to 0. “Adicionar” 900 ms later is taken for a surplus press on −,
  // while the one at 12,000 counts and gives 1. The + follows after just 300 ms and still counts,
  // which gives 2.
  await pressAt('Diminuir a quantidade', 10_000);
  await pressAt('Adicionar', 10_900);
  expect(quantity()).toBe('0');
  await pressAt('Adicionar', 12_000);
  await pressAt('Aumentar a quantidade', 12_300);
  expect(quantity()).toBe('2');
});

test('a guest is asked to log in first', async () => {
  await openShelf({ isGuest: true });
  await plus();
  expect(quantity()).toBe('0');
  // The prompt appears after the press, so its button is awaited; confirming it must lead to the
  // `auth` screen.
  await userEvent.press(await screen.findByRole('button', { name: 'Confirmar' }));
  expect(await screen.findByText('Login')).toBeOnTheScreen();
});
