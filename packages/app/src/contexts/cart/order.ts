import type { VariablesOf } from 'gql.tada';
import { client } from '~/client/client';
import { graphQLErrors } from '~/client/graphQLErrors';
import { CREATE_CART_ORDER_MUTATION } from '~/graphql/checkout/createCartOrder';
import { SAVE_CART_REMARKS_MUTATION } from '~/graphql/checkout/saveCartRemarks';
import { ORDERS_QUERY } from '~/graphql/orders/orders';
import { AppError } from '~/utils/AppError';
import type { OpenCart } from './openCart';
import type { StoreIds } from './requests';

export interface PlacedOrder {
  id: string;
  /** An outside page that takes the payment. */
  redirectUrl?: string | null;
}

export interface OrderWishes extends Omit<VariablesOf<typeof CREATE_CART_ORDER_MUTATION>, 'storeId'> {
  remarks: string;
}

/** Nobody could say whether the order was placed. */
export class OrderUnknown extends Error {}

/** Milliseconds: how long a customer waits at most, and how much of that goes to the order's own answer. */
export const orderPatience = { whole: 60_000, answer: 45_000 };

/** How long to wait before each look for an order that got no answer: the store may still be busy with it. */
const looks = [0, 2_000, 4_000];

/** Carts that were sent as an order and got no answer. */
const unanswered = new WeakSet<OpenCart>();

export const isOrderUnanswered = (open: OpenCart) => unanswered.has(open);

const exceptionOf = (error: unknown) => Object(graphQLErrors(error)[0]?.extensions?.exception);

/** The server's name for why it refused an order. */
export function refusalCode(error: unknown): string | undefined {
  const { code } = exceptionOf(error);
  return typeof code === 'string' ? code : undefined;
}

/** Whether there is no order for sure. The server may also fail after it has placed one. */
const isRefusal = (error: unknown) =>
  error instanceof AppError || refusalCode(error) !== undefined || exceptionOf(error).status === 401;

/** An order empties its cart: whoever finds the cart empty has the newest order for theirs. */
async function findOrder(open: OpenCart, until: number): Promise<PlacedOrder | undefined> {
  try {
    const cart = await open.requests.fetch(until);
    if (cart?.cartItems.length) return undefined;
    const { data } = await client.query({
      query: ORDERS_QUERY,
      variables: { page: 1, pageSize: 1 },
      fetchPolicy: 'no-cache',
      context: { queryDeduplication: false, until },
    });
    const newest = data?.orders?.results[0];
    return newest ? { id: newest.id, redirectUrl: newest.onlinePayment?.redirectUrl } : undefined;
  } catch (cause) {
    throw new OrderUnknown('order.unknown', { cause });
  }
}

/** The one request that makes an order. The client never repeats it. */
async function send(storeId: string, order: Omit<OrderWishes, 'remarks'>, until: number) {
  const { data } = await client.mutate({
    mutation: CREATE_CART_ORDER_MUTATION,
    variables: { ...order, storeId },
    fetchPolicy: 'no-cache',
    context: { until },
  });
  const { message, orderId, redirectUrl } = data?.createCartOrder ?? {};
  if (message !== 'success') throw new AppError(message ?? '');
  return { id: orderId ?? '', redirectUrl };
}

/** The cart as its order leaves it. */
function settle(open: OpenCart) {
  unanswered.delete(open);
  open.edit({ cartItems: [] });
}

/** What has become of an order that got no answer: nothing, as far as can be seen, or the order. */
export async function findUnanswered(open: OpenCart) {
  const placed = unanswered.has(open) && (await findOrder(open, Date.now() + orderPatience.answer));
  if (!placed) return undefined;
  settle(open);
  open.lookAgain();
  return placed;
}

/**
 * Turns the cart into an order: into one, whatever the network does. Who tries again after an answer that got lost
 * is told of the order that there is, instead of placing another. Fails with `OrderUnknown`, or with the reason why
 * there is no order. The customer's patience counts from when they pressed.
 */
export function placeOrder(
  open: OpenCart,
  store: StoreIds,
  { remarks, ...order }: OrderWishes,
  pressedAt = Date.now(),
) {
  const end = pressedAt + orderPatience.whole;
  const lastAnswer = pressedAt + orderPatience.answer;

  async function place(): Promise<PlacedOrder> {
    const wasUnanswered = unanswered.has(open);
    const earlier = wasUnanswered && (await findOrder(open, end));
    if (earlier) return earlier;

    await client.mutate({
      mutation: SAVE_CART_REMARKS_MUTATION,
      variables: { storeId: store.id, remarks },
      fetchPolicy: 'no-cache',
      context: { until: lastAnswer },
    });
    unanswered.add(open);
    try {
      return await send(store.ecommerceId, order, lastAnswer);
    } catch (error) {
      if (isRefusal(error) && !wasUnanswered) {
        unanswered.delete(open);
        throw error;
      }
      const isAnswer = isRefusal(error) || graphQLErrors(error).length > 0;
      for (const wait of isAnswer ? [0] : looks) {
        await new Promise((resolve) => setTimeout(resolve, wait));
        const found = await findOrder(open, end);
        if (found) return found;
      }
      throw error;
    }
  }

  return open.changeAll(async () => {
    const placed = await place();
    settle(open);
    return placed;
  });
}
