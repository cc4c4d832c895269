/*
 * Sends the app's own GraphQL documents to the gateway and checks the club as a customer would see
 * it. Each test logs in through `enter`, changes something and queries again. The purchase and
 * voucher tests compare values before and after, so they don't depend on the sample totals. The
 * statement and raffle test instead guards the sample data against the app's enums.
 */
import {
  ACTIVATE_BENEFIT_MUTATION,
  ACTIVATE_USER_CASHBACK_MUTATION,
  ACTIVE_VOUCHER_QUERY,
  APP_SALES_QUERY,
  CANCEL_ACTIVE_VOUCHER_MUTATION,
  GET_RAFFLE_BY_ID_QUERY,
  GET_RECENT_AND_ONGOING_RAFFLES_QUERY,
  GET_USER_CASHBACK_QUERY,
  GET_USER_LUCKY_NUMBER_QUERY,
  LOGIN_MUTATION,
  POINTS_HISTORY_QUERY,
  POINTS_QUERY,
  PointsHistoryEventType,
  RaffleType,
  WALLET_BENEFITS_QUERY,
} from '~/graphql';
import { openApp } from './testing';

// Jest hoists this call above the imports, so whatever they load gets an empty client module.
jest.mock('~/client/client', () => ({}));

const email = 'maria@exemplo.com.br';

/**
 * `total` and `wallet` are functions because each call must query anew: their answers change
 * during a test.
 */
async function enter() {
  const app = openApp({ account: 'girassol' });
  const { login } = await app.ask(LOGIN_MUTATION, { username: email, password: 'feira123' });
  // The requests that follow read this same `headers` object. Setting the token here logs the
  // customer in, and deleting it later makes them a guest.
  app.headers.authorization = `Bearer ${login!.accessToken}`;
  const total = async () => (await app.ask(POINTS_QUERY)).points!.total;
  const wallet = async (which = {}) =>
    (await app.ask(WALLET_BENEFITS_QUERY, { page: 1, pageSize: 100, ...which })).walletBenefits!.items;
  return { ...app, total, wallet };
}

test('a purchase in a shop uses up what is activated, and earns points, cashback and lucky numbers', async () => {
  const { ask, gateway, total, wallet } = await enter();
  const second = (await wallet())[1];
  await ask(ACTIVATE_BENEFIT_MUTATION, { benefitId: second.benefitId, active: true });
  // FEIRA15 is active in the sample wallet, so finding a single code here also shows that
  // activating one coupon switches off the other.
  expect((await wallet()).map(({ code, active }) => active && code).filter(Boolean)).toEqual([second.code]);
  await ask(ACTIVATE_USER_CASHBACK_MUTATION);
  const numbers = async () =>
    (await ask(GET_USER_LUCKY_NUMBER_QUERY, { raffle_id: 'verao' })).getUserLuckyNumbers!;
  const before = { points: await total(), numbers: (await numbers()).length };

  gateway.control.buy({ email });
  // Without `consumed` the query leaves out used coupons, so the coupon has to move from one list
  // to the other.
  expect((await wallet()).some(({ code }) => code === second.code)).toBe(false);
  expect((await wallet({ consumed: true })).map(({ code }) => code)).toContain(second.code);
  expect((await ask(GET_USER_CASHBACK_QUERY)).getUserCashback).toMatchObject({ activated_amount: 0 });
  expect(await total()).toBeGreaterThan(before.points);
  expect((await numbers()).length).toBeGreaterThan(before.numbers);
});

test('a voucher costs points, and cancelling it gives them back', async () => {
  const { ask, gateway, headers, total } = await enter();
  const before = await total();
  // Returns the whole answer, so that a refusal can be read from `errors`.
  const activate = (id: string) =>
    gateway.answer({
      query: 'mutation ActivateVoucher($id: ID!) { activateVoucher(_id: $id, unitId: "0002") { points } }',
      variables: { id },
      headers,
    });
  expect((await activate('voucher-220')).errors).toMatchObject([
    { message: 'Você não tem pontos suficientes' },
  ]);
  await activate('voucher-10');
  // Exactly the 800 points of the second voucher are missing, so the refused attempt before it
  // took nothing.
  expect(await total()).toBe(before - 800);
  expect((await ask(ACTIVE_VOUCHER_QUERY)).activeVoucher).toMatchObject({
    money: 10,
    unit: { name: 'Girassol Marista' },
  });
  await ask(CANCEL_ACTIVE_VOUCHER_MUTATION);
  expect(await total()).toBe(before);
});

test('the sample statement has all types of events, and the sample raffles have all types of rules', async () => {
  const { ask } = await enter();
  const { getPointsHistory } = await ask(POINTS_HISTORY_QUERY, { page: 1, pageSize: 100 });
  expect(getPointsHistory!.records).toBeGreaterThanOrEqual(45);
  const kinds = new Set(getPointsHistory!.items.map((event) => event!.type));
  // Comparing sets fails in both directions: for an enum value without a sample event, and for an
  // event type that the app doesn't know.
  expect(kinds).toEqual(new Set(Object.values(PointsHistoryEventType)));

  const { getRecentAndOngoingRaffles } = await ask(GET_RECENT_AND_ONGOING_RAFFLES_QUERY, { unit_id: '0001' });
  const raffles = await Promise.all(
    getRecentAndOngoingRaffles!.map((raffle) => ask(GET_RAFFLE_BY_ID_QUERY, { raffle_id: raffle!._id })),
  );
  expect(new Set(raffles.map(({ getRaffleById }) => getRaffleById!.rules!.type))).toEqual(
    new Set(Object.values(RaffleType)),
  );
});

test('a guest sees the general offers, a member also the personal ones', async () => {
  const { ask, headers } = await enter();
  const count = async (which: object) =>
    (await ask(APP_SALES_QUERY, { page: 1, pageSize: 5, unit: '0001', ...which })).appSales!.records;
  // `records` counts the matches on all pages, which is why it can exceed the page size of 5.
  expect(await count({ personalized: true })).toBeGreaterThan(5);
  delete headers.authorization;
  // Asking for personal offers without a token gives an empty list, not an error.
  expect(await count({ personalized: true })).toBe(0);
  expect(await count({ personalized: false, activatable: false })).toBe(25);
  // the cashback screen shows five, so that one must be left over
  expect(await count({ types: ['cashback_absolute', 'cashback_percentage'] })).toBe(6);
});
