/*
 * Runs the cart screen against the test gateway, from the customer's taps to the requests that
 * they cause. Each test starts with a new gateway and a logged-in customer, puts products in the
 * cart, opens it for a store and then looks at the screen and at the recorded operations. The
 * gateway can be told to delay or fail the next answer to an operation, which has to happen before
 * the tap that sends it.
 */
import { useNavigation } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { Gateway } from '../../../../../gateway/src/gateway';
import { client } from '~/client/client';
import { selectedStoreIdReactiveVar } from '~/client/variables';
import { chooseAddress } from '~/contexts/session/login';
import { ME_QUERY } from '~/graphql/consumer/me';
import { leaveOutField } from '~/testing/leaveOut';
import { putInCart } from '~/testing/putInCart';
import { logInAs, openGateway, renderScreens } from '~/testing/renderWithGateway';
import { CartScreenRoot } from './Cart';

// No position of the device is available in these tests.
jest.mock('~/platform/position', () => ({ currentPosition: async () => null }));

const palmeiras = '101';
const estacao = '102';
const serra = '104';
const ipes = '105';

let gateway: Gateway;
// Tests that need another customer log in again over this one.
beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  gateway = await openGateway();
  await logInAs();
});

// Restores the clock even if the test that replaced it fails halfway.
afterEach(() => jest.useRealTimers());

const put = (search: string, quantity: number, storeId = palmeiras) => putInCart(search, quantity, storeId);

/**
 * A press on the text goes back, which lets a test return to the cart.
 */
const Checkout = () => <Text onPress={useNavigation().goBack}>Checkout</Text>;
const Home = () => <Text>Home</Text>;

/**
 * The store opened here can differ from the one that the products were put in; one test relies on
 * that.
 */
function openCart(storeId = palmeiras) {
  selectedStoreIdReactiveVar(storeId);
  const screens = { cart: CartScreenRoot, checkout: Checkout, home: Home, auth: () => null };
  return renderScreens(screens, { gateway });
}

const advance = () => screen.getByRole('button', { name: 'Avançar' });
/** Waits until the control is enabled and no longer busy, as a customer does. */
const press = async (name: string | RegExp, role: 'button' | 'tab' | 'radio' = 'button') => {
  // Looked up anew for each check, since the control can be replaced while the cart loads.
  const control = () => screen.getByRole(role, { name });
  await waitFor(() => expect(control()).toBeEnabled());
  await waitFor(() => expect(control()).not.toBeBusy());
  await fireEvent.press(control());
};
const goOn = () => press('Avançar');
const inCheckout = () => screen.findByText('Checkout');
/**
 * The variables of each request of this operation, oldest first.
 */
const sent = (operation: string) => gateway.control.requests({ operation }).map(({ variables }) => variables);

test('the checkout opens from the minimum order on, once every tap is saved', async () => {
  await put('queijo minas', 1);
  await openCart();
  // One piece counts R$ 32,90 towards the minimum of R$ 50,00, so R$ 17,10 are missing; a second
  // one makes it R$ 65,80.
  expect(await screen.findByText(/^Faltam somente R\$ 17,10 .* R\$ 50,00$/)).toBeOnTheScreen();
  expect(advance()).toBeDisabled();

  await press(/^Aumentar a quantidade: /);
  await waitFor(() => expect(advance()).toBeEnabled());
  await press(/^Aumentar a quantidade: /);
  // Pressed directly, because goOn would wait until the button is no longer busy, and the third
  // piece may still be being saved.
  await fireEvent.press(advance());
  expect(await inCheckout()).toBeOnTheScreen();
  expect(sent('AddOrUpdateCartItem').at(-1)).toMatchObject({ data: { quantity: 3 } });
  const operations = gateway.control.requests().map(({ operation }) => operation);
  // The delivery is saved after the last change of the products, not between two of them.
  expect(operations.indexOf('SaveCartDeliveryType')).toBeGreaterThan(
    operations.lastIndexOf('AddOrUpdateCartItem'),
  );
  // the customer hasn't chosen a delivery type, so the one that the card shows is saved
  expect(sent('SaveCartDeliveryType')).toEqual([
    { storeId: palmeiras, deliveryType: 'DELIVERY', addressId: 'sample-address-248' },
  ]);
});

test('the card shows the saved delivery type, even after a choice that couldn’t be saved', async () => {
  await put('queijo minas', 2);
  await openCart();
  await screen.findByText('Subtotal');
  gateway.control.next({ operation: 'Cart', delay: 200 }); // the customer comes back before the cart has loaded
  await goOn();
  await fireEvent.press(await inCheckout());

  gateway.control.next({ operation: 'SaveCartDeliveryType', error: { message: 'Fora do ar' } });
  await press('Retirada', 'tab');
  // Entrega is selected before the press too, so the test first waits for the request. Otherwise
  // the next check could pass before the press had an effect.
  await waitFor(() => expect(sent('SaveCartDeliveryType').at(-1)).toMatchObject({ deliveryType: 'PICK_UP' }));
  await waitFor(() => expect(screen.getByRole('tab', { selected: true })).toHaveAccessibleName('Entrega'));
});

test('a cart that names no store belongs to the one that was asked for', async () => {
  await put('queijo minas', 2);
  // The cart's answers now come without the store's id.
  leaveOutField('cart.storeId');
  await openCart();
  await goOn();
  expect(await inCheckout()).toBeOnTheScreen();
  // A missing id must not be taken for another store's, which would move the cart.
  expect(sent('ChangeCartStore')).toEqual([]);
});

test('an address without a position is confirmed on the map, once', async () => {
  await put('queijo minas', 2);
  // Reads the customer that the login left in the cache, and chooses their second address, the one
  // without a position.
  chooseAddress(client.readQuery({ query: ME_QUERY })!.me!.addresses[1]);
  await openCart();
  await goOn();
  await press('Confirmar endereço');
  await fireEvent.press(await inCheckout());
  // The array has to match in length too, so this also proves that the address was saved just
  // once.
  expect(sent('UpdateConsumerAddress')).toMatchObject([{ data: { id: 'sample-address-1020', main: false } }]);

  // The second time, the checkout opens without the confirmation.
  await goOn();
  expect(await inCheckout()).toBeOnTheScreen();
});

test('if the store delivers by regions, the customer chooses one', async () => {
  // Replaces the customer from beforeEach, for a store with delivery regions.
  await logInAs('compras@padariaipe.com.br');
  await put('queijo minas', 3, ipes);
  await openCart(ipes);
  await goOn();
  await press('Centro e Vila Ipê', 'radio');
  await press('Continuar');
  expect(await inCheckout()).toBeOnTheScreen();
});

test('if the delivery can’t be saved, the cart says why and stays open', async () => {
  await put('queijo minas', 2);
  await openCart();
  gateway.control.next({ operation: 'SaveCartDeliveryType', error: { message: 'A loja acabou de fechar' } });
  await goOn();
  expect(await screen.findByText('A loja acabou de fechar')).toBeOnTheScreen();
  expect(screen.queryByText('Checkout')).toBeNull();
});

test('a customer who leaves the cart meanwhile isn’t taken to the checkout', async () => {
  await put('queijo minas', 2);
  const { navigation } = await openCart();
  await screen.findByText('Subtotal');
  const asked = sent('Cart').length;
  // The delay keeps the save running while the customer goes to another screen.
  gateway.control.next({ operation: 'SaveCartDeliveryType', delay: 100 });
  await goOn();
  await act(async () => navigation.current?.navigate('home'));
  await waitFor(() => expect(sent('Cart')).toHaveLength(asked + 1)); // after the save
  // Nothing signals that a navigation did not happen, so the test allows 50 ms for a wrong one to
  // show.
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(screen.queryByText('Checkout')).toBeNull();
});

test('a cart that still belongs to another store is loaded again, with its changes', async () => {
  // The products go to the default store, palmeiras, while the cart is opened for estacao.
  await put('morango bandeja', 15);
  await openCart(estacao);
  await press('Retirada', 'tab');
  await screen.findByText('Subtotal');
  const asked = sent('Cart').length;
  await goOn();
  // One more request shows that the cart was loaded again; the customer stays on it to see what
  // has changed.
  await waitFor(() => expect(sent('Cart')).toHaveLength(asked + 1));
  await waitFor(() => expect(advance()).not.toBeBusy());
  expect(screen.queryByText('Checkout')).toBeNull();
});

test('the total at the bottom disappears once the list of totals is in view', async () => {
  await put('queijo minas', 2);
  await openCart();
  const footer = () => screen.queryByRole('button', { name: 'Continuar R$ 67,12' });
  const list = screen.getByTestId('cart');
  // Nothing is laid out in a test, so these events tell the list its height and that of its
  // content.
  await fireEvent(list, 'layout', { nativeEvent: { layout: { height: 700 } } });
  await fireEvent(list, 'contentSizeChange', 390, 1500);
  await waitFor(() => expect(footer()).toBeOnTheScreen());

  // At 450 the visible part ends at 1150, which leaves 350 of the 1500 below it, and the button is
  // still there. One unit further, with 349 left, it goes away.
  await fireEvent.scroll(list, { nativeEvent: { contentOffset: { x: 0, y: 450 } } });
  expect(footer()).toBeOnTheScreen();
  await fireEvent.scroll(list, { nativeEvent: { contentOffset: { x: 0, y: 451 } } });
  await waitFor(() => expect(footer()).toBeNull());
});

test('a store that sells nothing online says so, in place of the cart', async () => {
  await openCart(serra);
  const closed = await screen.findByRole('heading', { name: 'Loja fechada para compras no momento.' });
  expect(closed).toBeOnTheScreen();
});

test('delivery types that couldn’t be loaded are requested again', async () => {
  await put('queijo minas', 2);
  // the first request is for the store alone, the second one for the address that the card shows
  gateway.control.next({ operation: 'CartDeliveryTypes', times: 2, error: { message: 'Fora do ar' } });
  // The clock is replaced so that the test can skip the wait for the retry. The three exceptions
  // stay real, so that pending promises and answers still get through.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  await openCart();
  expect(await screen.findByText(/^Não foi possível carregar as formas de entrega/)).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Tentar novamente' })).toBeOnTheScreen();
  // The new request comes with time alone: the retry button is shown but not pressed.
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  await goOn();
  expect(await inCheckout()).toBeOnTheScreen();
});

test('a customer without an address is asked for one before their cart can be delivered', async () => {
  // This customer has no address, and nothing is put in their cart.
  await logInAs('celia@exemplo.com.br');
  await openCart();
  // one on the card, one beside the button
  await waitFor(() => expect(screen.getAllByText('Selecione um endereço')).toHaveLength(2));
  expect(advance()).toBeDisabled();
});

test('a customer whose session has ended is asked to log in, not told that their cart is empty', async () => {
  await put('queijo minas', 1);
  const { navigation } = await openCart();
  expect(await screen.findByText('Rua das Acácias, 248')).toBeOnTheScreen();
  // The refresh tokens expire too, so the session can't be renewed unnoticed.
  gateway.control.expireTokens({ refreshTokens: true });
  // The session's end comes to light with the next request, here the one that saves the quantity.
  await press(/^Aumentar a quantidade: /);
  await waitFor(() => expect(navigation.current?.getCurrentRoute()?.name).toBe('auth'));
  // Back on the cart, the customer is logged out: it asks for a login and no longer shows their
  // address.
  await act(() => navigation.current?.goBack());
  expect(await screen.findByText(/para utilizar todos os recursos/)).toBeOnTheScreen();
  expect(screen.queryByText('Seu carrinho está vazio')).toBeNull();
  expect(screen.queryByText('Rua das Acácias, 248')).toBeNull();
});
