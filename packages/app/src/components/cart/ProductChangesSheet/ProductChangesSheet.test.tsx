/*
 * Tests the sheet against a gateway whose stock, delays and errors each test sets for itself. A
 * test logs in, gives the customer a cart, chooses a store and renders, and then something makes
 * the cart differ: another store, less stock or an expired cart. It answers the sheet through its
 * buttons and checks the chosen store or the cart that a query returns. The order matters, because
 * the gateway's changes and queued answers apply to the requests that follow them.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { Gateway } from '../../../../../gateway/src/gateway';
import { client } from '~/client/client';
import { selectedStoreIdReactiveVar } from '~/client/variables';
import { useCart } from '~/contexts/cart/CartProvider';
import { CART_QUERY } from '~/graphql/cart/cart';
import { PRODUCTS_LIST_QUERY } from '~/graphql/catalogue/productsList';
import type { CatalogueProduct } from '~/rules/product';
import { logInAs, openGateway, renderWithGateway } from '~/testing/renderWithGateway';
import { putInCart } from '~/testing/putInCart';
import { ProductChangesSheet } from './ProductChangesSheet';

const palmeiras = '101';
/**
 * The cart names this store by another id, '7002', which is what the tests compare with.
 */
const estacao = '102';

let gateway: Gateway;
beforeEach(async () => {
  gateway = await openGateway();
});

const press = (text: string) => fireEvent.press(screen.getByText(text));
const opened = () => screen.findByText('Seu carrinho mudou');
/**
 * The sheet goes only after the answer has been handled, so its absence has to be waited for.
 */
const closed = () => waitFor(() => expect(screen.queryByText('Seu carrinho mudou')).toBeNull());
const chooseStore = (id: string) => act(async () => void selectedStoreIdReactiveVar(id));
const cartIn = async (storeId: string) =>
  (await client.query({ query: CART_QUERY, variables: { storeId } })).data!.cart!;

/** Fills a cart in one store, then chooses a store with other prices and without sunflowers. */
async function changeStore() {
  await logInAs();
  await putInCart('morango bandeja', 2, palmeiras);
  await putInCart('girassol em vaso', 1, palmeiras);
  await chooseStore(palmeiras);
  await renderWithGateway(<ProductChangesSheet />, { gateway });
  // The stock drops only after both products are in the cart and the sheet is drawn for the cart's
  // own store. What opens the sheet is then the choice of the other store.
  gateway.control.change({ account: 'pomarim', products: { 'Girassol em vaso': { stock: 0 } } });
  await chooseStore(estacao);
  await opened();
}

test('a customer goes back to the cart’s store, and later takes the cart to the new one', async () => {
  await changeStore();
  expect(screen.getByText('Na loja que você escolheu, alguns produtos mudam:')).toBeOnTheScreen();
  await press('Variação de preço: 1 produto');
  expect(screen.getByText('Morango bandeja 250 g')).toBeOnTheScreen();
  await press('Sem estoque: 1 produto');
  expect(screen.getByText('Girassol em vaso')).toBeOnTheScreen();

  // Puts the sunflower back in stock before the return, so that the cart has nothing to report in
  // its own store and the sheet can stay closed.
  gateway.control.change({ account: 'pomarim', products: {} });
  await press('Cancelar');
  await closed();
  expect(selectedStoreIdReactiveVar()).toBe(palmeiras);

  await chooseStore(estacao);
  await opened();
  await press('Continuar');
  await closed();
  // An empty `changedCartItems` shows that the new store's cart has taken over the changes and has
  // none left to ask about.
  await waitFor(async () =>
    expect(await cartIn(estacao)).toMatchObject({ storeId: '7002', changedCartItems: [] }),
  );
  // the app had loaded the stores before, and the sheet found them in the cache
  expect(gateway.control.requests({ operation: 'GetAllStores' })).toHaveLength(1);
});

test('a product added in the new store before the answer joins the cart there, or is dropped', async () => {
  await logInAs();
  await putInCart('morango bandeja', 2, palmeiras);
  await chooseStore(palmeiras);
  let add: ReturnType<typeof useCart>['addItemToCart'];
  function Shelf() {
    // Renewed on each render, so that a later tap calls the function that belongs to the store
    // chosen by then.
    add = useCart().addItemToCart;
    return null;
  }
  await renderWithGateway(
    <>
      <Shelf />
      <ProductChangesSheet />
    </>,
    { gateway },
  );
  // The delay must be queued before the store is chosen, because it holds back the next cart
  // answer. In those 100 ms the product is fetched and added, so the tap comes before the app
  // knows the new store's cart.
  const tapMilk = async () => {
    gateway.control.next({ operation: 'Cart', delay: 100 });
    await chooseStore(estacao);
    const { data } = await client.query({
      query: PRODUCTS_LIST_QUERY,
      variables: { storeId: estacao, search: 'leite integral', page: 1, pageSize: 1 },
    });
    const product = data!.ecommerceProducts!.products[0] as CatalogueProduct;
    // `void` leaves the call's result unawaited, so the test can go on to the sheet.
    await act(async () => void add({ product, quantity: 3 }));
    await opened();
  };
  const quantities = async (storeId: string) =>
    (await cartIn(storeId)).cartItems!.map(({ quantity }) => quantity);

  await tapMilk();
  await press('Cancelar');
  await closed();
  // Only the 2 strawberry trays are left: the 3 milks were tapped for the store that was turned
  // down.
  expect(await quantities(palmeiras)).toEqual([2]);

  await tapMilk();
  await press('Continuar');
  await closed();
  // The same tap followed by "Continuar" keeps both: 2 trays moved from the old store and 3 milks
  // added in the new one.
  await waitFor(async () => expect(await quantities(estacao)).toEqual([2, 3]));
});

test('a failed move shows its error, and can be tried again', async () => {
  // Keeps the warnings of the failures provoked below out of the test output.
  jest.spyOn(console, 'warn').mockImplementation();
  await changeStore();
  gateway.control.next({ operation: 'ChangeCartStore', error: { message: 'A loja acabou de fechar' } });
  // The cart request fails as well, so the sheet has to offer the second try without a fresh cart
  // from the gateway.
  gateway.control.next({ operation: 'Cart', status: 500 });
  await press('Continuar');
  expect(await screen.findByText('A loja acabou de fechar')).toBeOnTheScreen();
  await opened();

  await press('Continuar');
  await closed();
  await waitFor(async () => expect((await cartIn(estacao)).storeId).toBe('7002'));
});

test('a cart that expired in its own store has no other store to go back to', async () => {
  await logInAs('celia@exemplo.com.br');
  // The chosen store is the cart's own, so the changes come from the cart's age and not from a
  // move. No product is put in here, since this customer already has a cart.
  await chooseStore(palmeiras);
  await renderWithGateway(<ProductChangesSheet />, { gateway });
  await opened();
  expect(screen.getByText('Desde a sua última visita, alguns produtos mudaram:')).toBeOnTheScreen();
  expect(screen.queryByText('Cancelar')).toBeNull();
  await press('Continuar');
  await closed();
  await waitFor(async () => expect((await cartIn(palmeiras)).changedCartItems).toEqual([]));
});

test('a change while the customer shops shows after the next press', async () => {
  await logInAs();
  await putInCart('morango bandeja', 2, palmeiras);
  await chooseStore(palmeiras);
  // An object that outlives the renders: `Shelf` replaces `tap` each time, and the test calls the
  // latest one. `tap` reads the first cart line without a check, so the test must wait for
  // "Carrinho pronto" before it calls it.
  const shopping = { tap: () => {} };
  function Shelf() {
    const { cartData, onSetItemRemarks } = useCart();
    shopping.tap = () => onSetItemRemarks({ cartItemId: cartData!.cartItems[0].id, remarks: 'Bem maduros' });
    return <Text>{cartData ? 'Carrinho pronto' : ''}</Text>;
  }
  await renderWithGateway(
    <>
      <Shelf />
      <ProductChangesSheet />
    </>,
    { gateway },
  );
  await screen.findByText('Carrinho pronto');
  // The cart holds 2 and the stock falls to 1, but the app learns of it only with the answer to
  // its next cart request. Saving a remark, which has nothing to do with quantity, is enough to
  // bring it.
  gateway.control.change({ account: 'pomarim', products: { 'Morango bandeja 250 g': { stock: 1 } } });
  await act(async () => shopping.tap());
  await opened();
  expect(screen.getByText(/Variação de quantidade/)).toBeOnTheScreen();
});
