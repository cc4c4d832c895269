/*
 * Runs the real client and session code against an in-process gateway and a simulated phone, to
 * check what a customer's session keeps and what it deletes. `start` loads the app's modules
 * afresh and returns functions that act on that one run, so a test can restart the app or hold two
 * tabs side by side. What has to outlive a run sits in `mockPhone` and `mockTab`, and `beforeEach`
 * empties both. Many effects come after the awaited call has returned, which is why the tests call
 * `settled` before they look.
 */
import type { NormalizedCacheObject } from '@apollo/client';
import { createGateway } from '../../../../gateway/src/gateway';
import { createPhone } from '~/testing/phone';

/**
 * Jest moves the `jest.mock` calls above the imports and lets their factories use outer variables
 * only if the names begin with `mock`. The factories run when `start` requires the modules, and by
 * then these constants are set.
 */
const mockPhone = createPhone();
jest.mock('~/platform/storage', () => ({ storage: mockPhone.storage }));
/** The storage of the tab in which the app starts, and what each tab does when another one stores something. */
const mockTab = { storage: createPhone().storage, listeners: [] as (() => void)[] };
// Read anew after each `jest.resetModules`, so replacing `mockTab.storage` gives the next run a
// tab of its own while an earlier run keeps the old one.
jest.mock('~/platform/tabStorage', () => ({ tabStorage: mockTab.storage }));
jest.mock('~/platform/otherWindows', () => ({
  onStoredElsewhere: (_: string, listener: () => void) => void mockTab.listeners.push(listener),
}));
jest.mock('~/platform/secureStorage', () => ({ secureStorage: mockPhone.secureStorage }));
jest.mock('~/platform/appState', () => ({ onForegroundChange: mockPhone.onForegroundChange }));
jest.mock('~/platform/pushToken', () => ({ pushToken: async () => 'push-token' }));
/** Ends the customer's session in the storefront. */
const mockRefused = jest.fn();
jest.mock('./logoutRefused', () => ({ logoutRefused: mockRefused }));

const gateway = createGateway();

/** A remark and a number for the invoice, typed in the summary of a purchase. */
const typed = ['na portaria', '111.444.777-35'];

const settled = (time = 50) => new Promise((resolve) => setTimeout(resolve, time));

/** Starts the app again on the same phone. */
async function start() {
  mockPhone.leaveForeground(); // the earlier run saves its state now
  // Module state such as `remarkLeft` and `isWatching` in `login.ts` would otherwise survive the
  // restart. For the same reason the modules are required below: a normal import would stay bound
  // to the first run.
  jest.resetModules();
  const { client, queueLink }: typeof import('~/client/client') = require('~/client/client');
  const session: typeof import('./login') = require('./login');
  const { readSession }: typeof import('./readSession') = require('./readSession');
  const { hold }: typeof import('../order/sentOrders') = require('../order/sentOrders');
  const notes: typeof import('./purchaseNotes') = require('./purchaseNotes');
  const documents: typeof import('~/graphql') = require('~/graphql');
  const local: typeof import('~/client/localState') = require('~/client/localState');
  globalThis.fetch = gateway.fetch; // set after the modules have loaded, because some of them replace it
  await session.resumeSession();

  return {
    client,
    queueLink,
    logOut: session.logOut,
    who: () => readSession().isLoggedIn && readSession().consumer?.name,
    address: () => client.readQuery({ query: local.ADDRESS_QUERY })?.address?.number,
    async logIn(username: string) {
      const variables = { username, password: 'feira123' };
      const { data } = await client.mutate({ mutation: documents.LOGIN_MUTATION, variables });
      const { accessToken, refreshToken, consumer } = data!.login!;
      session.logIn(accessToken, refreshToken.token, consumer);
      await settled();
    },
    askForOrders: () =>
      client.query({ query: documents.ORDERS_QUERY, variables: { page: 1, pageSize: 5 } }).catch(() => {}),
    changeName: () =>
      client
        .mutate({ mutation: documents.UPDATE_CONSUMER_MUTATION, variables: { data: { name: 'Maria' } } })
        .catch(() => {}),
    // Fills the app with records of the customer, and with the list of stores, which belongs to
    // nobody. The notes and the held order are filed under 'maria' whoever is logged in.
    async lookAround() {
      const days = { initialDate: '2999-01-01', finalDate: '2000-01-01' };
      await client.query({ query: documents.CART_QUERY, variables: { storeId: '101' } });
      await client.query({ query: documents.PUSH_MESSAGES_QUERY, variables: days });
      await client.query({ query: documents.GET_ALL_STORES_QUERY });
      client.writeQuery({ query: local.RECENT_SEARCHES, data: { searchTerms: ['fralda'] } });
      client.writeQuery({ query: local.CART_SUMMARY_REMARK_QUERY, data: { cartSummaryRemark: typed[0] } });
      notes.writePurchaseNotes({ customer: 'maria', invoiceDocument: typed[1] });
      const store = { id: '101', ecommerceId: '7001' };
      hold({ customer: 'maria', store, total: 9, quantityOfItems: 1, cartChangedAt: '', sentAt: Date.now() });
    },
    /** What the summary shows of `typed`. */
    typed: () => [
      client.readQuery({ query: local.CART_SUMMARY_REMARK_QUERY })?.cartSummaryRemark,
      notes.readPurchaseNotes(readSession().consumer?.id).invoiceDocument,
    ],
    /** The queries whose answers are in the cache. */
    cachedQueries() {
      const { ROOT_QUERY = {} } = client.cache.extract() as NormalizedCacheObject;
      // The keys contain the arguments, as in `cart({"storeId":"101"})`. Fields that were
      // overwritten with null are left out, so they count as deleted.
      return Object.keys(ROOT_QUERY).filter((query) => ROOT_QUERY[query]);
    },
    text: () => JSON.stringify(client.cache.extract()),
  };
}

beforeEach(() => {
  gateway.control.reset();
  mockPhone.stored.clear();
  mockPhone.secrets.clear();
  Object.assign(mockTab, { storage: createPhone().storage, listeners: [] });
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});

it('lasts from a login to the logout, through a restart', async () => {
  let app = await start();
  await app.logIn('maria@exemplo.com.br');
  expect([app.who(), app.address()]).toEqual(['Maria Oliveira', '248']);

  app = await start();
  expect([app.who(), app.address()]).toEqual(['Maria Oliveira', '248']);

  await app.logOut();
  // `logOut` returns before the gateway has answered, and the address goes only after that answer.
  await settled();
  expect([app.who(), app.address()]).toEqual([false, undefined]);
  expect(gateway.control.requests({ operation: 'Logout' })).toMatchObject([
    { variables: { refreshToken: expect.stringMatching(/./), pushToken: 'push-token' } },
  ]);
  expect((await start()).who()).toBe(false);
  expect(gateway.control.requests({ operation: 'Me' })).toHaveLength(1); // only the start with a session has sent it
});

it('is that of the last login in any tab, whichever tab saved its records last', async () => {
  const first = await start();
  await first.logIn('compras@padariaipe.com.br');
  await first.lookAround();
  mockPhone.leaveForeground();
  // Has to be read before the second login, whose run saves its own records under the same key.
  const records = mockPhone.stored.get('cache')!;
  await (await start()).logIn('maria@exemplo.com.br');
  mockPhone.leaveForeground();
  mockPhone.stored.set('cache', records); // what the first tab saves when its customer goes on

  const app = await start();
  // The cache is now the bakery's, but the last login was Maria's. `resumeSession` has to drop
  // those records, load her data and choose her main address again. Only the remark is compared,
  // because `lookAround` files the other note under 'maria' in any case.
  expect([app.who(), app.address(), app.typed()[0]]).toEqual(['Maria Oliveira', '248', null]);
});

it('comes back whole when the gateway refuses the logout', async () => {
  const app = await start();
  await app.logIn('maria@exemplo.com.br');
  await app.lookAround();
  gateway.control.next({ operation: 'Logout', delay: 100, error: { message: 'Not now' } });
  await app.logOut();
  // The optimistic response hides the customer at once. The address is still there because the
  // watcher in `login.ts` ignores optimistic data and deletes records only after a confirmed
  // logout.
  expect([app.who(), app.address()]).toEqual([false, '248']);

  // Longer than the gateway's delay of 100 ms, so the refusal has arrived and the optimistic
  // response is undone.
  await settled(150);
  expect([app.who(), app.address()]).toEqual(['Maria Oliveira', '248']);
  expect(app.typed()).toEqual(typed);

  // a login before the answer is no refusal, even if it is the same customer's
  gateway.control.next({ operation: 'Logout', delay: 100 });
  await app.logOut();
  await app.logIn('maria@exemplo.com.br');
  // The one call comes from the refusal above. When the second logout fails, `sessionCount` has
  // already changed through the new login.
  expect(mockRefused).toHaveBeenCalledTimes(1);
});

/**
 * The test below reads the names to decide what to expect, so their wording matters: 'another' at
 * the start means that João is logged in afterwards, 'restart' at the end starts the app again,
 * 'logout' anywhere means that the unanswered order is gone, and 'the gateway' at the start means
 * that the typed notes come back.
 */
const leave: [string, (app: Awaited<ReturnType<typeof start>>) => Promise<unknown>][] = [
  ['a logout', (app) => app.logOut()],
  ['another login', (app) => app.logIn('joao@exemplo.com.br')],
  [
    'another login before the logout is answered',
    async (app) => {
      gateway.control.next({ operation: 'Logout', delay: 100 });
      await app.logOut();
      await app.logIn('joao@exemplo.com.br');
      expect(app.who()).toBe('João Pereira');
      await settled(100);
    },
  ],
  [
    'a logout without network and a restart',
    async (app) => {
      // The closed queue holds the logout back, so no answer ever triggers the deletion. The
      // records stay until the next `resumeSession` finds a customer without a token.
      app.queueLink.close();
      await app.logOut();
    },
  ],
  [
    'the gateway ended the session and refuses a query',
    async (app) => {
      gateway.control.expireTokens({ refreshTokens: true });
      await app.askForOrders();
    },
  ],
  [
    'the gateway ended the session and refuses a change',
    async (app) => {
      gateway.control.expireTokens({ refreshTokens: true });
      await app.changeName();
    },
  ],
  [
    'the gateway ended the session and a restart',
    async () => gateway.control.expireTokens({ refreshTokens: true }),
  ],
];
it.each(leave)('leaves nothing of the customer after %s', async (name, end) => {
  let app = await start();
  await app.logIn('maria@exemplo.com.br');
  await app.lookAround();
  // Without this check, the later ones would also pass if nothing had been cached in the first
  // place.
  expect(app.cachedQueries()).toEqual(
    expect.arrayContaining(['cart({"storeId":"101"})', 'pushMessages', 'stores']),
  );

  await end(app);
  await settled();
  if (name.endsWith('restart')) app = await start();

  expect(app.who()).toBe(name.startsWith('another') && 'João Pereira');
  expect(app.text()).not.toMatch(/Maria Oliveira|"maria"|fralda/);
  // The deletion has to be selective: the stores are the same for everyone and stay.
  expect(app.cachedQueries()).toContain('stores');
  expect(app.cachedQueries().filter((query) => /^(cart|pushMessages|address)/.test(query))).toEqual([]);
  // an order without an answer must be found after the customer's next login
  expect(Boolean(mockPhone.stored.get('sentOrders')?.includes('maria'))).toBe(!name.includes('logout'));

  expect(app.typed().filter(Boolean)).toEqual([]);
  await app.logIn('maria@exemplo.com.br');
  const isEnd = name.startsWith('the gateway');
  // After a logout the notes are gone for good. If the gateway has ended the session, `remarkLeft`
  // and the purchase notes wait for the same customer's next login. This also works after the
  // restart, because the new run reads the saved remark before it learns that the session is over.
  expect(app.typed().filter(Boolean)).toEqual(isEnd ? typed : []);
});

/**
 * The last column is what the first tab still shows of `typed`. The word 'refuses' in a name makes
 * the gateway reject the logout.
 */
const inOtherTab: [string, string, string[]][] = [
  ['goes when the customer logs out', 'maria@exemplo.com.br', []],
  ['stays when somebody else logs out', 'joao@exemplo.com.br', typed],
  ['stays when the gateway refuses the logout', 'maria@exemplo.com.br', typed],
];
it.each(inOtherTab)('what was typed for a purchase %s in another tab', async (name, who, left) => {
  const app = await start();
  await app.logIn('maria@exemplo.com.br');
  await app.lookAround();

  const [told] = mockTab.listeners;
  // The second tab shares the phone's storage but needs its own tab storage. `logOut` marks the
  // logout as known in the tab where it happens, and with a common one the first tab would take it
  // for old news.
  mockTab.storage = createPhone().storage;
  const other = await start();
  await other.logIn(who);
  if (name.includes('refuses')) gateway.control.next({ operation: 'Logout', error: { message: 'Not now' } });
  await other.logOut();
  await settled();
  // Stands in for the browser's notice to the first tab. The listener compares the stored code
  // with that of the notes' owner, so João's logout leaves Maria's notes alone, and a refused
  // logout has stored no code at all.
  told();
  expect(app.typed().filter(Boolean)).toEqual(left);
});
