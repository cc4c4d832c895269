/*
 * Places orders from a filled cart while the request or its answer is slow, lost or refused, and
 * checks that one intention never becomes two orders. `enter` prepares the cart in real time, then
 * wraps `fetch` and stops the clock. From there `press` and `outcome` move the time: the first
 * gives what the customer gets to know, the second how many requests left and which orders are
 * new.
 */
import { client, queueLink } from '~/client/client';
import { errorMessage } from '~/client/errorMessage';
import { ORDER_DETAILS_QUERY } from '~/graphql/orders/orderDetails';
import { ORDERS_QUERY } from '~/graphql/orders/orders';
import { readyToOrder } from '~/testing/readyToOrder';
import { logInAs, openGateway } from '~/testing/renderWithGateway';
import { OpenCart } from './openCart';
import { isOrderUnanswered, orderPatience, OrderUnknown, placeOrder } from './order';
import { cartRequests } from './requests';

const store = { id: '101', ecommerceId: '7001' };
const wishes = { sessionId: '', remarks: 'na portaria' };

const wait = (ms = 0) => new Promise((resolve) => setTimeout(resolve, ms));

/** What becomes of one request for an order: the times that it takes each way, and whether it arrives. */
interface Way {
  there?: number;
  back?: number;
  /**
   * A lost `order` fails before the gateway hears of it; a lost `answer` fails after the gateway
   * has dealt with the order.
   */
  lost?: 'order' | 'answer';
}

/** Maria has a cart that is ready to be ordered. */
async function enter(...ways: Way[]) {
  const gateway = await openGateway();
  await logInAs();
  await readyToOrder();
  const orders = async () => {
    const { data } = await client.query({
      query: ORDERS_QUERY,
      variables: { page: 1, pageSize: 50 },
      fetchPolicy: 'no-cache',
    });
    return data!.orders!.results.map((order) => order!.id);
  };
  const before = await orders();
  const open = new OpenCart(cartRequests(store), { onFetched() {}, onFetchFailed() {} });
  await open.whenAtRest();

  const reachable = globalThis.fetch;
  const network = { isUp: true };
  let sent = 0;
  globalThis.fetch = async (url, init) => {
    const isOrder = String(init?.body).includes('createCartOrder');
    // Other requests neither use up a way nor raise `sent`. An order counts even if it then fails,
    // and one beyond the listed ways goes through without a delay.
    const { there, back, lost } = (isOrder && ways[sent++]) || {};
    const noNetwork = new TypeError('Network request failed');
    if (!network.isUp) throw noNetwork;
    await wait(there);
    if (lost === 'order') throw noNetwork;
    const answer = await reachable(url, init);
    await wait(back);
    // The network is checked again here, so an answer is also lost if the network went down while
    // it was on its way.
    if (lost === 'answer' || !network.isUp) throw noNetwork;
    return answer;
  };
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });

  return {
    open,
    network,
    refuse: (error: object) => gateway.control.next({ operation: 'CreateCartOrder', error } as never),
    /** Presses, and answers the order's number or what the customer is told. */
    async press() {
      // Both results are handled before the clock moves, so a failure during the wait isn't an
      // unhandled rejection.
      const order = placeOrder(open, store, wishes).then(
        ({ id }) => id,
        (error: unknown) => (error instanceof OrderUnknown ? 'unknown' : errorMessage(error)),
      );
      // `placeOrder` has to settle within this time, because the clock stands still again
      // afterwards.
      await jest.advanceTimersByTimeAsync(orderPatience.whole);
      return order;
    },
    async outcome() {
      network.isUp = true;
      // Asked before the clock moves and awaited after: even a request without a delay waits for a
      // timer here, so awaiting it first would hang.
      const placed = orders();
      await jest.advanceTimersByTimeAsync(100);
      return { sent, orders: (await placed).filter((id) => !before.includes(id)) };
    },
  };
}

beforeEach(() => jest.spyOn(console, 'warn').mockImplementation(() => {}));
afterEach(() => {
  // A test that fails while the queue is closed would otherwise leave it closed for the next one.
  queueLink.open();
  jest.useRealTimers();
  jest.restoreAllMocks();
});

it('empties the cart and takes the remarks along', async () => {
  const { open, press, outcome } = await enter();
  const id = await press();
  expect(await outcome()).toEqual({ sent: 1, orders: [id] });
  expect(open.shown.cart).toMatchObject({ cartItems: [], quantityOfItems: 0, subTotal: 0 });
  // The wrapped `fetch` still waits on timers, and nobody moves the fake clock during this query.
  jest.useRealTimers();
  const { data } = await client.query({ query: ORDER_DETAILS_QUERY, variables: { orderId: id } });
  expect(data!.order!.remarks).toBe('na portaria');
});

// In each case the gateway gets the order, so one press must yield its number without a second
// request. Where the answer is lost, the number can't come from that answer.
it.each<[string, Way]>([
  ['gets lost', { lost: 'answer' }],
  ['takes half a minute', { there: 30_000 }],
  ['comes when nobody waits for it any more', { there: 30_000, back: 30_000 }],
  ['gets lost while the store is still busy', { there: 48_000 }],
])('leads on when the answer %s', async (_, way) => {
  const { press, outcome } = await enter(way);
  const id = await press();
  expect(await outcome()).toEqual({ sent: 1, orders: [id] });
});

/**
 * Either text will do, but neither an order number nor `unknown` passes.
 */
const failed = expect.stringMatching(/erro inesperado|Não houve resposta/);

it('can be tried again when it never arrived', async () => {
  const { press, outcome } = await enter({ lost: 'order' });
  expect(await press()).toEqual(failed);
  const id = await press();
  expect(await outcome()).toEqual({ sent: 2, orders: [id] });
});

it('is found when it was placed after the customer had given up', async () => {
  const { press, outcome } = await enter({ there: 62_000 });
  expect(await press()).toEqual(failed);
  // Brings in the order that needed 62 seconds. The next press must find it, which is why `sent`
  // stays at 1.
  await jest.advanceTimersByTimeAsync(5000);
  const id = await press();
  expect(await outcome()).toEqual({ sent: 1, orders: [id] });
});

it('stays one order when a slow one and its repetition meet', async () => {
  const { press, outcome } = await enter({ there: 70_000 }, { there: 20_000 });
  expect(await press()).toEqual(failed);
  const id = await press(); // the repetition is refused: the cart is empty by then
  expect(await outcome()).toEqual({ sent: 2, orders: [id] });
});

it('is unknown while nobody can be asked, and looked for before anything is sent again', async () => {
  const { open, press, network, outcome } = await enter({ back: 1000 });
  const first = press();
  await jest.advanceTimersByTimeAsync(500);
  // The first press isn't awaited yet, so the network can fail in the middle of it. No answer
  // comes through then, nor can the orders be looked up.
  network.isUp = false;
  expect(await first).toBe('unknown');
  expect(isOrderUnanswered(open)).toBe(true);
  network.isUp = true;
  const id = await press();
  expect(await outcome()).toEqual({ sent: 1, orders: [id] });
  expect(isOrderUnanswered(open)).toBe(false);
});

// The refusal counts with a code and without one: the customer reads the store's message and keeps
// the cart.
it.each(['ORDER_RETURN_TO_PAYMENT', undefined])(
  'isn’t placed when the store refuses it (%s)',
  async (code) => {
    const { press, refuse, outcome, open } = await enter();
    refuse({ message: 'Hoje não', exception: { code } });
    expect(await press()).toBe('Hoje não');
    expect(await outcome()).toEqual({ sent: 1, orders: [] });
    expect(open.shown.cart!.cartItems).toHaveLength(1);
  },
);

it('doesn’t leave any more when the phone is back online after the customer’s minute', async () => {
  const { press, outcome } = await enter();
  queueLink.close();
  const order = press();
  await jest.advanceTimersByTimeAsync(orderPatience.whole);
  // Opened only once the customer's time is over. `sent` must stay 0, which shows that the waiting
  // order was dropped and not just late.
  queueLink.open();
  expect(await order).toEqual(failed);
  expect(await outcome()).toEqual({ sent: 0, orders: [] });
});
