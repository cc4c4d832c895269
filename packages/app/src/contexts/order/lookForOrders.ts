import type { LiveCart } from '../cart/liveCart';
import { readSession } from '../session/readSession';
import { findOrder } from './findOrder';
import { foundOrder, hold, unansweredOrders } from './sentOrders';

/** Milliseconds that a search may take. */
const timeLimit = 20_000;
const timeLimitBeforeTap = 5_000;

/**
 * The current customer's sent orders without an answer. The cart tells whose it is, because after a reload it can be
 * there before the customer's record.
 */
export const ownUnansweredOrders = ({ shown }: LiveCart) =>
  unansweredOrders(shown.cart?.consumerId ?? readSession().consumer?.id);

/**
 * Looks for the orders that the customer sent without getting an answer. Returns whether one was found, which
 * `UnansweredOrders` then opens.
 */
export async function lookForOrders(liveCart: LiveCart, until = Date.now() + timeLimit) {
  for (const sent of ownUnansweredOrders(liveCart)) {
    const outcome = await findOrder(sent, until);
    if (outcome === 'none') continue;
    // another search may have been faster
    const isNews = ownUnansweredOrders(liveCart).some(({ sentAt }) => sentAt === sent.sentAt);
    if (isNews) {
      hold(sent);
      if (outcome !== 'unclear' && sent.store.ecommerceId === liveCart.requests.storeId)
        liveCart.emptyAfterOrder();
      liveCart.refetchQuietly();
      foundOrder(outcome);
    }
    return true;
  }
  return false;
}

/**
 * Looks before a tap is sent. A tap names the line's new quantity: in a cart that has been ordered, it would order the
 * same goods once more.
 */
export const lookForOrdersBeforeTap = (liveCart: LiveCart) =>
  lookForOrders(liveCart, Date.now() + timeLimitBeforeTap).catch(() => false);
