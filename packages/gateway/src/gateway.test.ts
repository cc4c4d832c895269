/*
 * Tests the gateway mostly within the process, by sending the app's own GraphQL operations, and at
 * the end through a real HTTP server. Where a customer is needed, a test logs in first, which
 * leaves the access token in the headers that later requests send. Failures are ordered in advance
 * through the gateway's control and strike the next matching request. The network tests share one
 * gateway and server, so what one of them orders must be used up before the next request of that
 * name.
 */
import { request, type IncomingMessage } from 'node:http';
import type { AddressInfo } from 'node:net';
import { text as readAll } from 'node:stream/consumers';
import { setTimeout as wait } from 'node:timers/promises';
import {
  ADD_OR_UPDATE_CART_ITEM_MUTATION,
  CART_QUERY,
  CONFIGURATION_QUERY,
  EMPTY_CART_MUTATION,
  LOGIN_MUTATION,
  ME_QUERY,
  PUSH_MESSAGES_QUERY,
  REFRESH_ACCESS_TOKEN_MUTATION,
  REQUEST_EMAIL_PASSWORD_RECOVER_MUTATION,
  VALIDATE_PASSWORD_RECOVER_TOKEN_MUTATION,
} from '~/graphql';
import { createGateway } from './gateway';
import { createGatewayServer } from './server';
import { openApp } from './testing';

// Jest moves this call above the imports, so the empty replacement is in place before any import
// could load the real client.
jest.mock('~/client/client', () => ({}));

const credentials = { username: 'maria@exemplo.com.br', password: 'feira123' };
/**
 * The store must be the one whose cart the tests query, or the quantities would stay 0.
 */
const firstProduct = { productId: '10001', quantity: 1, storeId: '101' };

/**
 * Sets the token on the existing headers object instead of replacing it, because `ask` goes on
 * using that object. Given an app that is already open, it logs in again for whatever account the
 * headers name at that moment.
 */
async function enter(app = openApp()) {
  const { login } = await app.ask(LOGIN_MUTATION, credentials);
  app.headers.authorization = `Bearer ${login!.accessToken}`;
  return { ...app, refreshToken: login!.refreshToken.token };
}

test('an access token expires, and the refresh token brings another', async () => {
  // The gateway's clock reads this variable, so the test can move time forward without waiting.
  let now = Date.now();
  const app = await enter(openApp({ now: () => new Date(now), tokenLifetime: 1000 }));
  // One millisecond more than the token's lifetime of 1000.
  now += 1001;
  await expect(app.ask(ME_QUERY)).rejects.toMatchObject({ code: 'invalid_token' });
  const renew = () => app.ask(REFRESH_ACCESS_TOKEN_MUTATION, { refreshToken: app.refreshToken });
  app.headers.authorization = `Bearer ${(await renew()).refreshAccessToken!.accessToken}`;
  expect((await app.ask(ME_QUERY)).me!.name).toBe('Maria Oliveira');

  // The same refresh token has just worked, so the refusal that follows comes from this call.
  app.gateway.control.expireTokens({ refreshTokens: true });
  await expect(renew()).rejects.toThrow('Invalid refresh token');
});

test('wrong passwords and wrong codes give different errors', async () => {
  const { ask, gateway } = openApp();
  await expect(ask(LOGIN_MUTATION, { ...credentials, password: 'errada' })).rejects.toMatchObject({
    exception: { name: 'InvalidPasswordError' },
  });
  const { requestPasswordRecover } = await ask(REQUEST_EMAIL_PASSWORD_RECOVER_MUTATION, {
    consumerIdentifier: credentials.username,
  });
  const { consumerId } = requestPasswordRecover!;
  const check = (token: string) => ask(VALIDATE_PASSWORD_RECOVER_TOKEN_MUTATION, { consumerId, token });
  // The wrong code goes first, which also shows that a failed attempt doesn't use up the right
  // one.
  await expect(check('000000')).rejects.toMatchObject({ exception: { name: 'InvalidPhoneValidationError' } });
  // The code is only in the text of the message sent to the customer, as six digits in a row.
  const [{ text }] = gateway.control.messages();
  await expect(check(text.match(/\d{6}/)![0])).resolves.toBeDefined();
});

test('an answer can fail, be late or get lost for a single app', async () => {
  const { gateway, ask, headers } = await enter();
  const add = () => ask(ADD_OR_UPDATE_CART_ITEM_MUTATION, { data: firstProduct });
  const { control } = gateway;

  // This order and the next are for another session and another account and must be passed over.
  // If the operation's name alone counted, the first would be taken and the error would be a lost
  // connection instead of 'Sem sistema'.
  control.next({ operation: 'AddOrUpdateCartItem', sessionId: 'another run', lose: true });
  control.next({ operation: 'AddOrUpdateCartItem', account: 'azulao', lose: true });
  control.next({ operation: 'AddOrUpdateCartItem', error: { message: 'Sem sistema', code: 'down' } });
  await expect(add()).rejects.toMatchObject({ message: 'Sem sistema', code: 'down' });
  // An ordered error replaces the work, so nothing was added.
  expect((await ask(CART_QUERY, { storeId: '101' })).cart!.quantityOfItems).toBe(0);

  // A lost answer differs from an error: the work is done and only the reply is missing, so the
  // cart then holds 1.
  control.next({ operation: 'AddOrUpdateCartItem', sessionId: headers['session-id'], lose: true });
  await expect(add()).rejects.toThrow('Network request failed');
  expect((await ask(CART_QUERY, { storeId: '101' })).cart!.quantityOfItems).toBe(1);
  // The refused and the lost request both count.
  expect(control.requests({ operation: 'AddOrUpdateCartItem' })).toHaveLength(2);

  // The 504 is answered at once and the cart is emptied 10 ms later. The first cart query must
  // therefore run within that time, and the wait of 20 ms leaves room for the work to finish.
  control.next({ operation: 'EmptyCart', status: 504, workAfter: 10 });
  expect(await ask(EMPTY_CART_MUTATION, { storeId: '101' })).toBeUndefined();
  expect((await ask(CART_QUERY, { storeId: '101' })).cart!.quantityOfItems).toBe(1);
  await wait(20);
  expect((await ask(CART_QUERY, { storeId: '101' })).cart!.quantityOfItems).toBe(0);

  // Requests outside GraphQL are matched by a part of their path. The order is used up by one
  // request, so the second lookup succeeds.
  control.next({ operation: '/ws/', status: 503 });
  const lookUp = () => gateway.fetch('http://localhost:4000/ws/13101200/json/');
  expect((await lookUp()).status).toBe(503);
  expect(await (await lookUp()).json()).toMatchObject({ logradouro: 'Rua das Acácias', ibge: '3509502' });
});

test('accounts are separate, even copies of the same one', async () => {
  const { gateway, ask, headers } = await enter(openApp({ account: 'pomarim-1' }));
  await ask(ADD_OR_UPDATE_CART_ITEM_MUTATION, { data: firstProduct });
  // Keeps the token of the first copy while addressing the second, which must not accept it.
  headers.accountid = 'pomarim-2';
  await expect(ask(ME_QUERY)).rejects.toMatchObject({ code: 'invalid_token' });
  // Logs in as the same customer at the second copy. Her empty cart shows that the data is
  // separate too, not just the tokens.
  await enter({ gateway, ask, headers });
  expect((await ask(CART_QUERY, { storeId: '101' })).cart!.quantityOfItems).toBe(0);
});

// The rows show the precedence: accountid wins over the origin, a custom origin works without a
// scheme, a numbered copy such as 'azulao-7' reports the plain id, and a host without a subdomain
// falls back to 'pomarim'.
test.each([
  [{ accountid: 'azulao', origin: 'http://girassol.localhost:8081' }, 'azulao'],
  [{ 'x-custom-origin': 'girassol.localhost' }, 'girassol'],
  [{ origin: 'http://azulao-7.localhost:8082' }, 'azulao'],
  [{ origin: 'http://localhost:8082' }, 'pomarim'],
])('a request with %j is for %s', async (headers, accountId) => {
  const { data } = await createGateway().answer({ query: '{ configuration { accountId } }', headers });
  expect(data).toEqual({ configuration: { accountId } });
});

test('each flag has its own colours; without a flag the colours are the first one’s', async () => {
  const { ask } = openApp({ account: 'tresbandeiras' });
  const ground = async (retailerFlagId: string | null) => {
    const { configuration } = await ask(CONFIGURATION_QUERY, { retailerFlagId });
    return [configuration!.retailerFlagId, configuration!.consumerApp!.assets!.app!.colors!.primary];
  };
  // 'hiper' takes its palette from the retailer's own account file, so the colour is the same with
  // and without it. Only the returned flag id tells the two answers apart.
  expect(await ground(null)).toEqual([null, '#6B2C91']);
  expect(await ground('hiper')).toEqual(['hiper', '#6B2C91']);
  expect(await ground('atacado')).toEqual(['atacado', '#C43A1E']);
});

test('messages are listed between two days', async () => {
  // Noon at UTC-3 is 15:00 in UTC, so the message falls on the 23rd in either zone.
  const { gateway, ask } = await enter(openApp({ now: () => new Date('2026-12-23T12:00:00-03:00') }));
  gateway.control.deliver({ email: credentials.username, title: 'Sua compra saiu', body: 'Chega às 10h' });
  const list = async (initialDate: string, finalDate: string) =>
    (await ask(PUSH_MESSAGES_QUERY, { initialDate, finalDate })).pushMessages!.pushMessages;
  // The range runs backwards: initialDate is the later day. Starting it one day earlier, on the
  // 22nd, leaves the message out.
  expect(await list('2026-12-23', '2026-12-09')).toMatchObject([{ title: 'Sua compra saiu', read: false }]);
  expect(await list('2026-12-22', '2026-12-08')).toEqual([]);
});

describe('over the network', () => {
  const gateway = createGateway();
  const server = createGatewayServer(gateway);
  // Port 0 lets the system pick a free one, so parallel runs don't collide.
  beforeAll(() => new Promise<void>((ready) => void server.listen(0, ready)));
  afterAll(() => new Promise((done) => void server.close(done)));

  const send = (method: string, path: string, body = '') =>
    new Promise<{ response: IncomingMessage; text: string }>((resolve, reject) => {
      // The port is known only once the server listens, so it is read for each request and not
      // when the tests are defined.
      const { port } = server.address() as AddressInfo;
      request({ method, path, port }, (response) => {
        // Resolves after the whole body has arrived. A connection that breaks during the body
        // rejects here, while one that breaks before any response reaches the 'error' handler
        // below.
        readAll(response).then((text) => resolve({ response, text }), reject);
      })
        .on('error', reject)
        .end(body);
    });

  test('a browser may send each of the five headers', async () => {
    const { response } = await send('OPTIONS', '/graphql');
    const allowed = response.headers['access-control-allow-headers']!.split(', ');
    // Further headers may be allowed as well; only a missing one fails the test.
    expect(allowed).toEqual(
      expect.arrayContaining(['vd-origin', 'session-id', 'authorization', 'chatbot', 'accountid']),
    );
  });

  test('an answer can be cut off, and pictures are at the addresses in the answers', async () => {
    const query = '{ configuration { consumerApp { assets { app { images { masterIconNavbar } } } } } }';
    await send('POST', '/control/next', JSON.stringify({ operation: 'Configuration', lose: true }));
    // Has no operation name, unlike the two requests that are meant to fail, which call the query
    // Configuration to match the orders.
    const named = JSON.stringify({ query, operationName: null });
    await expect(
      send('POST', '/graphql', JSON.stringify({ query: `query Configuration ${query}` })),
    ).rejects.toThrow('aborted');
    // With `cut` no response begins, hence 'socket hang up'. With `lose` above it had begun, hence
    // 'aborted'.
    await send('POST', '/control/next', JSON.stringify({ operation: 'Configuration', cut: true }));
    await expect(
      send('POST', '/graphql', JSON.stringify({ query: `query Configuration ${query}` })),
    ).rejects.toThrow('socket hang up');
    // Takes the first address from the raw JSON, up to the closing quote. Only its path is
    // requested, since `send` uses the test server's own port.
    const [address] = (await send('POST', '/graphql', named)).text.match(/http:[^"]+/)!;
    const { response, text } = await send('GET', new URL(address).pathname);
    expect(response.headers['content-type']).toBe('image/svg+xml');
    expect(text).toMatch(/^<svg/);
  });
});
