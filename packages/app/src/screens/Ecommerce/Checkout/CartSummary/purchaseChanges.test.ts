/*
 * Checks which parts of a purchase count as changed between the cart that the customer has read
 * and the current one. Each row lays a few changes over the same cart and names the expected
 * parts, in the order in which the function lists them. Several rows keep the totals equal, to
 * show that comparing sums wouldn't be enough.
 */
import type { Cart, CartItem } from '~/rules/product';
import { purchaseChanges } from './purchaseChanges';

const item = (id: string, quantity: number, price = 5) =>
  ({ __typename: 'CartItem', id, quantity, price, product: { id, name: `Produto ${id}` } }) as CartItem;

/**
 * The amounts fit together: 2 × 5 + 1 × 5 = 15 for the items, and 25 with the shipping cost of 10.
 */
const read = {
  cartItems: [item('1', 2), item('2', 1)],
  deliveryType: 'DELIVERY',
  shippingType: 'Programada',
  scheduledDate: '2026-08-05T00:00:00.000Z',
  initialScheduledTime: '08:00',
  finalScheduledTime: '10:00',
  receiverName: 'Maria',
  deliveryAddress: { id: '1', street: 'Rua das Flores', number: '12', complement: 'apto 31' },
  paymentType: 'ONLINE',
  onlinePaymentMethod: 'CREDIT_CARD',
  cartTotalValue: 15,
  shippingCost: 10,
  deliveryFee: 0,
  checkOutTotalValueWithShipping: 25,
} as Cart;

// Quantities of 1 and 2 instead of 2 and 1 still make 15, and a shipping cost of 7 with a fee of 3
// still makes 10, yet both must be reported. Picking up changes three parts, since the delivery
// type belongs to the schedule and also decides whether the address counts.
test.each<[string, Partial<Cart>, string[]]>([
  ['nothing', {}, []],
  ['the order of the lines', { cartItems: [item('2', 1), item('1', 2)] }, []],
  ['what the summary doesn’t show', { remarks: 'na portaria', updatedAt: 'later', pickUpFee: 3 }, []],
  ['another day', { scheduledDate: '2026-08-06T00:00:00.000Z' }, ['schedule']],
  ['other hours', { initialScheduledTime: '10:00', finalScheduledTime: '12:00' }, ['schedule']],
  ['the receiver', { receiverName: 'João' }, ['receiver']],
  ['the flat', { deliveryAddress: { ...read.deliveryAddress!, complement: 'apto 32' } }, ['address']],
  ['the card', { onlinePaymentMethod: 'DEBIT_CARD' }, ['payment']],
  [
    'paying on delivery',
    { paymentType: 'UPON_DELIVERY', onlinePaymentMethod: null, uponDeliveryPaymentMethod: 'Cheque' },
    ['payment'],
  ],
  ['a product for one of the same price', { cartItems: [item('1', 2), item('3', 1)] }, ['items']],
  ['quantities of equal worth', { cartItems: [item('1', 1), item('2', 2)] }, ['items']],
  ['a coupon', { couponDiscountValue: 5, checkOutTotalValueWithShipping: 20 }, ['amounts']],
  ['a shipping cost that a fee makes up for', { shippingCost: 7, deliveryFee: 3 }, ['amounts']],
  [
    'picking it up',
    { deliveryType: 'PICK_UP', shippingCost: 0, checkOutTotalValueWithShipping: 15 },
    ['schedule', 'address', 'amounts'],
  ],
])('%s', (_, changes, parts) => {
  expect(purchaseChanges(read, { ...read, ...changes })).toEqual(parts);
});
