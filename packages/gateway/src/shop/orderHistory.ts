/*
 * Makes up the order history of the sample customers and gives access to all orders. Each past
 * order is described by days relative to today, then put through a real cart and orderOf, so it
 * has the same shape as a newly placed one. ordersOf keeps the list for each customer through the
 * account's recordOf, with sampleOrders as its source, and placeOrder adds new orders to the front
 * of that same list.
 */
import { roundToCents } from '~/rules/cartTotals';
import type { Account } from '../account';
import { dayFrom, moment } from '../clock';
import type { Consumer } from '../consumer';
import { baskets, type Basket } from '../data/baskets';
import { shopCoupons, type ShopCoupon } from '../data/coupons';
import { modelNamed } from '../data/models';
import { emptyCart, setLine } from './cart';
import { orderOf, type Order } from './orders';
import { productAt } from './products';

/**
 * A short description of an order. Without a status, statusOf works it out from the slot and the
 * payment.
 */
interface PastOrder extends Pick<Order, 'payment' | 'status' | 'rescheduled'> {
  id: number;
  basket: Basket;
  /** Days from today; negative for the past. */
  placed: number;
  /**
   * The day of the slot, counted from today like placed.
   */
  due: number;
  isPickedUp?: boolean;
  coupon?: ShopCoupon;
  /** The prices at that time, relative to today's. */
  priceLevel?: number;
}

/**
 * Relies on the customer having at least one address, and always uses the account's first store.
 */
function pastOrder(account: Account, consumer: Consumer, past: PastOrder): Order {
  const { now, sites } = account;
  // What remains in details is the payment, the status and the rescheduled flag, which go to
  // orderOf unchanged.
  const { id, basket, placed, due, isPickedUp, coupon = null, priceLevel = 1, ...details } = past;
  const [site] = sites;
  const cart = { ...emptyCart(account), coupon, addressId: consumer.addresses[0].id };
  for (const [name, quantity] of basket) {
    const line = setLine(account, cart, { product: productAt(account, site, modelNamed(name)), quantity });
    // Must happen before orderOf, which copies the lines. A price of 10.00 today becomes 9.00 at
    // level 0.9.
    line.price = roundToCents(line.price * priceLevel);
  }
  // A made-up slot that findSlot is never asked about, so it may lie in the past. The morning
  // hours fit both delivery and pick-up.
  cart.slot = {
    id: 'past',
    date: dayFrom(now(), due),
    from: '08:00',
    to: '10:00',
    fee: 0,
    shippingType: isPickedUp ? 'Retirada' : 'Programada',
    shippingCost: isPickedUp ? 0 : 11.9,
  };
  return orderOf(account, consumer, cart, site, {
    ...details,
    id: String(id),
    createdAt: moment(now(), placed, '18:32'),
    deliveryType: isPickedUp ? 'PICK_UP' : 'DELIVERY',
    slot: cart.slot,
  });
}

const card = { brand: 'Mastercard', lastDigits: '4821' };
const basil: Basket = [['Manjericão maço', 1]]; // is sold out now

const payments: Order['payment'][] = [
  { online: 'CREDIT_CARD', card },
  { offline: 'Dinheiro', change: 200 },
  { online: 'CREDIT_CARD', card },
  { online: 'PIX' },
];

/** Maria has ordered every week for months. Two orders are still open, one of them postponed by the store. */
function weeklyOrders(): PastOrder[] {
  // The keys are weeks before the latest order. These statuses are fixed because they can't follow
  // from the time.
  const mishaps: Record<number, Order['status']> = { 5: 'CANCELED', 11: 'REFUNDED', 14: 'DENIED' };
  // Week 0 was placed yesterday and is due tomorrow, so it is still open; week 1 was placed 8 days
  // ago and was due 6 days ago. Weeks 9 to 21 have the older prices and the basil, every third
  // week starting with 0 has the coupon, and weeks 2, 6, 10 and so on are picked up.
  const [latest, ...earlier] = Array.from({ length: 22 }, (_, week): PastOrder => {
    const isLongAgo = week > 8;
    return {
      id: 48210 - week * 97,
      basket: [...baskets[week % baskets.length], ...(isLongAgo ? basil : [])],
      placed: -1 - week * 7,
      due: 1 - week * 7,
      isPickedUp: week % 4 === 2,
      coupon: week % 3 ? undefined : shopCoupons[0],
      priceLevel: isLongAgo ? 0.9 : 1,
      payment: payments[week % payments.length],
      status: mishaps[week],
    };
  });
  const postponed: PastOrder = {
    id: 48172,
    basket: baskets[2],
    placed: -3,
    due: 2,
    isPickedUp: true,
    rescheduled: true,
    payment: { online: 'PIX' },
  };
  // Keeps the list newest first: the postponed order was placed 3 days ago, between the latest (1
  // day) and the next (8 days). Its id 48172 also lies between 48210 and 48113.
  return [latest, postponed, ...earlier];
}

/** The bakery has an order in each possible status. */
const bakeryOrders = () =>
  (
    [
      [{ online: 'PICPAY' }],
      [{ online: 'DEBIT_CARD', card }, 'AWAITING_PAYMENT'],
      [{ online: 'CREDIT_CARD', card }, 'UNDER_ANALYSIS'],
      [{ offline: 'Dinheiro', change: 0 }, 'AWAITING_SEPARATION'],
      [{ online: 'PIX' }, 'IN_SEPARATION'],
      [{ online: 'PIX' }, 'PACKED', true],
      [{ online: 'CREDIT_CARD', card }, 'OUT_FOR_DELIVERY'],
      [{ online: 'PIX' }, 'DELIVERED'],
      [{ offline: 'Vale-alimentação', change: 0 }, 'CANCELED'],
      [{ online: 'CREDIT_CARD', card }, 'DENIED'],
      [{ online: 'PIX' }, 'REFUNDED', true],
    ] satisfies [payment: Order['payment'], status?: Order['status'], isPickedUp?: boolean][]
  ).map(([payment, status, isPickedUp], index): PastOrder => ({
    id: 48207 - index * 16,
    basket: baskets[index % baskets.length],
    placed: -1 - index,
    due: 2 - index,
    payment,
    status,
    isPickedUp,
  }));

/**
 * The keys are customer ids. The values are functions, so a history is only built for the customer
 * who needs it.
 */
const histories: Record<string, () => PastOrder[]> = { maria: weeklyOrders, 'padaria-ipe': bakeryOrders };

/**
 * A customer without an entry above, or a retailer without a shop, starts with an empty list.
 */
const sampleOrders = (account: Account, consumer: Consumer): Order[] =>
  account.retailer.shop
    ? (histories[consumer.id]?.() ?? []).map((past) => pastOrder(account, consumer, past))
    : [];

/** Newest first. */
export const ordersOf = (account: Account, consumer: Consumer) => account.recordOf(consumer, sampleOrders);

/** Finds an order without knowing the customer, for payment services and tests. */
export const findOrder = (account: Account, id: string) =>
  account.consumers.flatMap((consumer) => ordersOf(account, consumer)).find((order) => order.id === id);
