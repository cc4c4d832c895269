/*
 * Runs the whole client, from its links to its storage, against a scripted gateway and a fake
 * phone. start replaces the global fetch, loads the client's modules afresh and waits for the
 * saved tokens; a second start in the same test is therefore a restart or another tab, because
 * mockPhone outlives the modules. Tests then send operations whose names decide how the links
 * treat them, and check the recorded requests, the answers and what the phone has kept. Time is
 * fake except for setImmediate, so time limits and retries pass only when a test advances the
 * clock.
 */
import { gql } from '@apollo/client';
import { LOGIN_MUTATION } from '~/graphql/consumer/login';
import { LOGOUT_MUTATION } from '~/graphql/consumer/logout';
import { createPhone } from '~/testing/phone';
import { errorMessage } from './errorMessage';
import {
  GET_CARD_QUERY,
  GET_TOKENIZED_CARD,
  REFRESH_TOKEN_QUERY,
  SCREEN_OPEN,
  TOKEN_QUERY,
  TUTORIAL_DONE_QUERY,
} from './localState';

interface Request {
  name: string;
  variables: Record<string, unknown>;
  headers: Record<string, string>;
}
/**
 * Everything but status becomes the JSON body, so an answer with just the status 502 has the body
 * {}.
 */
type Answer = { data?: unknown; errors?: unknown[]; status?: number };

/**
 * The name has to start with mock, or Jest refuses the use of this variable in the hoisted
 * factories below.
 */
const mockPhone = createPhone();
jest.mock('~/platform/storage', () => ({ storage: mockPhone.storage }));
jest.mock('~/platform/secureStorage', () => ({ secureStorage: mockPhone.secureStorage }));
jest.mock('~/platform/appState', () => ({ onForegroundChange: mockPhone.onForegroundChange }));

const invalidToken: Answer = {
  errors: [{ message: 'Invalid token', extensions: { code: 'invalid_token' } }],
};
const renewed = (accessToken: string, refreshToken?: string): Answer => ({
  data: {
    refreshAccessToken: {
      accessToken,
      refreshToken: refreshToken ? { token: refreshToken, expiresIn: 1 } : null,
    },
  },
});
const noNetwork = () => Promise.reject(new TypeError('Network request failed'));

/** Starts the app on this device; `answer` is the gateway. */
async function start(
  answer: (request: Request, count: number) => Answer | Promise<Answer> = () => ({ data: { answer: null } }),
) {
  const requests: Request[] = [];
  const sent = (name: string) => requests.filter((request) => request.name === name);
  globalThis.fetch = jest.fn(
    async (_: string, { body, headers }: { body: string; headers: Request['headers'] }) => {
      const { operationName: name, variables } = JSON.parse(body);
      // Recorded before the answer is worked out, so count includes the current request: it is 1
      // for the first one of that name.
      requests.push({ name, variables, headers });
      const { status = 200, ...result } = await answer({ name, variables, headers }, sent(name).length);
      return { status, headers: new Headers(), text: async () => JSON.stringify(result) };
    },
  ) as unknown as typeof fetch;

  // From the second start on, require would otherwise return the client that is already loaded,
  // with its cache, its queue and its session id.
  jest.resetModules();
  const app: typeof import('./client') = require('./client');
  await app.restoring;
  const { client } = app;

  return {
    ...app,
    requests,
    sent,
    ask: (name: string) => client.query({ query: gql(`query ${name} { answer }`) }),
    change: (name: string, quantity?: number) =>
      client.mutate({
        mutation: gql(`mutation ${name}($quantity: Int) { answer(quantity: $quantity) }`),
        variables: { quantity },
      }),
    logIn(token: string, refreshToken: string) {
      client.writeQuery({ query: TOKEN_QUERY, data: { token } });
      client.writeQuery({ query: REFRESH_TOKEN_QUERY, data: { refreshToken } });
    },
    // The update runs twice: at once in a provisional layer for the optimistic response, and again
    // on the real answer. A failure drops the layer, which uncovers the former tokens.
    logOut: () =>
      client.mutate({
        mutation: LOGOUT_MUTATION,
        variables: { refreshToken: '', pushToken: '' },
        optimisticResponse: { logout: { message: 'success' } },
        update() {
          client.writeQuery({ query: TOKEN_QUERY, data: { token: null } });
          client.writeQuery({ query: REFRESH_TOKEN_QUERY, data: { refreshToken: null } });
        },
      }),
    shownToken: () => client.readQuery({ query: TOKEN_QUERY, optimistic: true })?.token,
  };
}

/** A promise, and the function with which the test settles it. */
function later<T>() {
  let settle: (value: T | Promise<T>) => void = () => {};
  const promise = new Promise<T>((resolve) => (settle = resolve));
  return { promise, settle };
}

/**
 * Lets the promise callbacks that are ready run before the test goes on, without moving the fake
 * clock.
 */
const settled = () => new Promise((resolve) => setImmediate(resolve));

beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  mockPhone.stored.clear();
  mockPhone.secrets.clear();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});

it('sends the five headers that the gateway lets through, and no others', async () => {
  const app = await start();
  await app.ask('Company');
  app.logIn('access', 'refresh');
  await app.ask('Me');

  const common = {
    accept: expect.any(String),
    'content-type': 'application/json',
    'vd-origin': 'app',
    'session-id': app.sessionId,
    chatbot: '',
    accountid: 'pomarim',
  };
  // Whole objects are compared, so an additional header fails the test. A guest's authorization is
  // empty, not left out.
  expect(app.requests.map(({ headers }) => headers)).toEqual([
    { ...common, authorization: '' },
    { ...common, authorization: 'Bearer access' },
  ]);
});

describe('an expired token', () => {
  it('is renewed only once for all requests that were refused meanwhile', async () => {
    const app = await start(({ name, headers }) => {
      if (name === 'RefreshAccessToken') return renewed('new', 'next');
      return headers.authorization === 'Bearer new' ? { data: { answer: name } } : invalidToken;
    });
    app.logIn('old', 'refresh');

    // All three leave with Bearer old and are refused. The one refresh yields the token new, and
    // each of them, the mutation too, is repeated with it and gets its own name as the answer.
    const answers = await Promise.all([app.ask('Me'), app.ask('Cart'), app.change('CreateCartOrder')]);

    expect(answers.map(({ data }) => data)).toEqual(
      ['Me', 'Cart', 'CreateCartOrder'].map((answer) => ({ answer })),
    );
    expect(app.sent('RefreshAccessToken')).toMatchObject([{ variables: { refreshToken: 'refresh' } }]);
    expect(Object.keys(app.sent('RefreshAccessToken')[0].headers)).not.toContain('authorization');
    expect(Object.fromEntries(mockPhone.secrets)).toEqual({ token: 'new', refreshToken: 'next' });
  });

  const session = { token: 'old', refreshToken: 'refresh' };
  // In these rows a refusal or an empty answer ends the session: the secrets go, and the order is
  // repeated as a guest. A failure that says nothing about the token, such as a bare 502, fails
  // the order but keeps both tokens. If just the access token is renewed, the old refresh token
  // stays in use.
  it.each<[string, () => Answer | Promise<Answer>, string, Record<string, string>]>([
    ['a refusal', () => ({ errors: [{ message: 'Unknown' }] }), 'sent as a guest', {}],
    ['a refusal with an HTTP status', () => ({ status: 401, errors: [{}] }), 'sent as a guest', {}],
    ['an empty answer', () => ({ data: { refreshAccessToken: null } }), 'sent as a guest', {}],
    ['no new refresh token', () => renewed('new'), 'sent with Bearer new', { ...session, token: 'new' }],
    ['no network', noNetwork, 'failed', session],
    ['a bare HTTP error', () => ({ status: 502 }), 'failed', session],
    ['no answer at all', () => new Promise<Answer>(() => {}), 'failed', session],
  ])('that meets %s', async (_, refresh, outcome, secrets) => {
    const app = await start(({ name, headers: { authorization } }) => {
      if (name === 'RefreshAccessToken') return refresh();
      if (authorization === 'Bearer old') return invalidToken;
      return { data: { answer: `sent ${authorization ? `with ${authorization}` : 'as a guest'}` } };
    });
    app.logIn('old', 'refresh');
    const order = app.change('CreateCartOrder').catch(() => ({ data: { answer: 'failed' } }));
    // The order must settle within these ten seconds, even with a refresh that never answers;
    // nothing moves the fake clock afterwards, so the next line would wait in vain.
    await jest.advanceTimersByTimeAsync(10_000);
    expect((await order).data).toEqual({ answer: outcome });
    expect(Object.fromEntries(mockPhone.secrets)).toEqual(secrets);
  });

  it('that isn’t renewed lets no late answer to the former customer through', async () => {
    const late = later<Answer>();
    const app = await start(({ name, headers: { authorization } }) => {
      if (name === 'RefreshAccessToken') return { errors: [{ message: 'Unknown' }] };
      if (name === 'Me') return late.promise;
      return authorization ? invalidToken : { data: { answer: 'guest' } };
    });
    app.logIn('old', 'refresh');
    // Me leaves first, with Bearer old, and stays unanswered while Orders is refused and its
    // failed refresh ends the session. The answer that then arrives belongs to the former session,
    // and reaches the caller as session.ended.
    const me = app.ask('Me');
    expect((await app.ask('Orders')).data).toEqual({ answer: 'guest' });
    late.settle({ data: { answer: 'Marina' } });
    await expect(me).rejects.toThrow('session.ended');
  });

  it.each<[string, Answer]>([
    ['is refused', { errors: [{ message: 'Unknown' }] }],
    ['is renewed', renewed('new', 'next')],
  ])('that %s in an old tab doesn’t affect a login in another tab', async (_, refresh) => {
    // Both tabs share mockPhone, so the later login overwrites the secrets of the earlier one,
    // while the old tab's cache still holds its own tokens.
    const startTab = () =>
      start(({ name, headers: { authorization } }) => {
        if (name === 'RefreshAccessToken') return refresh;
        return authorization === 'Bearer old' ? invalidToken : { data: { answer: null } };
      });
    const logIn = async ({ client }: Awaited<ReturnType<typeof start>>, session: object) => {
      client.writeQuery({ query: gql('{ token refreshToken me { id } }'), data: session });
      await settled();
    };
    const old = await startTab();
    await logIn(old, { token: 'old', refreshToken: 'refresh', me: { __typename: 'Consumer', id: '34' } });
    const other = { token: 'other', refreshToken: 'otherRefresh' };
    await logIn(await startTab(), { ...other, me: { __typename: 'Consumer', id: '35' } });

    await old.ask('Cart');
    await settled();
    expect(Object.fromEntries(mockPhone.secrets)).toEqual({ ...other, customer: '35' });
  });

  it('that is renewed before the customer’s record has come still belongs to the same customer', async () => {
    const session = { token: 'old', refreshToken: 'refresh', customer: '34' };
    // The secrets are put in before the start, as if by an earlier run, and no query of this test
    // fetches the customer's record. The id 34 must therefore survive the exchange of the tokens
    // on its own.
    for (const [name, secret] of Object.entries(session)) mockPhone.secrets.set(name, secret);
    const app = await start(({ name, headers: { authorization } }) => {
      if (name === 'RefreshAccessToken') return renewed('new', 'next');
      return authorization === 'Bearer old' ? invalidToken : { data: { answer: null } };
    });
    await app.ask('Cart');
    expect(Object.fromEntries(mockPhone.secrets)).toEqual({
      token: 'new',
      refreshToken: 'next',
      customer: '34',
    });
  });

  it('of a guest is not renewed: the request is sent once more, and then fails', async () => {
    const app = await start(() => invalidToken);
    await expect(app.ask('Me')).rejects.toThrow('Invalid token');
    expect(app.requests.map(({ name }) => name)).toEqual(['Me', 'Me']);
  });

  it.each<[string, string | null]>([
    ['a logout', null],
    ['another login', 'other'],
  ])('is not renewed after %s, and the waiting requests fail', async (_, nextToken) => {
    const refresh = later<Answer>();
    const app = await start(({ name }) => (name === 'RefreshAccessToken' ? refresh.promise : invalidToken));
    app.logIn('old', 'refresh');
    const waiting = [app.ask('Me'), app.change('AddOrUpdateCartItem', 1)].map((answer) =>
      answer.catch(String),
    );
    // By now both requests have been refused and the one refresh is under way, so the token
    // changes exactly while they wait for it.
    await settled();

    app.client.writeQuery({ query: TOKEN_QUERY, data: { token: nextToken } });
    refresh.settle(renewed('late', 'late'));

    expect(await Promise.all(waiting)).toEqual(['Error: session.ended', 'Error: session.ended']);
    expect(app.shownToken()).toBe(nextToken);
    // Neither request is repeated: with the late token it would act for a customer who has left,
    // and with another login's token for the wrong one.
    expect(app.requests.map(({ name }) => name)).toEqual(['Me', 'AddOrUpdateCartItem', 'RefreshAccessToken']);
  });
});

describe('a logout', () => {
  it('takes effect at once, is sent with its token, and lasts after a restart without network', async () => {
    const app = await start(() => new Promise(() => {}));
    app.logIn('access', 'refresh');
    void app.logOut();
    await settled();

    expect(app.shownToken()).toBeNull();
    expect(app.sent('Logout')).toMatchObject([{ headers: { authorization: 'Bearer access' } }]);
    // The new start reads the phone, so the tokens must have been removed there before any answer.
    expect((await start()).shownToken()).toBeNull();
  });

  it('brings the tokens back when it is refused', async () => {
    const app = await start(() => ({ errors: [{ message: 'Not now' }] }));
    app.logIn('access', 'refresh');
    await expect(app.logOut()).rejects.toThrow('Not now');
    await settled();

    expect(app.shownToken()).toBe('access');
    expect((await start()).shownToken()).toBe('access');
  });

  it('that is answered after the next login does not end it', async () => {
    const logout = later<Answer>();
    const app = await start(() => logout.promise);
    app.logIn('first', 'refresh');
    const answer = app.logOut();
    await settled();
    app.logIn('second', 'refresh');
    // Were this answer accepted, update would run again and set the second login's token to null.
    logout.settle({ data: { logout: { message: 'success' } } });

    await expect(answer).rejects.toThrow('session.ended');
    expect(app.shownToken()).toBe('second');
  });
});

describe('on a bad connection', () => {
  it('changes made offline are sent in order, even if one has to be repeated', async () => {
    // count is 1 only for the very first attempt, so quantity 1 fails once. Its repetition goes
    // out before quantity 2, which gives 1, 1, 2, 3, 4, 5.
    const app = await start(({ variables }, count) =>
      count === 1 ? noNetwork() : { data: { answer: variables.quantity } },
    );
    app.queueLink.close();
    const edits = [1, 2, 3, 4, 5].map((quantity) => app.change('UpdateShoppingListItems', quantity));
    await jest.advanceTimersByTimeAsync(5000);
    expect(app.requests).toEqual([]);

    app.queueLink.open();
    await jest.advanceTimersByTimeAsync(1000);
    expect((await Promise.all(edits)).map(({ data }) => data)).toEqual(
      [1, 2, 3, 4, 5].map((answer) => ({ answer })),
    );
    expect(app.requests.map(({ variables }) => variables.quantity)).toEqual([1, 1, 2, 3, 4, 5]);
  });

  it('a query that gets stuck is sent again', async () => {
    const app = await start((_, count) =>
      count === 1 ? new Promise<Answer>(() => {}) : { data: { answer: 7 } },
    );
    const question = app.ask('Configuration');
    // The first attempt never gets an answer, so its time limit has to run out and the repetition
    // be answered within these 25 seconds.
    await jest.advanceTimersByTimeAsync(25_000);
    expect((await question).data).toEqual({ answer: 7 });
  });

  it.each([
    ['SaveCartRemarks', 2],
    ['ValidateCard', 1],
  ])('%s that gets stuck is sent %i times, and fails within its time limit', async (name, times) => {
    const app = await start(() => new Promise<Answer>(() => {}));
    let outcome = '';
    const mutation = gql(`mutation ${name} { answer }`);
    app.client
      .mutate({ mutation, context: { timeLimit: 20_000 } })
      .catch((error) => (outcome = String(error)));
    await jest.advanceTimersByTimeAsync(19_000);
    // After 19 of the 20 seconds neither has failed, but SaveCartRemarks has been given up once
    // and repeated. The last second shows that the limit covers all attempts together, rather than
    // starting anew with each.
    expect([outcome, app.sent(name).length]).toEqual(['', times]);
    await jest.advanceTimersByTimeAsync(1000);
    expect([outcome, app.sent(name).length]).toEqual([expect.stringContaining('Timeout'), times]);
  });

  // A lost answer leaves open whether the change was made, so repeating it risks making it twice.
  // AnUnlistedMutation shows that one attempt is the rule for an unknown name, while the two at
  // the end are repeated until the fifth attempt fails.
  it.each([
    ['CreateCartOrder', 1],
    ['ValidateCard', 1],
    ['CreateUser', 1],
    ['AddComboToCart', 1],
    ['ToggleAcceptSimilarProduct', 1],
    ['AnUnlistedMutation', 1],
    ['SaveCartRemarks', 5],
    ['Logout', 5],
  ])('%s whose answers get lost is sent %i times', async (name, times) => {
    const app = await start(noNetwork);
    const outcome = app.change(name).catch(String);
    await jest.advanceTimersByTimeAsync(20_000);
    expect(await outcome).toContain('Network request failed');
    expect(app.sent(name)).toHaveLength(times);
  });
});

// With 200 and 401 the refusal is final; a 503 is tried again, up to five attempts. In all three
// cases the customer reads the gateway's own message, which errorMessage takes from the body even
// when the status is an error.
it.each([
  [200, 1],
  [401, 1],
  [503, 5],
])('a login that is refused with the status %i is sent %i times', async (status, times) => {
  const app = await start(() => ({ status, errors: [{ message: 'Senha incorreta' }] }));
  const outcome = app.change('Login').catch(errorMessage);
  await jest.advanceTimersByTimeAsync(20_000);
  expect(await outcome).toBe('Senha incorreta');
  expect(app.sent('Login')).toHaveLength(times);
});

describe('a restart', () => {
  it('keeps what the customer chose, and no secrets are saved or logged', async () => {
    const written = (['log', 'info', 'warn', 'error', 'debug', 'groupCollapsed'] as const).map((method) =>
      jest.spyOn(console, method).mockImplementation(() => {}),
    );
    const consumer = {
      __typename: 'Consumer',
      id: '34',
      addresses: [],
      name: 'Marina',
      email: null,
      documentNo: '1',
    };
    // Each confidential value contains the word secret, so one search of the storage and the logs
    // finds any of them.
    const login = {
      __typename: 'Session',
      accessToken: 'access-secret',
      refreshToken: { __typename: 'RefreshToken', expiresIn: 60, token: 'refresh-secret' },
      consumer,
    };
    const app = await start(() => ({ data: { login } }));
    await app.client.mutate({
      mutation: LOGIN_MUTATION,
      variables: { username: 'marina', password: 'password-secret' },
      errorPolicy: 'all',
    });
    app.logIn('access-secret', 'refresh-secret');
    app.client.writeQuery({ query: SCREEN_OPEN, data: { screenOpen: 'ecommerce' } });
    const card = { cardNumber: 'number-secret', securityCode: 'code-secret' } as never;
    const cardResponse = { card, type: 'credit_card', installments: 1 } as const;
    app.client.writeQuery({ query: GET_CARD_QUERY, data: { cardResponse } });
    const tokenizedCard = { __typename: 'Card', id: '7', installments: 1, securityCode: 'code-secret' };
    app.client.writeQuery({ query: GET_TOKENIZED_CARD, data: { tokenizedCard } });
    mockPhone.leaveForeground();
    await settled();

    // Proves that the state has been saved at all; on empty storage the next check would pass
    // without meaning.
    expect([...mockPhone.stored.values()].join()).toContain('ecommerce');
    expect([...mockPhone.stored.values()].join()).not.toContain('secret');
    expect(JSON.stringify(written.map(({ mock }) => mock.calls))).not.toContain('secret');

    const next = await start();
    expect(next.client.readQuery({ query: SCREEN_OPEN })).toEqual({ screenOpen: 'ecommerce' });
    expect(next.client.readQuery({ query: GET_CARD_QUERY })).toEqual({ cardResponse: null });
    expect(next.shownToken()).toBe('access-secret');
  });

  // In turn: JSON cut off in the middle, a bare text, missing records, records of the wrong type,
  // and a version that isn't known. The last would set tutorialDone to true if it were read, so
  // false shows that it was ignored.
  it.each([
    '{"version":1,"rec',
    '"text"',
    '{"version":1}',
    '{"ROOT_QUERY":7}',
    '{"version":1,"records":{"__META":7}}',
    '{"version":2,"records":{"ROOT_QUERY":{"tutorialDone":true}}}',
  ])('with the unreadable state %s begins anew, but the customer is still logged in', async (text) => {
    mockPhone.stored.set('cache', text);
    mockPhone.secrets.set('token', 'access');
    const app = await start();
    expect(app.client.readQuery({ query: TUTORIAL_DONE_QUERY })).toEqual({ tutorialDone: false });
    expect(app.shownToken()).toBe('access');
  });

  it('after an update encrypts the tokens that early versions saved as plain text, and deletes their cards', async () => {
    // This early layout has the records at the top level, without version and records around them.
    const ROOT_QUERY = {
      token: 'access',
      refreshToken: 'refresh',
      tutorialDone: true,
      cardResponse: { card: 'card' },
    };
    mockPhone.stored.set('cache', JSON.stringify({ ROOT_QUERY }));
    const app = await start();
    mockPhone.leaveForeground();
    await settled();

    expect(app.client.readQuery({ query: TUTORIAL_DONE_QUERY })).toEqual({ tutorialDone: true });
    expect(app.client.readQuery({ query: GET_CARD_QUERY })).toEqual({ cardResponse: null });
    expect(Object.fromEntries(mockPhone.secrets)).toEqual({ token: 'access', refreshToken: 'refresh' });
    expect(mockPhone.stored.get('cache')).toContain('tutorialDone');
    // The quotation marks matter: refresh" finds the token's value but not the key refreshToken,
    // and "card" finds the card but not cardResponse.
    expect(mockPhone.stored.get('cache')).not.toMatch(/access|refresh"|"card"/);
  });
});
