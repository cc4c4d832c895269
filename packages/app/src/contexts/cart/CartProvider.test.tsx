/*
 * Runs the cart behind `CartProvider` against a gateway whose answers a test can delay or turn
 * into errors. `shop` logs a customer in and renders small components that copy what the cart
 * hooks return into `read`. The tests tap through these copies, wait until the cart is at rest or
 * shows what they expect, and compare it with the requests that the gateway got. Whatever
 * `control.next` arranges has to be set before the tap that it is meant for.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { client } from '~/client/client';
import { DELIVERY_TYPE_QUERY } from '~/client/localState';
import { enableSalesReactiveVar, selectedStoreIdReactiveVar } from '~/client/variables';
import { ADD_OR_UPDATE_CART_ITEM_MUTATION } from '~/graphql/cart/addOrUpdateCartItem';
import { PRODUCTS_LIST_QUERY } from '~/graphql/catalogue/productsList';
import { logInAs, openGateway, renderWithGateway } from '~/testing/renderWithGateway';
import { turnTo } from '~/testing/turnTo';
import { useConsumer } from '../session/ConsumerProvider';
import { logOut } from '../session/login';
import { useCart } from './CartProvider';
import { useCartLine } from './CartContext';
import { useProductCartItem } from './useProductCartItem';
import type { CatalogueProduct } from '~/rules/product';

/** Logs a customer in at the first store. `read` is what the screens read of the cart. */
async function shop() {
  const gateway = await openGateway();
  selectedStoreIdReactiveVar('101');
  await logInAs();
  const { data } = await client.query({
    query: PRODUCTS_LIST_QUERY,
    variables: { storeId: '101', page: 1, pageSize: 400 },
  });
  const products: CatalogueProduct[] = data!.ecommerceProducts!.products;
  // A stock above 20 leaves room for the 15 pieces that the coupon test puts into the cart.
  const [milk, bread] = products.filter(({ initialWeight, stock }) => !initialWeight && Number(stock) > 20);

  // Rendering refills these fields, so tests go through `read` at the moment of use. A `cart` or
  // `tapBread` taken out earlier would belong to an old render.
  const read = {
    cart: {} as ReturnType<typeof useCart>,
    type: '' as string | null,
    renders: 0,
    tapBread: (_quantity: number): unknown => undefined,
  };
  function Bar() {
    read.cart = useCart();
    read.type = useConsumer().favoriteDeliveryType;
    return null;
  }
  function MilkCard() {
    useCartLine(milk.id);
    read.renders++;
    return null;
  }
  function BreadCard() {
    read.tapBread = useProductCartItem(bread).onChangeQuantity;
    return null;
  }
  await renderWithGateway(
    <>
      <Bar />
      <MilkCard />
      <BreadCard />
    </>,
    { gateway },
  );
  await waitFor(() => expect(read.cart.cartData).toBeDefined());
  return {
    gateway,
    read,
    milk,
    bread,
    // Quantities are the line's new totals, not steps: 1 and then 3 ends at 3.
    take: (product: CatalogueProduct, ...quantities: number[]) =>
      act(async () => {
        // Nothing waits for a save here, so the next quantity comes while the one before is still
        // under way. Without the catch, a refused save would end as an unhandled rejection.
        for (const quantity of quantities) read.cart.addItemToCart({ product, quantity }).catch(() => {});
      }),
    choose: (deliveryType: 'DELIVERY' | 'PICK_UP') =>
      act(async () => void client.writeQuery({ query: DELIVERY_TYPE_QUERY, data: { deliveryType } })),
    rest: () => act(() => read.cart.whenAtRest()),
    // Undefined without a cart, so a match with an empty list also proves that a cart is there.
    names: () => read.cart.cartData?.cartItems.map(({ product, quantity }) => `${quantity} ${product.name}`),
  };
}

test('a tap renders only the components that show its line', async () => {
  const { read, take, rest, milk, bread } = await shop();
  await take(milk, 1);
  await rest();
  const before = read.renders;
  await take(bread, 1);
  await take(bread, 2);
  await rest();
  expect(read.renders).toBe(before);
});

test('nothing of one customer’s cart lands in the next one’s', async () => {
  const { gateway, read, take, milk, bread, names } = await shop();
  // Keeps the save of 1 open, so that the 2 is still waiting behind it at the logout.
  gateway.control.next({ operation: 'AddOrUpdateCartItem', delay: 100 });
  await take(milk, 1);
  await take(milk, 2);
  await act(() => logOut());
  expect(read.cart.cartData).toBeUndefined();
  expect(read.cart.hasProductsInCart).toBe(false);

  await act(() => logInAs('joao@exemplo.com.br'));
  await waitFor(() => expect(names()).toEqual([]));
  await take(bread, 1);
  // Outlasts the delay of 100, so the former customer's late answer would show by now.
  await act(() => new Promise((resolve) => setTimeout(resolve, 200)));
  expect(names()).toEqual([`1 ${bread.name}`]);
  const sent = gateway.control.requests({ operation: 'AddOrUpdateCartItem' });
  // Milk's 1 and bread's 1. Milk's 2 was dropped with the logout.
  expect(sent.map(({ variables }) => variables.data)).toMatchObject([{ quantity: 1 }, { quantity: 1 }]);
});

test('what was tapped in one store is there before the cart goes on to the next', async () => {
  const { gateway, read, take, rest, milk, bread, names } = await shop();
  gateway.control.next({ operation: 'AddOrUpdateCartItem', delay: 100 });
  await take(milk, 1);
  await take(milk, 3);
  await act(async () => void read.tapBread(2)); // and at once on to the next store
  await act(async () => void selectedStoreIdReactiveVar('103'));
  await waitFor(() => expect(read.cart.cartData).toBeDefined());
  await rest();
  expect(new Set(names())).toEqual(new Set([`3 ${milk.name}`, `2 ${bread.name}`]));
  const asked = gateway.control.requests().filter(({ operation }) => /Cart/.test(operation));
  // Milk's 1, milk's 3 and bread's 2. The second `Cart` may only come after them, or it would miss
  // what was tapped last.
  const saves = Array(3).fill('AddOrUpdateCartItem');
  expect(asked.map(({ operation }) => operation)).toEqual(['Cart', ...saves, 'Cart']);
});

test.each([
  ['more', [3, 4], 'AddOrUpdateCartItem', ['Ocorreu algum problema ao adicionar este item ao carrinho']],
  ['less', [1], 'AddOrUpdateCartItem', ['Agora não']],
  ['none: that it comes back says enough', [1, 0], 'RemoveCartItem', []],
])('a refusal is told to a customer who wanted %s', async (_, taps, operation, messages) => {
  const { gateway, read, take, rest, bread, names } = await shop();
  await take(bread, 2);
  await rest();
  gateway.control.next({ operation, error: { message: 'Agora não' } });
  // The taps have to go out as one request. If the 1 were saved before the 0, the refused removal
  // would bring back 1 instead of 2.
  await act(() => Promise.all(taps.map((quantity) => read.tapBread(quantity))));
  expect(names()).toEqual([`2 ${bread.name}`]);
  // Matches both the app's own text and the gateway's reason, so showing the two together would
  // fail as well.
  const shown = screen.queryAllByText(/adicionar|Agora não/);
  expect(shown.map(({ props }) => props.children)).toEqual(messages);
});

test('who comes back to the app finds what was put into the cart elsewhere', async () => {
  const { read, take, rest, milk, bread, names } = await shop();
  await take(milk, 1);
  await rest();
  await turnTo('background');
  const data = { productId: bread.id, quantity: 2, storeId: '101' };
  // Goes past the live cart, which can learn of the bread only by loading again.
  await client.mutate({ mutation: ADD_OR_UPDATE_CART_ITEM_MUTATION, variables: { data } });
  await turnTo('active');
  await waitFor(() => expect(names()).toEqual([`1 ${milk.name}`, `2 ${bread.name}`]));
  expect(read.cart.isCartLoading).toBe(false);
});

test('a coupon is judged when the cart has come to rest', async () => {
  const { read, take, rest, milk } = await shop();
  const enough = 15;
  await take(milk, enough);
  await act(() => read.cart.onCartCouponChanged('FEIRA10'));
  // Dips below the coupon's minimum and returns at once. Judging the coupon at the 1 would lose
  // it.
  await take(milk, 1, enough);
  await rest();
  expect(read.cart.cartData).toMatchObject({ coupon: 'FEIRA10', couponPercentage: 10 });
  await take(milk, 1);
  await waitFor(() => expect(read.cart.cartData).toMatchObject({ coupon: '', quantityOfItems: 1 }));
});

test('a store that sells nothing to apps takes no taps, and the next one does', async () => {
  const { read } = await shop();
  await act(async () => void selectedStoreIdReactiveVar('104'));
  await screen.findByText('Loja fechada para compras no momento.');
  expect(enableSalesReactiveVar()).toBe(false);
  await act(async () => void selectedStoreIdReactiveVar('102'));
  await waitFor(() => expect(read.cart.cartData).toBeDefined());
  expect(enableSalesReactiveVar()).toBe(true);
});

test('the cart follows the way of delivery that the customer chooses', async () => {
  const { gateway, read, choose } = await shop();
  await act(() => read.cart.saveCartDeliveryType());
  await waitFor(() => expect(read.type).toBe('PICK_UP'));

  gateway.control.next({ operation: 'SaveCartDeliveryType', delay: 50 });
  await choose('DELIVERY');
  expect(read.cart.loadingSaveDeliveryType).toBe(true);
  await act(() => read.cart.refetchCart()); // which still says otherwise
  // The loaded cart still has `PICK_UP`, which must not replace a choice that is being saved.
  expect(read.type).toBe('DELIVERY');
  await waitFor(() => expect(read.cart.cartData?.deliveryType).toBe('DELIVERY'));
  // One save was asked for above, and one followed from the choice. The outdated cart caused no
  // third.
  expect(gateway.control.requests({ operation: 'SaveCartDeliveryType' })).toHaveLength(2);
});
