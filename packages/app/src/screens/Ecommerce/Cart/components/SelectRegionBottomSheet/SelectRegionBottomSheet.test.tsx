/*
 * Runs the region sheet against a test gateway, with a second screen that shows when the checkout
 * has opened. The single test goes through one customer's visit in order: choosing, a refused
 * save, a save that takes too long and one that succeeds. Each stage relies on the choice left by
 * the one before.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { selectedStoreIdReactiveVar } from '~/client/variables';
import { putInCart } from '~/testing/putInCart';
import { logInAs, openGateway, renderScreens } from '~/testing/renderWithGateway';
import { CartScreenContext, type CartScreenValue } from '../../context';
import { SelectRegionBottomSheet } from './SelectRegionBottomSheet';

const ipes = '105';
const regions = [
  { id: `${ipes}-centro`, name: 'Centro', minimumAmount: 50, isValid: true },
  { id: `${ipes}-chacaras`, name: 'Chácaras', minimumAmount: 150, isValid: false },
];

/**
 * Only the fields that the sheet reads are given, hence the cast below. The sheet can't be closed
 * through this value, so it is still there after a failure.
 */
const value = { regions, showRegionSheet: true, onCloseRegionSheet: () => {} };
const Cart = () => (
  <CartScreenContext value={value as unknown as CartScreenValue}>
    <SelectRegionBottomSheet />
  </CartScreenContext>
);
const Checkout = () => <Text>Checkout</Text>;

test('a region can be chosen and unchosen, and stays chosen until it is saved', async () => {
  const gateway = await openGateway();
  await logInAs('compras@padariaipe.com.br');
  await putInCart('queijo minas', 2, ipes);
  selectedStoreIdReactiveVar(ipes);
  await renderScreens({ cart: Cart, checkout: Checkout }, { gateway });

  const next = () => screen.getByRole('button', { name: 'Continuar' });
  const choose = (name: string) => fireEvent.press(screen.getByText(name));
  expect(screen.getByText('Entrega disponível a partir de R$ 150,00 em compras.')).toBeOnTheScreen();
  // Chácaras is disabled by its minimum of 150, so this press must leave nothing chosen.
  await choose('Chácaras');
  expect(next()).toBeDisabled();
  await choose('Centro');
  expect(next()).toBeEnabled();
  await choose('Centro');
  expect(next()).toBeDisabled();

  await choose('Centro');
  jest.spyOn(console, 'warn').mockImplementation();
  gateway.control.next({ operation: 'SaveCartRegion', error: { message: 'Not now' } });
  await fireEvent.press(next());
  expect(await screen.findByText(/^Um erro inesperado/)).toBeOnTheScreen();
  expect(next()).toBeOnTheScreen();

  // The answers are held back, so the wait itself has to end the attempt: still busy after 19
  // seconds, free again after 20.
  gateway.control.next({ operation: 'SaveCartRegion', hold: true, times: 2 });
  // These three stay real, so that promises and requests go on while the test moves the timers by
  // hand.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  await fireEvent.press(next());
  await act(() => jest.advanceTimersByTimeAsync(19_000));
  expect(next()).toBeBusy();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(next()).not.toBeBusy();
  // The late answer must not open the checkout, because that attempt has already been given up.
  gateway.control.release();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(next()).toBeOnTheScreen();

  jest.useRealTimers();
  await fireEvent.press(next());
  expect(await screen.findByText('Checkout')).toBeOnTheScreen();
  // The refused and held attempts are recorded as well, so the last request is the one to look at.
  expect(gateway.control.requests({ operation: 'SaveCartRegion' }).at(-1)!.variables).toEqual({
    storeId: ipes,
    regionId: `${ipes}-centro`,
    addressId: 'sample-address-35',
  });
});
