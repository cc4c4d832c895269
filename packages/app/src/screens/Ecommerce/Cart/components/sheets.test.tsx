/*
 * Tests the coupon sheet and the missing item sheet together with the real screen provider, cart
 * and totals, against a test gateway. Before each test a logged-in customer gets the same filled
 * cart, and the tests then work through visible texts and roles. Held answers and counted requests
 * cover what the screen alone doesn't show.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { Gateway } from '../../../../../../gateway/src/gateway';
import { selectedStoreIdReactiveVar } from '~/client/variables';
import { useCart } from '~/contexts/cart/CartProvider';
import { putInCart } from '~/testing/putInCart';
import { logInAs, openGateway, renderScreens } from '~/testing/renderWithGateway';
import { CartScreenProvider } from '../CartScreenProvider';
import { CartCouponCard } from './CartCouponCard/CartCouponCard';
import { CartCouponSheet } from './CartCouponSheet/CartCouponSheet';
import { CartTotalizer } from './CartTotalizer/CartTotalizer';
import { MissingItemSheet } from './MissingItemSheet/MissingItemSheet';
import { Similar } from './Similar/Similar';

const palmeiras = '101';

/**
 * Draws just the line under test for each item, in place of complete cart rows.
 */
const Items = () => useCart().cartData?.cartItems.map((item) => <Similar key={item.id} item={item} />);

const CartScreen = () => (
  <CartScreenProvider>
    <Items />
    <CartCouponCard />
    <CartTotalizer />
    <CartCouponSheet />
    <MissingItemSheet />
  </CartScreenProvider>
);

let gateway: Gateway;
// The cart is filled and the store selected before the screen is drawn. Waiting for the subtotal
// of R$ 65,80 makes sure that no test starts on a cart that is still loading.
beforeEach(async () => {
  gateway = await openGateway();
  await logInAs();
  await putInCart('queijo minas', 2, palmeiras);
  await act(async () => void selectedStoreIdReactiveVar(palmeiras));
  await renderScreens({ cart: CartScreen }, { gateway });
  await screen.findAllByText(/R\$ 65,80/);
});

const press = (text: string) => fireEvent.press(screen.getByText(text));
/**
 * Counts the requests of one operation on the current test's gateway.
 */
const sent = (operation: string) => gateway.control.requests({ operation }).length;

test('refused coupons say why, and an accepted one lowers the subtotal until it is removed', async () => {
  await press('Inserir cupom');
  const field = screen.getByTestId('couponInput');
  expect(screen.getByRole('button', { name: 'Aplicar cupom' })).toBeDisabled();
  // Each code is refused for another reason. The last one needs R$ 80,00, which the subtotal of R$
  // 65,80 doesn't reach.
  for (const [code, reason] of [
    ['NADA', 'Não encontramos este cupom'],
    ['NATAL25', 'Este cupom já venceu'],
    ['BEMVINDO', 'Este cupom vale em compras a partir de R$ 80,00'],
  ]) {
    await fireEvent.changeText(field, code);
    // Submitting from the keyboard has to work like the button, which the accepted code uses
    // further down.
    await fireEvent(field, 'submitEditing');
    expect(await screen.findByText(reason)).toBeOnTheScreen();
  }
  // The code is typed in small letters and shown in capitals later. Ten percent of R$ 65,80 gives
  // the discount of R$ 6,58.
  await fireEvent.changeText(field, 'feira10');
  await press('Aplicar cupom');
  expect(await screen.findByText('Valor do Desconto: R$ 6,58')).toBeOnTheScreen();
  expect(await screen.findByText('Cupom de desconto(10%)')).toBeOnTheScreen();

  // Pressing the applied code opens the sheet again, now offering to change or remove it.
  await press('FEIRA10');
  expect(screen.getByText('Trocar cupom')).toBeOnTheScreen();
  await press('Remover');
  await waitFor(() => expect(screen.queryByText('FEIRA10')).toBeNull());
  // The sheet stays open after the removal, and its button is back to applying a first coupon.
  expect(screen.getByText('Aplicar cupom')).toBeOnTheScreen();
});

// One accepted and one refused code, since either answer could disturb the text typed in the
// meantime.
test.each([
  ['FEIRA10', 'Trocar cupom'],
  ['NADA', 'Não encontramos este cupom'],
])('a late answer to %s doesn’t change the sheet that was opened again', async (code, outcome) => {
  gateway.control.next({ operation: 'ApplyCartCoupon', hold: true });
  const type = (text: string) => fireEvent.changeText(screen.getByTestId('couponInput'), text);
  await press('Inserir cupom');
  await type(code);
  await press('Aplicar cupom');
  await fireEvent.press(screen.getByRole('button', { name: 'Fechar' }));
  // The old field must be gone first, or the next lines could find it instead of the one in the
  // reopened sheet.
  await waitFor(() => expect(screen.queryByTestId('couponInput')).toBeNull());

  await press('Inserir cupom');
  await type('FRETEG');
  // The answer to the first code arrives only now, while another one stands in the field. Its
  // outcome is shown, but the typed text has to stay.
  gateway.control.release();
  expect(await screen.findByText(outcome)).toBeOnTheScreen();
  expect(screen.getByTestId('couponInput')).toHaveDisplayValue('FRETEG');
});

test('the choice for a missing item is saved only if it is another one', async () => {
  // Waiting until the option is gone confirms that the sheet closes after every choice, even an
  // unchanged one.
  const choose = async (option: string) => {
    await fireEvent.press(screen.getByRole('button', { name: /Se faltar/ }));
    await fireEvent.press(screen.getByTestId(option));
    await waitFor(() => expect(screen.queryByTestId(option)).toBeNull());
  };
  await choose('remove');
  expect(screen.getByText('cancelar o item')).toBeOnTheScreen();
  await choose('similar');
  expect(screen.getByText('aceito um similar')).toBeOnTheScreen();
  // This repeats the current answer, so it must close the sheet without adding a request to the
  // count.
  await choose('similar');
  await waitFor(() => expect(sent('ToggleAcceptSimilarProduct')).toBe(1));
});
