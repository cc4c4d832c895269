import type { VariablesOf } from 'gql.tada';
import { client } from '~/client/client';
import { CREATE_CART_ORDER_MUTATION } from '~/graphql/checkout/createCartOrder';
import { SAVE_CART_REMARKS_MUTATION } from '~/graphql/checkout/saveCartRemarks';
import type { Cart } from '~/rules/product';
import { AppError } from '~/utils/AppError';
import { AppEvents, Emitter } from '~/utils/emitter';
import { readSession } from '../session/readSession';
import { describeOrder, findOrder, OrderUnknown, type Outcome } from './findOrder';
import type { OpenCart } from './openCart';
import { isFromNobody, isLost, isRefusal } from './orderRefusal';
import type { StoreIds } from './requests';
import { forgetSent, hold, letGo, unansweredOrders, type SentOrder } from './sentOrders';

/*
 * How a cart becomes one order, whatever the network does:
 *
 * 1. The newest orders are asked for, so that this one can be told from them.
 * 2. What is sent is noted on the device, and the order is sent, once.
 * 3. An answer settles it. Where none comes, or a refusal, the order is looked for: a browser by itself repeats a
 *    request whose connection was cut, and the second is refused because the first has emptied the cart.
 * 4. What can't be found is looked for again: every few seconds and after a reload (`UnansweredOrders`), when the
 *    customer presses once more, and before a tap changes the cart.
 * 5. The note goes once the customer has been led to the order (`useLeadToOrder`).
 */

export interface OrderWishes extends Omit<VariablesOf<typeof CREATE_CART_ORDER_MUTATION>, 'storeId'> {
  remarks: string;
}

/** Milliseconds: how long a customer waits at most, and how much of that goes to the order's own answer. */
export const orderPatience = { whole: 60_000, answer: 45_000 };

const patienceWithLook = 20_000;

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

/** The order after all, or else what can be said about it. */
async function findInSpiteOf(error: unknown, sent: SentOrder, until: number): Promise<Outcome> {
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
  open: OpenCart,
  store: StoreIds,
  cart: Cart,
  { remarks, ...order }: OrderWishes,
  pressedAt = Date.now(),
): Promise<Outcome> {
  const end = pressedAt + orderPatience.whole;
  const lastAnswer = pressedAt + orderPatience.answer;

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
        (error) => findInSpiteOf(error, sent, end),
      );
    } catch (error) {
      // the store may still be busy with an earlier try, whatever it says of this one
      const isSettled = open.requests.isOver() || (isRefusal(error) && !earlier);
      if (isSettled) forgetSent(sent);
      else letGo(sent);
      throw error;
    }
  }

  return open.changeAll(async () => {
    const outcome = await place();
    if (outcome !== 'unclear') open.beginAnew();
    return outcome;
  }, orderPatience.whole);
}

/**
 * Looks for what the customer has sent without getting an answer. Tells the app of an order that is there now, and
 * answers whether there is one.
 */
export async function lookForOrders(open: OpenCart, until = Date.now() + patienceWithLook) {
  for (const sent of ownUnanswered()) {
    const outcome = await findOrder(sent, until);
    if (outcome === 'none') continue;
    const isNews = ownUnanswered().some(({ sentAt }) => sentAt === sent.sentAt); // another look may have been quicker
    if (isNews) {
      hold(sent);
      if (outcome !== 'unclear' && sent.store.ecommerceId === open.requests.storeId) open.beginAnew();
      open.lookAgain();
      Emitter.emit(AppEvents.onOrderFound, outcome);
    }
    return true;
  }
  return false;
}
