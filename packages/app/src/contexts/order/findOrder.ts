import { client } from '~/client/client';
import { ORDER_DETAILS_QUERY } from '~/graphql/orders/orderDetails';
import { ORDERS_QUERY, type ListedOrder } from '~/graphql/orders/orders';
import type { Cart } from '~/rules/product';
import type { StoreIds } from '../cart/requests';
import type { Outcome, SentOrder } from './sentOrders';

/** Thrown while nobody can say whether the order was made. */
export class OrderUnknown extends Error {}

/** How many of the newest orders are searched. Other devices may order meanwhile. */
const newestCount = 5;

/** Asks the gateway and not the cache. It neither sends the request nor waits for the answer after the time `until`. */
const fromGateway = (until: number) =>
  ({ fetchPolicy: 'no-cache', context: { queryDeduplication: false, until } }) as const;

async function newestOrders(until: number) {
  const variables = { page: 1, pageSize: newestCount };
  const { data } = await client.query({ query: ORDERS_QUERY, variables, ...fromGateway(until) });
  if (!data?.orders) throw new Error('no list of orders');
  return data.orders.results.filter((order) => order !== null);
}

/** In milliseconds. A new order can be recognised without the list of former ones, too. */
const listTimeLimit = 5_000;

/** The customer's newest orders, to recognise later which one is new. */
export const formerOrders = async () => {
  try {
    return (await newestOrders(Date.now() + listTimeLimit)).map(({ id }) => id);
  } catch {
    return undefined;
  }
};

/** Describes the order of a cart, so that `findOrder` recognises it. */
export const describeOrder = (cart: Cart, { id, ecommerceId }: StoreIds, former?: string[]): SentOrder => ({
  customer: cart.consumerId ?? '',
  store: { id, ecommerceId },
  total: cart.checkOutTotalValueWithShipping ?? 0,
  quantityOfItems: cart.quantityOfItems ?? 0,
  onlinePayment: cart.paymentType === 'ONLINE' ? cart.onlinePaymentMethod : null,
  former,
  cartChangedAt: cart.updatedAt ?? new Date().toISOString(),
  sentAt: Date.now(),
});

async function storeOf(orderId: string, until: number) {
  const { data } = await client.query({
    query: ORDER_DETAILS_QUERY,
    variables: { orderId },
    ...fromGateway(until),
  });
  return data?.order?.store?.id;
}

const isNewTo = ({ former, cartChangedAt }: SentOrder, { id, createdDate }: ListedOrder) =>
  former ? !former.includes(id) : new Date(createdDate ?? 0) > new Date(cartChangedAt);

const isLike = (sent: SentOrder, { orderTotalValue, quantityItems }: ListedOrder) =>
  Math.abs((orderTotalValue ?? 0) - sent.total) < 0.005 && quantityItems === sent.quantityOfItems;

/**
 * Looks for the order of a sent cart; "none" if there is none so far. An empty cart or a newer order proves nothing:
 * both can come from the customer's other device. The right order is new and has the cart's store, total and number of
 * items.
 */
export async function findOrder(sent: SentOrder, until: number): Promise<Outcome | 'none'> {
  try {
    const orders = await newestOrders(until);
    let outcome: Outcome | 'none' = 'none';
    for (const order of orders.filter((one) => isNewTo(sent, one))) {
      const store = await storeOf(order.id, until);
      if (store && store !== sent.store.id && store !== sent.store.ecommerceId) continue;
      const { payment, redirectUrl, copyAndPasteLink } = order.onlinePayment ?? {};
      // Another device may have chosen another way to pay. The note only names one that the gateway has left unnamed.
      const onlinePayment = payment ?? (redirectUrl || copyAndPasteLink ? sent.onlinePayment : null);
      if (store && isLike(sent, order)) return { id: order.id, onlinePayment, redirectUrl };
      outcome = 'unclear';
    }
    return outcome;
  } catch (cause) {
    throw new OrderUnknown('order.unknown', { cause });
  }
}
