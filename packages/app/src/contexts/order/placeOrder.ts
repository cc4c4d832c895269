import type { VariablesOf } from 'gql.tada';
import { client } from '~/client/client';
import { timeLimits } from '~/client/requestContext';
import { CREATE_CART_ORDER_MUTATION } from '~/graphql/checkout/createCartOrder';
import { AppError } from '~/utils/AppError';
import type { LiveCart } from '../cart/liveCart';
import { findOrder, OrderUnknown } from './findOrder';
import { ownUnansweredOrders } from './lookForOrders';
import { isFromNobody, isLost, isRefusal } from './orderRefusal';
import { saveRemark } from './saveRemark';
import { forgetSent, hold, letGo, type Outcome, type SentOrder } from './sentOrders';

interface OrderWishes extends Omit<VariablesOf<typeof CREATE_CART_ORDER_MUTATION>, 'storeId'> {
  remarks: string;
}

/** Milliseconds before each search for an order without an answer. The store may still be making it. */
const searchDelays = [0, 2_000, 4_000];

/** The one request that makes an order. The client never repeats it. */
async function send(storeId: string, wishes: Omit<OrderWishes, 'remarks'>, until: number) {
  const { data } = await client.mutate({
    mutation: CREATE_CART_ORDER_MUTATION,
    variables: { ...wishes, storeId },
    fetchPolicy: 'no-cache',
    context: { until },
  });
  const { message, orderId, redirectUrl } = data?.createCartOrder ?? {};
  if (message && message !== 'success') throw new AppError(message);
  if (!orderId) throw new Error('order.unnamed'); // such an answer counts as lost
  return { id: orderId, redirectUrl };
}

/** Looks for the order after a failed request. Throws if there is none, or if that isn't known yet. */
async function findAfterFailure(error: unknown, sent: SentOrder, until: number): Promise<Outcome> {
  if (isFromNobody(error)) throw error;
  for (const delay of isLost(error) ? searchDelays : [0]) {
    await new Promise((resolve) => setTimeout(resolve, delay));
    const outcome = await findOrder(sent, until);
    if (outcome !== 'none') return outcome;
  }
  throw isLost(error) ? new OrderUnknown('order.unknown', { cause: error }) : error;
}

/**
 * Makes an order of the cart that the customer has confirmed, and that `order` describes. Fails with `OrderUnknown`, or
 * with the reason why there is no order. The time limits start at `pressedAt`.
 */
export function placeOrder(
  liveCart: LiveCart,
  order: SentOrder,
  { remarks, ...wishes }: OrderWishes,
  pressedAt = Date.now(),
): Promise<Outcome> {
  const { store } = order;
  const lastSearch = pressedAt + timeLimits.order;
  const lastAnswer = pressedAt + timeLimits.orderAnswer;

  async function place(): Promise<Outcome> {
    const earlier = ownUnansweredOrders(liveCart).find((one) => one.store.id === store.id);
    // the order of an earlier request without an answer must count as new, too
    const sent = earlier ? { ...order, former: earlier.former, cartChangedAt: earlier.cartChangedAt } : order;
    await saveRemark(order, remarks, liveCart.shown.cart, lastAnswer);
    hold(sent);
    try {
      const outcome = await send(store.ecommerceId, wishes, lastAnswer).then(
        (placed) => ({ ...placed, onlinePayment: sent.onlinePayment }),
        (error) => findAfterFailure(error, sent, lastSearch),
      );
      hold({ ...sent, outcome });
      return outcome;
    } catch (error) {
      // this refusal says nothing about an earlier request, which the store may still be processing
      if (isRefusal(error) && !earlier) forgetSent(sent);
      else letGo(sent);
      throw error;
    }
  }

  return liveCart.changeWholeCart(async () => {
    const outcome = await place();
    if (outcome === 'unclear') liveCart.refetchQuietly();
    else liveCart.emptyAfterOrder();
    return outcome;
  }, timeLimits.order);
}
