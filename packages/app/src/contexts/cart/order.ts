import type { VariablesOf } from 'gql.tada';
import { client } from '~/client/client';
import { CREATE_CART_ORDER_MUTATION } from '~/graphql/checkout/createCartOrder';
import { SAVE_CART_REMARKS_MUTATION } from '~/graphql/checkout/saveCartRemarks';
import type { Cart } from '~/rules/product';
import { AppError } from '~/utils/AppError';
import { AppEvents, Emitter } from '~/utils/emitter';
import { readSession } from '../session/readSession';
import { describeOrder, findOrder, OrderUnknown, type Outcome } from './findOrder';
import type { LiveCart } from './liveCart';
import { isFromNobody, isLost, isRefusal } from './orderRefusal';
import type { StoreIds } from './requests';
import { forgetSent, hold, letGo, unansweredOrders, type SentOrder } from './sentOrders';

/*
 * How the app makes exactly one order of a cart, also on a bad network:
 *
 * 1. It loads the customer's newest orders, to recognise later which one is new.
 * 2. It saves a note about the order on the device, without card data, and sends the order once.
 * 3. If the answer is missing or a refusal, it looks for the order. A refusal can be wrong: when a connection is cut,
 *    the browser sends the request again, and the gateway refuses the second one because the first emptied the cart.
 * 4. If it finds nothing, it looks again later: every few seconds and after a reload (`UnansweredOrders`), when the
 *    customer presses the button again, and before a tap changes the cart.
 * 5. It deletes the note when it has opened the order's page (`useLeadToOrder`).
 */

export interface OrderWishes extends Omit<VariablesOf<typeof CREATE_CART_ORDER_MUTATION>, 'storeId'> {
  remarks: string;
}

/** Milliseconds: how long a customer waits at most, and how much of that goes to the order's own answer. */
export const orderTimeLimits = { whole: 60_000, answer: 45_000 };

const searchTimeLimit = 20_000;

/** How long to wait before each look for an order that got no answer: the store may still be busy with it. */
const looks = [0, 2_000, 4_000];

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

/** Looks for the order after a failed request. Throws if there is none, or if that isn't known yet. */
async function findAfterFailure(error: unknown, sent: SentOrder, until: number): Promise<Outcome> {
  if (isFromNobody(error)) throw error;
  for (const wait of isLost(error) ? looks : [0]) {
    await new Promise((resolve) => setTimeout(resolve, wait));
    const outcome = await findOrder(sent, until);
    if (outcome !== 'none') return outcome;
  }
  throw isLost(error) ? new OrderUnknown('order.unknown', { cause: error }) : error;
}

const ownUnanswered = () => unansweredOrders(readSession().consumer?.id);

/**
 * Turns the cart into an order, as the customer has confirmed it. Fails with `OrderUnknown`, or with the reason why
 * there is no order. The time limit counts from when they pressed.
 */
export function placeOrder(
  liveCart: LiveCart,
  store: StoreIds,
  cart: Cart,
  { remarks, ...order }: OrderWishes,
  pressedAt = Date.now(),
): Promise<Outcome> {
  const end = pressedAt + orderTimeLimits.whole;
  const lastAnswer = pressedAt + orderTimeLimits.answer;

  async function place(): Promise<Outcome> {
    const earlier = ownUnanswered().find((one) => one.store.id === store.id);
    const [sent] = await Promise.all([
      describeOrder(cart, store, earlier),
      client.mutate({
        mutation: SAVE_CART_REMARKS_MUTATION,
        variables: { storeId: store.id, remarks },
        fetchPolicy: 'no-cache',
        context: { until: lastAnswer },
      }),
    ]);
    hold(sent);
    try {
      return await send(store.ecommerceId, order, lastAnswer).then(
        (placed) => ({ ...placed, onlinePayment: sent.onlinePayment }),
        (error) => findAfterFailure(error, sent, end),
      );
    } catch (error) {
      // this refusal says nothing about an earlier request, which the store may still be processing
      const isSettled = liveCart.requests.isOver() || (isRefusal(error) && !earlier);
      if (isSettled) forgetSent(sent);
      else letGo(sent);
      throw error;
    }
  }

  return liveCart.changeAll(async () => {
    const outcome = await place();
    if (outcome !== 'unclear') liveCart.beginAnew();
    return outcome;
  }, orderTimeLimits.whole);
}

/**
 * Looks for the orders that the customer sent without getting an answer. Returns whether one was found, which
 * `UnansweredOrders` then opens.
 */
export async function lookForOrders(liveCart: LiveCart, until = Date.now() + searchTimeLimit) {
  for (const sent of ownUnanswered()) {
    const outcome = await findOrder(sent, until);
    if (outcome === 'none') continue;
    const isNews = ownUnanswered().some(({ sentAt }) => sentAt === sent.sentAt); // another search may have been faster
    if (isNews) {
      hold(sent);
      if (outcome !== 'unclear' && sent.store.ecommerceId === liveCart.requests.storeId) liveCart.beginAnew();
      liveCart.lookAgain();
      Emitter.emit(AppEvents.onOrderFound, outcome);
    }
    return true;
  }
  return false;
}
