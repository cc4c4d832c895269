/*
 * Plays whole shopping trips through the app's own queries and mutations: filling a cart,
 * ordering, paying, changing stores and finding them. The tests with a customer begin with
 * enter(), which opens a new app, logs in and returns helpers bound to it. Time is the variable
 * `now`, which the gateway reads through a function, so a test moves the clock by assigning it.
 * Within a test the steps build on each other and can't be reordered.
 */
import {
  ADD_OR_UPDATE_CART_ITEM_MUTATION,
  ALL_PAYMENT_METHODS_QUERY,
  APPLY_CART_COUPON_MUTATION,
  CART_QUERY,
  CHANGE_CART_STORE_MUTATION,
  CREATE_CART_ORDER_MUTATION,
  DELIVERY_SCHEDULE_QUERY,
  GET_ALL_STORES_QUERY,
  LOGIN_MUTATION,
  ORDER_DETAILS_QUERY,
  ORDERS_QUERY,
  OrderStatus,
  PRODUCTS_LIST_QUERY,
  SAVE_CART_DELIVERY_SCHEDULE_MUTATION,
  SAVE_CART_DELIVERY_TYPE_MUTATION,
  SAVE_CART_ONLINE_PAYMENT_METHOD_MUTATION,
} from '~/graphql';
import { samplePostalCodes } from './data/streets';
import { openApp } from './testing';

jest.mock('~/client/client', () => ({}));

let now: Date;
/**
 * The same stores also have the ids 7001 and 7002, which carts return as `storeId`. Requests below
 * use both kinds.
 */
const palmeiras = '101';
const estacao = '102';

async function enter() {
  now = new Date('2026-12-23T12:00:00-03:00');
  // The first test moves the clock by 45 hours, from noon on the 23rd to nine on the 25th. The
  // tokens last seven days so that the login survives this.
  const app = openApp({ now: () => now, tokenLifetime: 7 * 24 * 60 * 60 * 1000 });
  const { login } = await app.ask(LOGIN_MUTATION, { username: '529.982.247-25', password: 'feira123' });
  // `headers` is shared with `ask`, so setting it here logs in the requests that follow.
  app.headers.authorization = `Bearer ${login!.accessToken}`;

  const find = async (search: string, storeId = palmeiras) => {
    const { ecommerceProducts } = await app.ask(PRODUCTS_LIST_QUERY, {
      page: 1,
      pageSize: 5,
      storeId,
      search,
    });
    return ecommerceProducts!.products[0];
  };
  // The product is looked up in the store whose cart gets it, and the first search result is
  // taken, so the search text has to rank the wanted product first.
  const put = async (search: string, quantity: number, storeId = palmeiras) =>
    app.ask(ADD_OR_UPDATE_CART_ITEM_MUTATION, {
      data: { productId: (await find(search, storeId)).id, quantity, storeId },
    });
  const cart = async (storeId = palmeiras) => (await app.ask(CART_QUERY, { storeId })).cart!;
  return { ...app, find, put, cart, address: login!.consumer.addresses[0] };
}

test('from the first product to an order that is paid and delivered', async () => {
  const { ask, put, cart, address } = await enter();
  await put('queijo minas', 2);
  await put('banana prata organica', 1.2);
  await put('leite integral', 6);
  await put('morango bandeja', 1);
  // The quantities add up to 10.2, but the cart counts 10 items: the weight of the bananas leaves
  // no fraction in the count.
  expect(await cart()).toMatchObject({ quantityOfItems: 10, storeId: '7001', changedCartItems: [] });

  await expect(ask(APPLY_CART_COUPON_MUTATION, { storeId: palmeiras, coupon: 'NADA' })).rejects.toThrow(
    'cupom',
  );
  await ask(APPLY_CART_COUPON_MUTATION, { storeId: palmeiras, coupon: 'feira10' });
  // The code was typed in lower case, and the cart shows it as the shop writes it.
  expect(await cart()).toMatchObject({ coupon: 'FEIRA10', couponDiscountValue: 11.14, subTotal: 102.52 });

  // A function, because the same order is tried after each step. Until the cart is complete, the
  // error's code names the step to which the app has to return.
  const order = () => ask(CREATE_CART_ORDER_MUTATION, { storeId: '7001', sessionId: '' });
  await expect(order()).rejects.toMatchObject({ exception: { code: 'ORDER_RETURN_TO_CART' } });
  await ask(SAVE_CART_DELIVERY_TYPE_MUTATION, {
    storeId: palmeiras,
    deliveryType: 'DELIVERY',
    addressId: address.id,
  });
  // The delivery type is now known, so the next gap is reported: no day and hours have been
  // chosen.
  await expect(order()).rejects.toMatchObject({ exception: { code: 'ORDER_RETURN_TO_SCHEDULE_DELIVERY' } });

  const { cartDeliverySchedule } = await ask(DELIVERY_SCHEDULE_QUERY, {
    storeId: palmeiras,
    addressId: address.id,
  });
  const option = cartDeliverySchedule!.deliveries[0];
  // The third date on offer is 25 December, which the order's `scheduledDate` confirms below.
  // Another index would also need another date for the clock.
  await ask(SAVE_CART_DELIVERY_SCHEDULE_MUTATION, {
    storeId: palmeiras,
    addressId: address.id,
    deliveryScheduleItemId: option.id!,
    timeRangeId: option.scheduleDates![2]!.scheduleTimeRanges![0].id,
  });
  await expect(order()).rejects.toMatchObject({ exception: { code: 'ORDER_RETURN_TO_PAYMENT' } });

  const { cartOnlinePaymentMethods } = await ask(ALL_PAYMENT_METHODS_QUERY, { storeId: palmeiras });
  const pix = cartOnlinePaymentMethods!.paymentMethods.find(({ name }) => name === 'pix')!;
  await ask(SAVE_CART_ONLINE_PAYMENT_METHOD_MUTATION, { storeId: palmeiras, paymentMethodId: pix.id });
  const { createCartOrder } = await order();
  // Ordering empties the cart, so the order has to be read by its id from here on.
  expect(await cart()).toMatchObject({ quantityOfItems: 0, cartItems: [] });

  const details = async () => (await ask(ORDER_DETAILS_QUERY, { orderId: createCartOrder!.orderId! })).order!;
  // The total is 11.90 above the subtotal checked earlier, when no delivery had been chosen yet.
  // `scheduledDate` is a calendar day written as midnight UTC, not the hour of the delivery.
  expect(await details()).toMatchObject({
    orderStatus: 'AWAITING_PAYMENT',
    pendingPayment: true,
    orderTotalValue: 114.42,
    scheduledDate: '2026-12-25T00:00:00.000Z',
  });
  // Nothing is sent to pay or ship the order. Moving the clock is enough for it to count as paid
  // and on its way.
  now = new Date('2026-12-25T09:00:00-03:00');
  expect(await details()).toMatchObject({ orderStatus: 'OUT_FOR_DELIVERY', pendingPayment: false });
});

test('the sample customers have orders in every status, and one can be paid on the page of a payment service', async () => {
  const { gateway, headers, ask } = await enter();
  // Each call logs in as another customer and replaces the shared header, so the requests after
  // the last call are made as that customer.
  const orders = async (username: string) => {
    const { login } = await ask(LOGIN_MUTATION, { username, password: 'feira123' });
    headers.authorization = `Bearer ${login!.accessToken}`;
    return (await ask(ORDERS_QUERY, { page: 1, pageSize: 30 })).orders!.results.map((order) => order!);
  };
  const weekly = await orders('maria@exemplo.com.br');
  expect(weekly.length).toBeGreaterThan(20);
  expect(weekly.filter(({ active }) => active)).toHaveLength(2);

  const daily = await orders('compras@padariaipe.com.br');
  // Comparing sets checks both directions: every status occurs, and no order has one that the app
  // doesn't know.
  expect(new Set(daily.map(({ orderStatus }) => orderStatus))).toEqual(new Set(Object.values(OrderStatus)));
  const [{ id, onlinePayment }] = daily;
  expect(daily[0]).toMatchObject({ active: true, pendingPayment: true });
  // The payment page is reached through the gateway's own fetch, and the POST confirms the
  // payment. Afterwards the order moves on and loses its `redirectUrl`.
  const page = await gateway.fetch(onlinePayment!.redirectUrl!, { method: 'POST' });
  expect(await page.text()).toContain('Pagamento confirmado');
  expect((await ask(ORDER_DETAILS_QUERY, { orderId: id })).order).toMatchObject({
    orderStatus: 'IN_SEPARATION',
    onlinePayment: { redirectUrl: null },
  });
});

test('a cart that would change in another store stays where it is until the customer agrees', async () => {
  const { ask, put, cart, gateway } = await enter();
  await put('morango bandeja', 2);
  // Asking for the cart with another store's id is a preview: `changedCartItems` tells what would
  // differ there, while `storeId` still names the old store.
  const elsewhere = await cart(estacao);
  expect(elsewhere).toMatchObject({
    storeId: '7001',
    changedCartItems: [{ __typename: 'UpdatedCartItemChange', product: { name: 'Morango bandeja 250 g' } }],
  });
  await ask(CHANGE_CART_STORE_MUTATION, { storeId: estacao });
  // After the move the line has the new store's terms, so there is nothing left to report.
  expect(await cart(estacao)).toMatchObject({ storeId: '7002', quantityOfItems: 2, changedCartItems: [] });

  // The cart is already in this store, so now the stock causes the change: of the 2 wanted only 1
  // is left. Reading the cart reports this without lowering the stored quantity.
  gateway.control.change({ account: 'pomarim', products: { 'Morango bandeja 250 g': { stock: 1 } } });
  expect((await cart(estacao)).changedCartItems).toMatchObject([
    { updates: [{ __typename: 'QuantityCartItemUpdate', fromQuantity: 2, toQuantity: 1 }] },
  ]);
  // With no stock the product is reported as removed, not as an update to the quantity 0.
  gateway.control.change({ account: 'pomarim', products: { 'Morango bandeja 250 g': { stock: 0 } } });
  expect((await cart(estacao)).changedCartItems).toMatchObject([{ __typename: 'RemovedCartItemChange' }]);
});

test('stores are found by both ids, and filters only return stores of the full list', async () => {
  const { ask, cart } = await enter();
  const list = async (variables = {}) => (await ask(GET_ALL_STORES_QUERY, variables)).stores!;
  const all = await list();
  const ids = all.flatMap(({ id, ecommerceId }) => [id, ecommerceId]);
  // Twice as many different ids as stores means that no id occurs twice, not even as the other
  // kind of id of another store. Otherwise a lookup by either id could be ambiguous.
  expect(new Set(ids).size).toBe(2 * all.length);
  expect((await cart('7002')).storeId).toBe((await cart(estacao)).storeId);

  const names = async (variables: object) => {
    const stores = await list(variables);
    // Filtered stores must equal entries of the full list in all fields, not just in their names.
    expect(all).toEqual(expect.arrayContaining(stores));
    return stores.map(({ name }) => name);
  };
  const { oneStore, severalStores } = samplePostalCodes.pomarim;
  expect(await names({ postalCode: oneStore })).toEqual(['Pomarim Palmeiras']);
  expect(await names({ postalCode: severalStores, pickup: true })).toHaveLength(3);
  expect(await names({ postalCode: samplePostalCodes.unknown })).toEqual([]);
  expect(await names({ coordinates: { lat: -22.893, lng: -47.0225 }, postalCode: '01001-000' })).toHaveLength(
    1,
  );
  expect(await names({ pickup: true })).not.toContain('Pomarim Vale Verde');
});

test.each(['pomarim', 'azulao'] as const)(
  '%s has sample postal codes for one, several and no stores',
  async (account) => {
    const { ask } = openApp({ account });
    const served = async (postalCode: string) =>
      (await ask(GET_ALL_STORES_QUERY, { postalCode })).stores!.length;
    const { oneStore, severalStores, noStore } = samplePostalCodes[account];
    // The single result for `oneStore` and the empty list for `noStore` are exact, while
    // `severalStores` just needs more than one, so the accounts may differ there.
    expect([await served(oneStore), await served(noStore)]).toEqual([1, 0]);
    expect(await served(severalStores)).toBeGreaterThan(1);
  },
);
