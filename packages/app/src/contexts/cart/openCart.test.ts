/*
 * Lets a customer tap at random for a minute of simulated time, on a network that delays, refuses
 * and drops requests, and checks after each tap that the cart shows the quantities they still
 * count on. `enter` logs in and loads the products over the working network before it wraps
 * `fetch`, stops the clock and opens the cart. At the end the network recovers, and the shown cart
 * is compared with what the gateway holds.
 */
import { client, queueLink } from '../../client/client';
import { CART_QUERY } from '../../graphql/cart/cart';
import { PRODUCTS_LIST_QUERY } from '../../graphql/catalogue/productsList';
import { logInAs, openGateway } from '../../testing/renderWithGateway';
import { OpenCart } from './openCart';
import type { CatalogueProduct } from './product';
import { cartRequests } from './requests';

const store = { id: '101', ecommerceId: '7001' };

/** The same numbers for the same seed. */
function dice(seed: number) {
  // The seed must not be 0, which would stay 0 for good. `dice(7919)` first comes to 382258049, so
  // a roll of 10 sides gives 9.
  let state = seed;
  return (sides: number) => {
    state = (state * 48271) % 2147483647;
    return state % sides;
  };
}

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/**
 * `refused` and `unheard` leave the gateway untouched. With `lost` it has handled the request and
 * just the answer is missing, so a repeated save may meet its own effect.
 */
type Fate = 'answered' | 'refused' | 'unheard' | 'lost';

/** A customer in a store, with a network that treats each request as the test says. */
async function enter() {
  const gateway = await openGateway();
  await logInAs();
  const { data } = await client.query({
    query: PRODUCTS_LIST_QUERY,
    variables: { storeId: store.id, page: 1, pageSize: 400 },
  });
  const products: CatalogueProduct[] = data!.ecommerceProducts!.products;

  const reachable = globalThis.fetch;
  const network = { delay: () => 10, fate: (_operation: string): Fate => 'answered', sent: [] as string[] };
  globalThis.fetch = async (url, init) => {
    const { operationName } = JSON.parse(String(init?.body));
    network.sent.push(operationName);
    const fate = network.fate(operationName);
    await wait(network.delay());
    if (fate === 'unheard') throw new TypeError('Network request failed');
    if (fate === 'refused')
      return {
        status: 200,
        headers: new Headers(),
        text: async () => '{"errors":[{"message":"Agora não"}]}',
      } as Response;
    const answer = await reachable(url, init);
    await wait(network.delay());
    if (fate === 'lost') throw new TypeError('Network request failed');
    return answer;
  };
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });

  const open = new OpenCart(cartRequests(store), { onFetched() {}, onFetchFailed() {} });
  return {
    gateway,
    network,
    products,
    open,
    numbers: () => open.shown.cart?.cartItems.map(({ product, quantity }) => [product.id, quantity]),
    /** What the gateway holds, asked past everything that the app does. */
    async held() {
      // Takes the bad network away for the rest of the test, so this has to be called last.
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

beforeEach(() => jest.spyOn(console, 'warn').mockImplementation(() => {}));
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const seeds = Array.from({ length: Number(process.env.SEEDS ?? 3) }, (_, index) => index + 1);

it.each(seeds)('after a minute of taps on a bad network everybody agrees (%i)', async (seed) => {
  const { open, network, products, held } = await enter();
  const roll = dice(seed * 7919);
  jest.spyOn(Math, 'random').mockImplementation(() => roll(100) / 100); // the client's pauses before it repeats
  const shelf = Array.from({ length: 10 }, () => products[roll(products.length)]);
  network.delay = () => roll(1000);
  let time = 0;
  const isOut = () => time % 25_000 > 15_000; // for so long that saves give up
  // A roll of 0 is refused, 1 unheard, 2 and 3 lost; 4 to 11 fall off the list and are answered.
  // While the network is out the index is 2, so the gateway still gets each request but no answer
  // comes back.
  network.fate = () =>
    (['refused', 'unheard', 'lost', 'lost'] as const)[isOut() ? 2 : roll(12)] ?? 'answered';

  const wanted = new Map<string, number>();
  const shownOf = (ids: Iterable<string>) => [...ids].map((id) => [id, open.lineOf(id)?.quantity ?? 0]);
  while (time < 60_000) {
    const product = shelf[roll(10)];
    const step = product.incrementalWeight ?? 1;
    const shown = open.lineOf(product.id)?.quantity ?? 0;
    // Two rolls of three add a step. Rounding turns 0.1 + 0.2, which is 0.30000000000000004, into
    // 0.3.
    const quantity = Math.max(0, Number((shown + (roll(3) ? step : -step)).toFixed(3)));
    wanted.set(product.id, quantity);
    // A failed save ends what the customer can count on, so the product isn't compared again until
    // its next tap.
    open.change(product, { amount: { quantity } }).catch(() => wanted.delete(product.id));
    const pause = roll(roll(6) ? 400 : 4000);
    time += pause;
    await jest.advanceTimersByTimeAsync(pause);
    expect(shownOf(wanted.keys())).toEqual([...wanted]); // at every moment, whatever is on its way
  }
  network.fate = () => 'answered';
  await jest.advanceTimersByTimeAsync(120_000);

  const truth = await held();
  expect(open.shown.cart).toMatchObject({
    cartItems: truth.cartItems,
    subTotal: truth.subTotal,
    quantityOfItems: truth.quantityOfItems,
  });
  expect(shownOf(wanted.keys())).toEqual([...wanted]);
});
