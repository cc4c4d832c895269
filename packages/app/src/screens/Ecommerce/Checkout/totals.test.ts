/*
 * Checks that three places give the same total for an order: the summary lines a customer sees,
 * the cart's total from the gateway, and the finished order. Each case logs in, prepares a cart,
 * adds a coupon if there is one, reads the cart and then creates the order. The order's own lines
 * are added up as well.
 */
import { client } from '~/client/client';
import { APPLY_CART_COUPON_MUTATION } from '~/graphql/cart/applyCartCoupon';
import { CART_QUERY } from '~/graphql/cart/cart';
import { CREATE_CART_ORDER_MUTATION } from '~/graphql/checkout/createCartOrder';
import { ORDER_DETAILS_QUERY } from '~/graphql/orders/orderDetails';
import { roundToCents } from '~/rules/cartTotals';
import { orderTotalsOf, totalsOf } from '~/rules/totalsOf';
import { readyToOrder } from '~/testing/readyToOrder';
import { logInAs, openGateway } from '~/testing/renderWithGateway';

/**
 * A value may be text: sumOf counts what Number can't read as 0. Hidden lines are left out, and
 * those with showMinusSign are subtracted.
 */
type Lines = (Partial<Record<'hide' | 'showMinusSign', boolean>> & { value: number | string })[];

/** Adds up the lines that a customer sees. */
const sumOf = (lines: Lines) =>
  roundToCents(
    lines
      .filter(({ hide }) => !hide)
      .reduce((sum, { value, showMinusSign }) => sum + (Number(value) || 0) * (showMinusSign ? -1 : 1), 0),
  );

const monday = new Date('2026-08-03T12:00:00-03:00');
/** Pomarim's first store charges for its service, Azulão's doesn't. */
const withCharge = 'pomarim';
const without = 'azulao';
const storeId = '101';

// The rows differ by fixed amounts. From 77.70, the hours at 16:00 add 2.90 (80.60), FEIRA10 takes
// off 6.58 (71.12) and FRETEGRATIS 11.90 (65.80). The service charge adds 1.32 (79.02).
test.each([
  [without, '08:00', null, 77.7],
  [withCharge, '08:00', null, 79.02],
  [without, '16:00', null, 80.6],
  [without, '08:00', 'FEIRA10', 71.12],
  [without, '08:00', 'FRETEGRATIS', 65.8],
  [withCharge, '16:00', 'FEIRA10', 75.34],
  [withCharge, '16:00', 'FRETEGRATIS', 70.02],
])('%s, %s, coupon %s: summary, gateway and order agree', async (account, hours, coupon, total) => {
  await openGateway(account, { now: () => monday });
  await logInAs();
  await readyToOrder({ storeId, hours });
  if (coupon) await client.mutate({ mutation: APPLY_CART_COUPON_MUTATION, variables: { storeId, coupon } });

  // The cart is read after the coupon, otherwise its amounts would lack the discount.
  const { data } = await client.query({ query: CART_QUERY, variables: { storeId } });
  const cart = { ...data!.cart!, cartItems: [] };
  const summary = sumOf(totalsOf(cart, { schedulingFee: cart.deliveryFee, withShipping: true }));

  const answer = await client.mutate({
    mutation: CREATE_CART_ORDER_MUTATION,
    variables: { storeId, sessionId: '' },
  });
  const orderId = answer.data!.createCartOrder!.orderId!;
  const { order } = (await client.query({ query: ORDER_DETAILS_QUERY, variables: { orderId } })).data!;
  // orderTotalsOf wants these callbacks; they do nothing, as only the amounts count here.
  const explain = { shipping() {}, coupon() {} };
  expect([summary, cart.checkOutTotalValueWithShipping, order!.orderTotalValue]).toEqual([
    total,
    total,
    total,
  ]);
  expect(sumOf(orderTotalsOf(order, explain))).toBe(total);
});
