import { client } from '~/client/client';
import { ORDER_DETAILS_QUERY } from '~/graphql/orders/orderDetails';
import { ORDERS_QUERY, type ListedOrder } from '~/graphql/orders/orders';
import type { Cart } from '~/rules/product';
import type { StoreIds } from '../cart/requests';
import type { SentOrder } from './sentOrders';

export interface PlacedOrder {
  id: string;
  onlinePayment: SentOrder['onlinePayment'];
  /** An outside page that takes the payment. */
  redirectUrl?: string | null;
}

/** "unclear": the customer has a new order in this store, but it differs from what was sent. */
export type Outcome = PlacedOrder | 'unclear';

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
  if (!data?.orders) throw new Error('orders.unknown');
  return data.orders.results.filter((order) => order !== null);
}

/** Milliseconds that a new order waits for the list of former ones. It can be recognised without that list. */
const listTimeLimit = 5_000;

const formerOrders = async () => {
  try {
    return (await newestOrders(Date.now() + listTimeLimit)).map(({ id }) => id);
  } catch {
    return undefined;
  }
};

/**
 * Describes the order that is about to be sent. After an earlier request without an answer, the list of former orders
 * stays as it was then: the order of that request must count as new, too.
 */
export async function describeOrder(
  cart: Cart,
  { id, ecommerceId }: StoreIds,
  earlier?: SentOrder,
): Promise<SentOrder> {
  return {
    customer: cart.consumerId,
    store: { id, ecommerceId },
    total: cart.checkOutTotalValueWithShipping,
    quantityOfItems: cart.quantityOfItems,
    onlinePayment: cart.paymentType === 'ONLINE' ? cart.onlinePaymentMethod : null,
    former: earlier ? earlier.former : await formerOrders(),
    cartChangedAt: earlier?.cartChangedAt ?? cart.updatedAt ?? new Date().toISOString(),
    sentAt: Date.now(),
  };
}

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
      const { onlinePayment } = sent;
      if (store && isLike(sent, order))
        return { id: order.id, onlinePayment, redirectUrl: order.onlinePayment?.redirectUrl };
      outcome = 'unclear';
    }
    return outcome;
  } catch (cause) {
    throw new OrderUnknown('order.unknown', { cause });
  }
}
