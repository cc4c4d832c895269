/*
 * Runs the order flow against a test gateway, over a network that can be slow, cut or repeat a
 * request, and checks that one confirmed cart ends as one order. `enter` logs in and prepares the
 * cart in real time, then wraps `fetch` and freezes the clock, so later requests finish when a
 * test advances the time. `press` searches for earlier orders before it sends one, `look` just
 * searches, and `outcome` sets the requests sent against the orders gained. The notes in
 * `sentOrders` link one press to the next.
 */
import { cartOf } from '../../../../gateway/src/shop/cart';
import { client, queueLink } from '~/client/client';
import { timeLimits } from '~/client/requestContext';
import { errorMessage } from '~/client/errorMessage';
import { CREATE_CART_ORDER_MUTATION } from '~/graphql/checkout/createCartOrder';
import { ORDER_DETAILS_QUERY } from '~/graphql/orders/orderDetails';
import { ORDERS_QUERY } from '~/graphql/orders/orders';
import { leaveOutField } from '~/testing/leaveOut';
import { readyToOrder } from '~/testing/readyToOrder';
import { logInAs, openGateway } from '~/testing/renderWithGateway';
import { openLiveCart } from '../cart/openLiveCart';
import { describeOrder, formerOrders, OrderUnknown } from './findOrder';
import { lookForOrders } from './lookForOrders';
import { placeOrder } from './placeOrder';
import { saveRemark } from './saveRemark';
import { sentOrders, type Outcome } from './sentOrders';

const store = { id: '101', ecommerceId: '7001' };
const wishes = { sessionId: '', remarks: 'na portaria' };

/**
 * `setTimeout` is looked up at each call, so these waits follow the fake clock once it is
 * installed. Even a wait without a number needs one timer turn.
 */
const wait = (ms = 0) => new Promise((resolve) => setTimeout(resolve, ms));

/** What becomes of one request for an order: the milliseconds that it takes each way, and whether it arrives. */
interface Way {
  there?: number;
  back?: number;
  /**
   * With "order" the gateway never sees the request, so no order exists. With "answer" it has
   * already dealt with it.
   */
  lost?: 'order' | 'answer';
  /** The connection is cut after the order, and the browser sends the request again. */
  isRepeated?: boolean;
}

const numberIn = (outcome: Outcome) => (outcome === 'unclear' ? outcome : outcome.id);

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
  const liveCart = openLiveCart(store, () => {});
  const cart = (await liveCart.whenAtRest())!;
  const former = await formerOrders();

  const reachable = globalThis.fetch;
  const network = { isUp: true, search: {} as { delay?: number; status?: number } };
  // Counts the order requests that reach `fetch`, also the lost ones and those of
  // `orderElsewhere`. A browser's repetition isn't counted again.
  let sent = 0;
  globalThis.fetch = async (url, init) => {
    const isOrder = String(init?.body).includes('createCartOrder');
    const isSearch = /query Order(s|Details)/.test(String(init?.body));
    // The first order request takes the first way, the second the next. When none is left, `{}`
    // makes an ordinary network; other requests leave the counter alone.
    const { there, back, lost, isRepeated } = (isOrder && ways[sent++]) || {};
    const noNetwork = new TypeError('Network request failed');
    if (!network.isUp) throw noNetwork;
    if (isSearch) await wait(network.search.delay);
    if (isSearch && network.search.status) return new Response('{}', network.search);
    await wait(there);
    if (lost === 'order') throw noNetwork;
    // The gateway handles the same order twice. The first answer is dropped, and the app gets the
    // second.
    if (isRepeated) await reachable(url, init);
    const answer = await reachable(url, init);
    await wait(back);
    // The connection is checked again, because a test may have cut it while the answer was on its
    // way.
    if (lost === 'answer' || !network.isUp) throw noNetwork;
    return answer;
  };
  // This comes last because the setup above waits for requests in real time. The three functions
  // left real let pending work go on while the clock stands still.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });

  /** Lets a minute pass, the longest that a customer waits. */
  async function pass<T>(doing: Promise<T>) {
    // `doing` is already running. Awaiting it first would hang, because its timers don't move
    // until the clock is advanced.
    await jest.advanceTimersByTimeAsync(timeLimits.order);
    return doing;
  }
  /** The order that the customer is led to without having pressed. */
  async function look() {
    const found = await lookForOrders(liveCart);
    return found && numberIn(found);
  }

  return {
    gateway,
    liveCart,
    network,
    look: () => pass(look()),
    /** Presses "Finalizar compra". Returns the order's number or what the customer is told. */
    press: ({ isFormerKnown = true, ...own }: { isFormerKnown?: boolean; remarks?: string } = {}) =>
      pass(
        look()
          .then(async (found) => {
            // Built after the search, so that an order found there ends the press without sending
            // anything. A missing `former` stands for older orders that couldn't be fetched.
            const order = describeOrder(cart, store, isFormerKnown ? former : undefined);
            return found ?? numberIn(await placeOrder(liveCart, order, { ...wishes, ...own }));
          })
          .catch((error: unknown) => (error instanceof OrderUnknown ? 'unknown' : errorMessage(error))),
      ),
    /** Orders on the customer's other device, in this store or the next. */
    async orderElsewhere({ isNextStore = false } = {}) {
      const variables = { storeId: store.id, sessionId: '' };
      const ordering = readyToOrder().then(() =>
        client.mutate({ mutation: CREATE_CART_ORDER_MUTATION, variables }),
      );
      const id = (await pass(ordering)).data!.createCartOrder!.orderId!;
      // The order is made in this store and moved afterwards, so the gateway lists it as new but
      // under another site.
      if (isNextStore) gateway.control.changeOrder({ id, site: gateway.account('pomarim').sites[1] });
      return id;
    },
    async outcome() {
      network.isUp = true;
      return { sent, orders: (await pass(orders())).filter((id) => !before.includes(id)) };
    },
  };
}

beforeEach(() => jest.spyOn(console, 'warn').mockImplementation(() => {}));
afterEach(() => {
  // A queue left closed would hold back the requests of the next test.
  queueLink.open();
  jest.useRealTimers();
  jest.restoreAllMocks();
});

async function remarksOf(orderId: string) {
  // The wrapped `fetch` still waits on timers, and nobody advances the fake clock here. This ends
  // fake time, so call it last in a test.
  jest.useRealTimers();
  const { data } = await client.query({ query: ORDER_DETAILS_QUERY, variables: { orderId } });
  return data!.order!.remarks;
}

it('empties the cart, takes the remarks along, and costs no further request', async () => {
  const { gateway, liveCart, press, outcome } = await enter();
  const earlier = gateway.control.requests().length;
  const id = await press();
  // The search before the press adds nothing to this list, because no unanswered order is noted
  // yet.
  const asked = gateway.control.requests().slice(earlier);
  expect(asked.map(({ operation }) => operation).sort()).toEqual([
    'Cart', // afterwards
    'CreateCartOrder',
    'SaveCartRemarks',
  ]);
  expect(await outcome()).toEqual({ sent: 1, orders: [id] });
  expect(liveCart.shown.cart).toMatchObject({ cartItems: [], quantityOfItems: 0, subTotal: 0 });
  expect(await remarksOf(id)).toBe('na portaria');
});

// The last column lists the remarks sent over both presses. After a refused order the first remark
// is in the cart, so an empty one must replace it. After a refused remark there is nothing to
// replace, and `saveRemark` returns early.
it.each([
  ['an earlier one was refused', 'CreateCartOrder', ['na portaria', '']],
  ['its remark was refused', 'SaveCartRemarks', ['na portaria']],
])('goes without the remark that the customer has deleted after %s', async (_, operation, sent) => {
  const { gateway, press } = await enter();
  // Without `cart.remarks`, `saveRemark` has just its own `remarkSentBy` to tell that a remark may
  // be in the cart.
  leaveOutField('cart.remarks');
  gateway.control.next({ operation, error: { message: 'Agora não' } });
  expect(await press()).toBe('Agora não');
  const id = await press({ remarks: '' });
  const saved = gateway.control.requests({ operation: 'SaveCartRemarks' });
  expect(saved.map(({ variables }) => variables.remarks)).toEqual(sent);
  expect(await remarksOf(id)).toBeFalsy();
});

it('goes without a deleted remark although another customer has ordered on the phone meanwhile', async () => {
  const { gateway, press } = await enter();
  leaveOutField('cart.remarks');
  gateway.control.next({ operation: 'CreateCartOrder', error: { message: 'Agora não' } });
  await press();
  // `remarkSentBy` keeps a list of customers, so this second sender must not push out the first.
  const meanwhile = logInAs('joao@exemplo.com.br')
    .then(() => saveRemark({ customer: 'joao', store }, 'no portão', undefined, Infinity))
    .then(() => logInAs());
  // The logins pass through the wrapped `fetch` too, so they need the clock to move before they
  // can be awaited.
  await jest.advanceTimersByTimeAsync(1000);
  await meanwhile;
  expect(await remarksOf(await press({ remarks: '' }))).toBe('');
});

it('goes without a remark from the customer’s other device', async () => {
  const { gateway, liveCart, press } = await enter();
  const account = gateway.account('pomarim');
  // Written straight into the gateway's cart, so `remarkSentBy` knows nothing of it. The app has
  // to learn of the remark from the cart it fetches next.
  cartOf(account, account.consumers[0]).remarks = 'no portão';
  void liveCart.whenConfirmed();
  await jest.advanceTimersByTimeAsync(100);
  expect(await remarksOf(await press({ remarks: '' }))).toBe('');
});

// A refusal is searched for once as well, since the first copy of a repeated request may have made
// the order. After a lost answer the searches start with pauses of 0, 2 and 4 seconds, which gives
// a busy store time to finish.
it.each<[string, Way]>([
  ['gets lost', { lost: 'answer' }],
  ['is one to the browser’s repetition, and a refusal', { isRepeated: true }],
  ['takes half a minute', { there: 30_000 }],
  ['comes when nobody waits for it any more', { there: 30_000, back: 30_000 }],
  ['gets lost while the store is still busy', { there: 48_000 }],
])('leads on when the answer %s', async (_, way) => {
  const { press, outcome } = await enter(way);
  const id = await press();
  expect(await outcome()).toEqual({ sent: 1, orders: [id] });
});

it('is found when the answer doesn’t name it', async () => {
  const { press, outcome } = await enter();
  // This is the network of `enter`, so the change below comes on top of its delays and its count.
  const send = globalThis.fetch;
  globalThis.fetch = async (url, init) => {
    const answer = await send(url, init);
    if (!String(init?.body).includes('createCartOrder')) return answer;
    const { data } = await answer.json();
    // The order exists, but `send` throws without an id. That error counts as lost, so the order
    // is searched for.
    return Response.json({ data: { createCartOrder: { ...data.createCartOrder, orderId: null } } });
  };
  const id = await press();
  expect(await outcome()).toEqual({ sent: 1, orders: [id] });
});

it('can be tried again when it never arrived', async () => {
  const { press, outcome } = await enter({ lost: 'order' });
  expect(await press()).toBe('unknown');
  // This press searches first, finds nothing and sends a second request, hence `sent: 2`.
  const id = await press();
  expect(await outcome()).toEqual({ sent: 2, orders: [id] });
});

it('is found when it was placed after the customer had given up', async () => {
  const { press, look, outcome } = await enter({ there: 62_000 });
  expect(await press()).toBe('unknown');
  // The minute of the press and these 5 seconds make 65, so the request due at 62 seconds has
  // arrived.
  await jest.advanceTimersByTimeAsync(5000);
  const id = await look();
  expect(await outcome()).toEqual({ sent: 1, orders: [id] });
  expect(await look()).toBeUndefined();
});

it('is found after the next login when the session ended during the search', async () => {
  const { gateway, press, look } = await enter({ there: 48_000 });
  // One second after the order has arrived. The refresh tokens expire too, so a new login is
  // needed.
  setTimeout(() => gateway.control.expireTokens({ refreshTokens: true }), 49_000);
  expect(await press()).toBe('unknown');
  const login = logInAs();
  await jest.advanceTimersByTimeAsync(1000);
  await login;
  expect(await look()).toBe('48213');
});

it('stays one order when a slow one and its repetition meet', async () => {
  // The second press starts at about 60 seconds, so its request arrives at about 80, ahead of the
  // first, which is due at about 130. It takes over `former` from the first note, so an order of
  // either request would count as new.
  const { press, outcome } = await enter({ there: 130_000 }, { there: 20_000 });
  expect(await press()).toBe('unknown');
  const id = await press();
  expect(await outcome()).toEqual({ sent: 2, orders: [id] });
});

it.each([
  ['a reload', () => sentOrders(sentOrders().map((sent) => ({ ...sent, heldBy: 'the run before' })))],
  ['the end of the session', () => logInAs()],
])('is found once more where %s comes before the customer has seen it', async (_, comeBack) => {
  const { press, look } = await enter();
  const id = await press();
  // `placeOrder` has stored the outcome under the current run, and a search passes over what this
  // run holds.
  expect(await look()).toBeUndefined();
  const back = comeBack();
  await jest.advanceTimersByTimeAsync(1000);
  await back;
  expect(await look()).toBe(id);
});

it('is unknown while nobody can be asked, and looked for before anything is sent again', async () => {
  const { press, network, outcome } = await enter({ back: 1000 });
  const first = press();
  await jest.advanceTimersByTimeAsync(500);
  // The order has arrived, but its answer takes 1000 ms and is cut off at 500. The searches fail
  // as well, so nobody can tell whether there is an order.
  network.isUp = false;
  expect(await first).toBe('unknown');
  network.isUp = true;
  const id = await press();
  expect(await outcome()).toEqual({ sent: 1, orders: [id] });
});

// With a code the refusal is final and the note is deleted. Without one the note stays for later
// searches, though the customer reads the same message.
it.each(['ORDER_RETURN_TO_PAYMENT', undefined])(
  'isn’t placed when the store refuses it (%s)',
  async (code) => {
    const { gateway, press, outcome, liveCart } = await enter();
    gateway.control.next({
      operation: 'CreateCartOrder',
      error: { message: 'Hoje não', exception: { code } },
    });
    expect(await press()).toBe('Hoje não');
    expect(await outcome()).toEqual({ sent: 1, orders: [] });
    // The failure leaves `changeWholeCart` before `emptyAfterOrder` is reached, so the customer
    // keeps the cart.
    expect(liveCart.shown.cart!.cartItems).toHaveLength(1);
  },
);

it('isn’t an older one, nor what another device orders in another store', async () => {
  const { gateway, press, look, orderElsewhere } = await enter();
  // A status of 500 comes from the store itself, so it doesn't count as lost: one search, then the
  // error. The note stays, which gives the next looks something to search for.
  gateway.control.next({ operation: 'CreateCartOrder', status: 500 });
  expect(await press()).toMatch('erro inesperado');
  expect(await look()).toBeUndefined();
  await orderElsewhere({ isNextStore: true });
  expect(await look()).toBeUndefined();
});

it('is told from others, also where those before it couldn’t be had', async () => {
  const { press, look, orderElsewhere } = await enter({ lost: 'order' }, { there: 62_000 });
  // This note has no `former`, and the second press takes that gap over from it. The later list
  // could already contain an order of the first request.
  expect(await press({ isFormerKnown: false })).toBe('unknown');
  expect(await press()).toBe('unknown');
  await jest.advanceTimersByTimeAsync(5000);
  await orderElsewhere({ isNextStore: true });
  // Two orders are new by now. The store tells them apart, and the late one of the second press is
  // found.
  expect(await look()).toBe('48213');
});

it.each([
  ['cash', { offline: 'Dinheiro', change: 0 }, null],
  ['Pix', { online: 'PIX' }, 'PIX'],
] as const)(
  'is found as paid by %s when another device has ordered the cart',
  async (_, payment, onlinePayment) => {
    const { gateway, press, look, orderElsewhere } = await enter({ lost: 'order' });
    expect(await press()).toBe('unknown');
    const id = await orderElsewhere();
    gateway.control.changeOrder({ id, payment });
    expect(await look()).toBe(id);
    // Both rows press alike but expect different values, so the way to pay must come from the
    // order found, not from the one sent.
    expect(sentOrders()).toMatchObject([{ outcome: { id, onlinePayment } }]);
  },
);

it('isn’t guessed: where only the store is the same, the customer has to look', async () => {
  const { gateway, press, look, orderElsewhere } = await enter({ lost: 'order' });
  expect(await press()).toBe('unknown');
  // A total of 1 no longer fits what was sent, which leaves the store as the common ground.
  gateway.control.changeOrder({ id: await orderElsewhere(), total: 1 });
  expect(await look()).toBe('unclear');
  expect(await look()).toBeUndefined();
});

// The searches answer at once, after 2.7 or 7 seconds, or with an error. The tap must come out the
// same each time.
it.each([{}, { delay: 2700 }, { delay: 7000 }, { status: 500 }])(
  'isn’t ordered again by the next tap, nor does that wait for a search (%j)',
  async (search) => {
    const { gateway, liveCart, press, network } = await enter({ there: 62_000 });
    expect(await press()).toBe('unknown');
    network.search = search;
    await jest.advanceTimersByTimeAsync(5000);
    const [{ product, quantity }] = liveCart.shown.cart!.cartItems;
    lookForOrders(liveCart).catch(() => {});
    void liveCart.changeLine(product, { amount: { quantity: quantity + 1 } }, { isTap: true });
    // One second is shorter than both delays, so the tap has to reach the gateway before a slow
    // search has answered.
    await jest.advanceTimersByTimeAsync(1000);
    const account = gateway.account('pomarim');
    // The late order has emptied this cart, so the tap may add its one extra piece. Sending the
    // full `quantity + 1` would order the earlier pieces again.
    expect(cartOf(account, account.consumers[0]).lines).toMatchObject([{ quantity: 1 }]);
  },
);

it('doesn’t leave any more when the phone is back online after the customer’s minute', async () => {
  const { press, outcome } = await enter();
  // The remark is the first request of a press, so it is what waits in the closed queue.
  queueLink.close();
  const order = press();
  await jest.advanceTimersByTimeAsync(timeLimits.order);
  queueLink.open();
  expect(await order).toMatch(/erro inesperado|Não houve resposta/);
  // The time limit travels with the request as `until`, so opening the queue later must not send
  // it. The order request is never reached.
  expect(await outcome()).toEqual({ sent: 0, orders: [] });
});
