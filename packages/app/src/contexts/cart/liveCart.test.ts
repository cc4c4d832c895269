/*
 * Plays a customer's taps on a `LiveCart` and compares what it shows with what the gateway's cart
 * holds in the end. `enter` loads the products and then puts itself between the client and the
 * gateway, so that each test sets how long a request takes and whether it or its answer gets
 * through. From then on time stands still until `pass` moves it, which lets a test tap again while
 * a request is on its way. The gateway's cart is read by `held` or straight from its data. The
 * tests go from single taps, coupons and reopened carts to seeded random runs with failing
 * requests and late orders.
 */
import { cartOf } from '../../../../gateway/src/shop/cart';
import { ordersOf } from '../../../../gateway/src/shop/orderHistory';
import { modelOf } from '../../../../gateway/src/shop/products';
import { client, queueLink } from '~/client/client';
import { CART_QUERY } from '~/graphql/cart/cart';
import { PRODUCTS_LIST_QUERY } from '~/graphql/catalogue/productsList';
import { leaveOutField } from '~/testing/leaveOut';
import { readyToOrder } from '~/testing/readyToOrder';
import { logInAs, openGateway } from '~/testing/renderWithGateway';
import { describeOrder, formerOrders } from '../order/findOrder';
import { lookForOrders } from '../order/lookForOrders';
import { placeOrder } from '../order/placeOrder';
import { isOrderOpen } from '../order/sentOrders';
import { changeCoupon } from './coupon';
import { lineTotal } from '~/rules/cartTotals';
import { largestQuantity } from '~/rules/largestQuantity';
import { LiveCart } from './liveCart';
import type { CatalogueProduct } from '~/rules/product';
import { cartRequests } from './requests';
import { keepTaps, restoreTaps } from './unsavedTaps';

const store = { id: '101', ecommerceId: '7001' };

/** Random numbers that are the same for the same seed. */
function dice(seed: number) {
  // The seed must not be 0 or a multiple of 2147483647, or every number would be 0. The products
  // stay far below 2^53, so they are exact: 7919 * 48271 = 382258049, and a first roll with 100
  // sides gives 49.
  let state = seed;
  return (sides: number) => {
    state = (state * 48271) % 2147483647;
    // From 0 up to `sides - 1`, so `!roll(3)` holds one time in three.
    return state % sides;
  };
}

/**
 * Looks up `setTimeout` when called, so after `enter` these waits end only as `pass` moves the
 * clock.
 */
const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** What becomes of a request. "unheard": it never reaches the gateway. "lost": only its answer gets lost. */
type Fate = 'answered' | 'refused' | 'unheard' | 'lost';

/**
 * `fetch` rejects with a `TypeError` when no answer comes. A request that got lost and an answer
 * that got lost thus look the same to the client.
 */
const noNetwork = () => new TypeError('Network request failed');
/**
 * GraphQL reports an error in the body of an answer with status 200. Unlike the body of a real
 * `Response`, this one can be read any number of times, so all refused requests share it.
 */
const refusal = {
  status: 200,
  headers: new Headers(),
  text: async () => '{"errors":[{"message":"Agora não"}]}',
};

/** Opens a customer's cart. The test decides what becomes of each request. */
async function enter() {
  // All this comes before `fetch` is replaced and the clock is stopped, so it runs in real time
  // and doesn't show up in `sent`.
  const gateway = await openGateway();
  await logInAs();
  const { data } = await client.query({
    query: PRODUCTS_LIST_QUERY,
    variables: { storeId: store.id, page: 1, pageSize: 400 },
  });
  const products: CatalogueProduct[] = data!.ecommerceProducts!.products;
  // Sold in whole units and with at least ten in stock, so the small quantities of the tests fit.
  // A missing stock becomes 0 or NaN, and neither is above 9.
  const byUnit = products.filter(({ initialWeight, stock }) => !initialWeight && Number(stock) > 9);

  const reachable = globalThis.fetch;
  // Both functions are looked up anew for each request, so a test can replace them midway.
  const network = {
    delay: () => 10,
    fate: (): Fate => 'answered',
    /** Each change that was sent, as "operation quantity". */
    sent: [] as string[],
  };
  globalThis.fetch = async (url, init) => {
    const { operationName, variables } = JSON.parse(String(init?.body));
    // Logged on leaving, so requests that don't arrive count too. Loading the cart is left out, as
    // tests only count changes. Without a quantity, `join` leaves a space at the end, which `trim`
    // removes.
    if (operationName !== 'Cart')
      network.sent.push([operationName, variables.data?.quantity].join(' ').trim());
    // Settled on leaving: a test that changes `fate` afterwards doesn't touch requests already on
    // their way.
    const fate = network.fate();
    // The way there. The way back has a delay of its own, so an answered request takes 20 ms by
    // default.
    await wait(network.delay());
    if (fate === 'unheard') throw noNetwork();
    if (fate === 'refused') return refusal as Response;
    // A "lost" request gets this far too: the gateway has made the change by the time the client
    // sees an error.
    const answer = await reachable(url, init);
    await wait(network.delay());
    if (fate === 'lost') throw noNetwork();
    return answer;
  };
  // What stays real lets promises and the gateway's work go on without moving the clock.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });

  // Without `former` the new cart knows nothing of an earlier one, as after a restart. With it,
  // the new cart can wait for what the earlier one still has to send.
  const visit = (former?: LiveCart) =>
    new LiveCart(cartRequests(store), { onFetched() {}, onFetchFailed() {} }, former);
  const liveCart = visit();
  return {
    gateway,
    reachable,
    network,
    products,
    milk: byUnit[0],
    bread: byUnit[1],
    liveCart,
    // Not marked as a tap, so it doesn't prolong the pause that `LineSender` waits for before
    // sending.
    take: (product: CatalogueProduct, quantity: number) =>
      liveCart.changeLine(product, { amount: { quantity } }),
    tap: (product: CatalogueProduct, quantity: number) =>
      liveCart.changeLine(product, { amount: { quantity } }, { isTap: true }),
    // Needs a loaded cart, hence the `pass(100)` with which most tests begin.
    shown: () =>
      Object.fromEntries(
        liveCart.shown.cart!.cartItems.map(({ product, quantity }) => [product.name, quantity]),
      ),
    /** Opens the cart again, as after a restart or a change of the store. */
    reopen: visit,
    /** The gateway's cart, asked without the app's own requests. */
    async held() {
      // Stays in place afterwards: later requests have no delay or fate and aren't logged. So call
      // this when the network has done its part.
      globalThis.fetch = reachable;
      const { data: answer } = await client.query({
        query: CART_QUERY,
        variables: { storeId: store.id },
        fetchPolicy: 'no-cache',
      });
      return answer!.cart!;
    },
  };
}

/**
 * Also lets promises settle between the timers, so a whole chain of requests can run within one
 * call.
 */
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

beforeEach(() => jest.spyOn(console, 'warn').mockImplementation(() => {}));
afterEach(() => {
  // The tests share this link, and one that closed it would leave the next one offline.
  queueLink.open();
  jest.useRealTimers();
  jest.restoreAllMocks();
});

it('sends the latest quantity only, and each product for itself', async () => {
  const { take, milk, bread, network, shown, liveCart, held } = await enter();
  await pass(100);
  // `LineSender` reads the wish again just before sending, after its awaits. These three calls
  // come before that, so only 3 leaves.
  for (const quantity of [1, 2, 3]) void take(milk, quantity);
  void take(bread, 1);
  // The first answers need 20 ms, so the request for 3 is still under way. 4 and 5 wait for it,
  // and only 5 follows.
  await pass(15);
  for (const quantity of [4, 5]) void take(milk, quantity);
  expect(shown()).toEqual({ [milk.name]: 5, [bread.name]: 1 });
  await pass(1000);
  expect(network.sent).toEqual(['AddOrUpdateCartItem 3', 'AddOrUpdateCartItem 1', 'AddOrUpdateCartItem 5']);
  expect((await held()).cartItems).toEqual(liveCart.shown.cart!.cartItems);
});

it('counts each tap at once, and sends them together when the customer pauses or goes on', async () => {
  const { tap, milk, network, shown, liveCart, held } = await enter();
  await pass(100);
  // 390 ms is just under the pause of 400 ms, so each tap puts off the sending. After the third,
  // 390 + 100 ms are enough.
  for (const quantity of [1, 2, 3]) {
    void tap(milk, quantity);
    await pass(390);
    expect(shown()).toEqual({ [milk.name]: quantity });
  }
  expect(network.sent).toEqual([]);
  await pass(100);
  expect(network.sent).toEqual(['AddOrUpdateCartItem 3']);

  // The gateway holds 3 already, so the line counts as saved without a request.
  for (const quantity of [4, 3]) void tap(milk, quantity); // back where it was
  await pass(1000);
  expect(network.sent).toHaveLength(1);

  void tap(milk, 5);
  // Asking for rest has to send the waiting tap at once: the 100 ms below are shorter than the
  // pause.
  void liveCart.whenAtRest();
  await pass(100);
  expect((await held()).cartItems).toMatchObject([{ quantity: 5 }]);
});

it('shows at once the prices and sums to which the gateway comes', async () => {
  const { liveCart, products, held } = await enter();
  await pass(100);
  products.forEach((product, index) => {
    const step = product.incrementalWeight ?? 1;
    // One to thirteen steps, at most what may be bought. Rounding removes the noise of binary
    // fractions: three steps of 0.1 would be 0.30000000000000004.
    const quantity = Math.min(Number((step * (1 + (index % 13))).toFixed(3)), largestQuantity(product));
    const variants = product.variants ?? [];
    // Without variants the index is `index % 0`, which is NaN, so the variant is undefined.
    void liveCart.changeLine(product, { amount: { quantity, variant: variants[index % variants.length] } });
  });
  // Read before any time passes, so these sums are the app's own and no answer can have touched
  // them.
  const { cartItems, subTotal, ecommerceFeeValue, quantityOfItems } = liveCart.shown.cart!;
  await pass(5000);
  const truth = await held();
  // Keeps the comparison below from passing on a cart that is nearly empty.
  expect(cartItems.length).toBeGreaterThan(200);
  expect(cartItems.map((item) => [item.product.name, lineTotal(item)])).toEqual(
    truth.cartItems!.map((item) => [item.product.name, lineTotal(item)]),
  );
  expect(truth).toMatchObject({ subTotal, ecommerceFeeValue, quantityOfItems });
});

it('takes a discount off once, although the gateway names it apart from the price', async () => {
  const { liveCart, take, products, held } = await enter();
  await pass(100);
  const offer = products.find(({ priceWithDiscount }) => priceWithDiscount)!;
  void take(offer, 1);
  await pass(1000);
  // The line must carry the discount before the second change, or the sum below wouldn't put it to
  // the test.
  expect(liveCart.lineOf(offer.id)!.discount).toBeGreaterThan(0);
  void take(offer, 2);
  const { subTotal } = liveCart.shown.cart!;
  await pass(1000);
  expect((await held()).subTotal).toBe(subTotal);
});

it('takes a product out again that the gateway had not answered yet', async () => {
  const { take, milk, shown, held } = await enter();
  await pass(100);
  void take(milk, 1);
  // The request for 1 is halfway to the gateway. The removal has to wait for its answer, which
  // brings the line's id.
  await pass(5);
  void take(milk, 0);
  expect(shown()).toEqual({});
  await pass(1000);
  expect((await held()).cartItems).toEqual([]);
});

it.each([0, 1])('takes out a product whose line the gateway has not named (%i before)', async (before) => {
  const { take, milk, network, held } = await enter();
  await pass(100);
  if (before) void take(milk, before);
  await pass(1000);
  // The save succeeds, but its answer lacks the line and thus the id. `LineSender` then loads the
  // cart to find the id before it removes the line.
  leaveOutField('addOrUpdateCartItem.cartItem');
  void take(milk, before + 1);
  await pass(25); // answered, but the cart hasn't been loaded again
  network.sent = [];
  void take(milk, 0);
  await pass(1000);
  expect(network.sent).toEqual(['RemoveCartItem']);
  expect((await held()).cartItems).toEqual([]);
});

it('puts what was tapped before the cart was known on top of what it holds', async () => {
  const { take, milk, bread, reopen } = await enter();
  await pass(100);
  void take(milk, 4);
  void take(bread, 2);
  await pass(1000);
  const later = reopen();
  // The new cart hasn't loaded yet, so these taps count from 0. Milk ends one up, on top of the 4
  // held: 5. Bread ends where it began, so its 2 stay.
  for (const quantity of [1, 0, 1]) void later.changeLine(milk, { amount: { quantity } }, { isTap: true });
  for (const quantity of [1, 0]) void later.changeLine(bread, { amount: { quantity } }, { isTap: true });
  expect(later.lineOf(milk.id)?.quantity).toBe(1);
  await pass(1000);
  expect([milk, bread].map(({ id }) => later.lineOf(id)?.quantity)).toEqual([5, 2]);
});

it('falls back to what the gateway holds when a save fails, but not from a newer tap', async () => {
  const { take, milk, bread, shown, network } = await enter();
  await pass(100);
  void take(milk, 2);
  await pass(1000);
  network.fate = () => 'refused';
  // Caught at once, because the promise rejects while the test is still waiting for the clock.
  const outcome = take(milk, 3).catch(() => 'refused');
  void take(bread, 1).catch(() => {});
  await pass(5);
  // The refused 1 is no longer the latest wish when its error comes, so the line goes on to send 2
  // and doesn't fall back.
  void take(bread, 2);
  network.fate = () => 'answered';
  await pass(1000);
  expect(await outcome).toBe('refused');
  expect(shown()).toEqual({ [milk.name]: 2, [bread.name]: 2 });
});

it('holds taps while the phone is offline, and sends the latest when it is back', async () => {
  const { take, milk, bread, network, shown } = await enter();
  await pass(100);
  network.fate = () => 'unheard';
  void take(milk, 1); // leaves before the phone notices
  await pass(50);
  queueLink.close();
  for (const quantity of [1, 2, 3]) void take(bread, quantity);
  await pass(60_000);
  expect(shown()).toEqual({ [milk.name]: 1, [bread.name]: 3 });

  network.fate = () => 'answered';
  // Forgets the attempt for milk that didn't arrive, so that only what leaves after the
  // reconnection is counted.
  network.sent = [];
  queueLink.open();
  await pass(1000);
  expect(network.sent).toEqual(['AddOrUpdateCartItem 3', 'AddOrUpdateCartItem 1']);
  expect(shown()).toEqual({ [milk.name]: 1, [bread.name]: 3 });
});

it('lets a save that got stuck hold no other line', async () => {
  const { take, milk, bread, network, held } = await enter();
  await pass(100);
  let isStuck = true;
  network.delay = () => (isStuck ? 1e9 : 10);
  void take(milk, 1);
  // Lets the request for milk leave while `isStuck` still holds, as it asks for its delay on
  // leaving.
  await pass(0);
  isStuck = false;
  void take(bread, 1);
  await pass(1000);
  expect(network.sent).toHaveLength(2);
  await pass(25_000);
  // The first request for milk is still stuck on its way there, so it's the third that brings milk
  // into the cart.
  expect(network.sent).toHaveLength(3);
  expect((await held()).cartItems).toHaveLength(2);
});

it('tells the gateway how to pick a product once the line has its id', async () => {
  const { liveCart, take, milk, network, held } = await enter();
  await pass(100);
  // All three wishes are made at once. The quantity goes first, since its answer brings the id
  // that the other two requests need.
  void take(milk, 1);
  void liveCart.changeLine(milk, { remarks: 'Bem gelado' });
  void liveCart.changeLine(milk, { acceptSimilar: true });
  expect(liveCart.lineOf(milk.id)).toMatchObject({ remarks: 'Bem gelado', acceptSimilar: true });
  await pass(1000);
  expect(network.sent).toEqual(['AddOrUpdateCartItem 1', 'SetCartItemRemarks', 'ToggleAcceptSimilarProduct']);
  expect((await held()).cartItems).toMatchObject([{ remarks: 'Bem gelado', acceptSimilar: true }]);
});

it('empties the cart under the taps that were on their way, and keeps the later ones', async () => {
  const { liveCart, take, milk, bread, shown, held } = await enter();
  await pass(100);
  void take(milk, 1);
  await pass(5);
  // At this moment 1 is on its way and 2 is waiting. Emptying has to undo the one and drop the
  // other.
  void take(milk, 2);
  void liveCart.empty();
  expect(shown()).toEqual({});
  void take(bread, 1);
  await pass(1000);
  expect(shown()).toEqual({ [bread.name]: 1 });
  expect((await held()).cartItems).toEqual(liveCart.shown.cart!.cartItems);
});

it('changes the whole cart after the taps before it, and before those after it', async () => {
  const { liveCart, take, milk, bread, network } = await enter();
  await pass(100);
  void take(milk, 1);
  const coupon = changeCoupon(liveCart, 'FRETEGRATIS');
  // The tap for milk was answered after 20 ms, so bread comes while the coupon is being changed
  // and has to wait for it.
  await pass(25);
  void take(bread, 1);
  await pass(1000);
  await coupon;
  expect(network.sent).toEqual(['AddOrUpdateCartItem 1', 'ApplyCartCoupon', 'AddOrUpdateCartItem 1']);
  expect(liveCart.shown.cart).toMatchObject({ coupon: 'FRETEGRATIS', freeShippingCoupon: true });
});

it('changes the whole cart once at a time, as often as an answer gets lost', async () => {
  const { liveCart, network } = await enter();
  await pass(100);
  // Only the first request loses its answer, so the first coupon is sent twice. Its removal has to
  // wait for the repetition, or the coupon would come back.
  const fates: Fate[] = ['lost'];
  network.fate = () => fates.shift() ?? 'answered';
  const coupons = [changeCoupon(liveCart, 'FRETEGRATIS'), changeCoupon(liveCart)];
  await pass(5000);
  await Promise.all(coupons);
  expect(network.sent).toEqual(['ApplyCartCoupon', 'ApplyCartCoupon', 'RemoveCartCoupon']);
  expect(liveCart.shown.cart?.coupon).toBeFalsy();
});

it('waits for everything that was begun in the cart before it', async () => {
  const { liveCart, network, reopen } = await enter();
  await pass(100);
  const delays = [10, 10, 50]; // there and back, and the next one there
  network.delay = () => delays.shift() ?? 5;
  void changeCoupon(liveCart, 'BEMVINDO').catch(() => {}); // it asks for more in the cart
  await pass(5);
  void changeCoupon(liveCart, 'FRETEGRATIS');
  liveCart.close();
  const next = reopen(liveCart);
  await pass(1000);
  expect(next.shown.cart).toMatchObject({ coupon: 'FRETEGRATIS' });
});

it('waits for taps in the previous cart also after a long time offline', async () => {
  const { liveCart, tap, milk, network, reopen } = await enter();
  await pass(100);
  queueLink.close();
  void tap(milk, 2);
  liveCart.close();
  const next = reopen(liveCart);
  await pass(60_000);
  network.delay = () => 200; // the cart would come back before the tap has arrived
  queueLink.open();
  await pass(1500);
  expect(next.shown.cart?.cartItems).toMatchObject([{ quantity: 2 }]);
});

it.each<[string, { arrives: boolean; orderAfter?: number }, number]>([
  ['has not arrived', { arrives: false }, 5],
  ['has arrived all the same', { arrives: true }, 5],
  ['comes before an order', { arrives: false, orderAfter: 0 }, 1],
  ['meets an order while it is saved', { arrives: false, orderAfter: 400 }, 1],
])('saves a tap after a reload that %s', async (_, { arrives, orderAfter }, quantity) => {
  const { gateway, liveCart, take, tap, milk, network, reopen } = await enter();
  await pass(100);
  void take(milk, 4);
  await pass(1000);
  // The tap's request either arrives after 10 ms with its answer stuck, or is stuck on the way
  // there. Requests after the reload take 100 ms each way.
  const delays = arrives ? [10, 1e9] : [1e9];
  network.delay = () => delays.shift() ?? 100;
  void tap(milk, 5);
  // Without this the tap would still be waiting for the pause when the page is left, and nothing
  // would be on its way.
  liveCart.sendTaps();
  keepTaps(liveCart);
  await pass(200);
  const account = gateway.account('pomarim');
  // Stands for an order made elsewhere: the gateway's cart loses its lines. The tap went from 4 to
  // 5, so 1 is left of it, whereas without an order the result is 5 whether or not the tap had
  // arrived.
  const order = () => (cartOf(account, account.consumers[0]).lines = []);
  if (orderAfter !== undefined) setTimeout(order, orderAfter);
  const next = reopen();
  void restoreTaps(next);
  await pass(2000);
  expect(next.shown.cart?.cartItems).toMatchObject([{ quantity }]);
});

it('puts a tap on top of what another device has left in the cart', async () => {
  const { gateway, liveCart, take, tap, milk } = await enter();
  await pass(100);
  void take(milk, 4);
  await pass(1000);
  const account = gateway.account('pomarim');
  cartOf(account, account.consumers[0]).lines = []; // ordered there
  liveCart.refetchQuietly(); // the customer comes back to this one, and taps before the answer
  // The customer still sees 4, so 5 means one more. On top of the emptied cart that makes 1.
  void tap(milk, 5);
  await pass(1000);
  expect(liveCart.shown.cart?.cartItems).toMatchObject([{ quantity: 1 }]);
});

it('puts a tap on top of what an order has left that the former store’s cart had sent', async () => {
  const { liveCart, reachable, reopen } = await enter();
  // Can't be awaited right here: its requests need the clock to move, which the next line does.
  const preparing = readyToOrder().then(() => Promise.all([liveCart.whenConfirmed(), formerOrders()]));
  await pass(5000);
  const [cart, former] = await preparing;
  globalThis.fetch = async (url, init) => {
    // The order is made long after the customer has gone on to the next cart, which still shows
    // the ordered lines until then.
    if (String(init?.body).includes('createCartOrder')) await wait(15_000);
    return reachable(url, init);
  };
  void placeOrder(liveCart, describeOrder(cart!, store, former), { sessionId: '', remarks: '' });
  await pass(1000);
  liveCart.close();
  const next = reopen(liveCart);
  await pass(20_000);
  const { product } = cart!.cartItems[0];
  void next.changeLine(product, { amount: { quantity: next.lineOf(product.id)!.quantity + 1 } });
  await pass(1000);
  expect(next.shown.cart?.cartItems).toMatchObject([{ quantity: 1 }]);
});

it('asks again for a cart that could not be had', async () => {
  const { network, reopen } = await enter();
  network.fate = () => 'refused';
  const later = reopen();
  await pass(1000);
  expect(later.shown).toEqual({ cart: undefined, isLoading: false });
  network.fate = () => 'answered';
  // Nothing here asks for the cart, so it has to try again by itself.
  await pass(10_000);
  expect(later.shown.cart).toBeDefined();
});

/** SEEDS=200 tries more of them. */
const seeds = Array.from({ length: Number(process.env.SEEDS ?? 3) }, (_, index) => index + 1);

it.each(seeds)('after a minute of taps on a bad network everybody agrees (%i)', async (seed) => {
  const { liveCart, network, products, held } = await enter();
  // One row of numbers drives the taps, the network and `Math.random`, so a seed that fails can be
  // run again.
  const roll = dice(seed * 7919);
  jest.spyOn(Math, 'random').mockImplementation(() => roll(100) / 100); // the client's pauses before it repeats
  const shelf = Array.from({ length: 10 }, () => products[roll(products.length)]);
  network.delay = () => roll(1000);
  let time = 0;
  // Out from 15 to 25 and from 40 to 50 seconds.
  const isOut = () => time % 25_000 > 15_000; // for so long that saves give up
  // While out, every answer is lost although the gateway makes the change. Otherwise a roll of 0
  // to 3 picks a mishap, and 4 to 11 lie beyond the list, which means "answered".
  network.fate = () =>
    (['refused', 'unheard', 'lost', 'lost'] as const)[isOut() ? 2 : roll(12)] ?? 'answered';

  const wanted = new Map<string, number>();
  const shownOf = (ids: Iterable<string>) => [...ids].map((id) => [id, liveCart.lineOf(id)?.quantity ?? 0]);
  while (time < 60_000) {
    const product = shelf[roll(10)];
    const step = product.incrementalWeight ?? 1;
    const shown = liveCart.lineOf(product.id)?.quantity ?? 0;
    // Two times in three a step up, otherwise one down, but not below 0.
    const quantity = Math.max(0, Number((shown + (roll(3) ? step : -step)).toFixed(3)));
    wanted.set(product.id, quantity);
    // A change that fails in the end takes the line back to what the gateway holds, so the test no
    // longer expects the tapped quantity.
    liveCart
      .changeLine(product, { amount: { quantity } }, { isTap: roll(2) > 0 })
      .catch(() => wanted.delete(product.id));
    // Five times in six shorter than the pause that ends a row of taps, otherwise up to four
    // seconds.
    const pause = roll(roll(6) ? 400 : 4000);
    time += pause;
    await pass(pause);
    expect(shownOf(wanted.keys())).toEqual([...wanted]); // at every moment, whatever is on its way
  }
  network.fate = () => 'answered';
  // Time enough for repeated requests to end before both sides are compared.
  await pass(120_000);

  const truth = await held();
  expect(liveCart.shown.cart).toMatchObject({
    cartItems: truth.cartItems,
    subTotal: truth.subTotal,
    quantityOfItems: truth.quantityOfItems,
  });
  expect(shownOf(wanted.keys())).toEqual([...wanted]);
});

it.each(seeds)(
  'the cart and its orders hold what was tapped, however late a store makes them (%i)',
  async (seed) => {
    const { liveCart, gateway, reachable, network, products, tap } = await enter();
    const roll = dice(seed * 7919);
    const account = gateway.account('pomarim');
    const maria = account.consumers.find(({ id }) => id === 'maria')!;
    // The gateway's own object, as is the list of orders below, so both show later changes without
    // a request.
    const held = cartOf(account, maria);
    const orders = ordersOf(account, maria);
    const former = orders.length;
    const preparing = readyToOrder();
    await pass(5000);
    await preparing;
    // What the prepared cart holds besides its lines is kept, and `order` puts it back before each
    // purchase. The lines go, so that the count of taps starts from an empty cart.
    const { lines: _, ...choices } = held;
    held.lines = [];

    network.delay = () => roll(1000);
    network.fate = () => (roll(12) ? 'answered' : 'unheard');
    const send = globalThis.fetch;
    let isLate = false;
    /** Often a proxy gives up at once, and the store makes the order within the next half minute. */
    globalThis.fetch = async (url, init) => {
      // One order in three gets the 504 and is made later. That late one goes straight to the
      // gateway, past the delays and fates.
      if (!String(init?.body).includes('createCartOrder') || !roll(3)) return send(url, init);
      isLate = true;
      void wait(roll(30_000)).then(() => {
        isLate = false;
        return reachable(url, init);
      });
      return new Response('{}', { status: 504 });
    };

    /** Presses "Finalizar compra", unless an earlier order is still being made. */
    async function order() {
      // Ordering again while an earlier order may still be made would buy the same lines twice.
      if (isLate || (await lookForOrders(liveCart))) return;
      Object.assign(held, choices);
      const description = describeOrder((await liveCart.whenConfirmed())!, store, await formerOrders());
      await placeOrder(liveCart, description, { sessionId: '', remarks: '' });
    }

    // Far from the largest quantity, a tap isn't cut down, so each counts in full in `tapped`.
    const isPlenty = (product: CatalogueProduct) => !product.initialWeight && largestQuantity(product) > 50;
    const shelf = products.filter(isPlenty).slice(0, 8);
    // The gateway's lines name a model and not the product's id. One model can be in several
    // orders, hence the sum.
    const amountIn = (lines: { modelId: string; quantity: number }[], { id }: CatalogueProduct) =>
      lines.filter(({ modelId }) => modelId === modelOf(id)).reduce((sum, { quantity }) => sum + quantity, 0);
    const tapped = shelf.map(() => 0);
    let ordering: Promise<unknown> | undefined;
    for (let time = 0; time < 120_000;) {
      account.sold.clear(); // there is always enough
      const index = roll(shelf.length);
      const product = shelf[index];
      const shown = liveCart.lineOf(product.id)?.quantity ?? 0;
      // what has been ordered can't be taken out any more
      const mayTakeOut = shown > 0 && !ordering && !isOrderOpen() && amountIn(held.lines, product) > 0;
      const step = mayTakeOut && !roll(3) ? -1 : 1;
      // The sum of all steps for the product, whatever has been ordered in between.
      tapped[index] += step;
      void tap(product, shown + step);
      if (!roll(40))
        ordering ??= order()
          .catch(() => {})
          .finally(() => (ordering = undefined));
      const pause = roll(roll(6) ? 400 : 4000);
      time += pause;
      await pass(pause);
    }
    await pass(120_000);

    // The newest orders come first, so this leaves out those from before the test.
    const sold = orders.slice(0, orders.length - former).flatMap(({ lines }) => lines);
    expect(sold).not.toEqual([]);
    // No tap may be missing or count twice: 7 up and 2 down must give 5, for instance 3 ordered
    // and 2 still in the cart.
    expect(shelf.map((product) => amountIn([...sold, ...held.lines], product))).toEqual(tapped);
  },
);
