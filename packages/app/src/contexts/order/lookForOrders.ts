import { timeLimits } from '~/client/requestContext';
import type { LiveCart } from '../cart/liveCart';
import { readSession } from '../session/readSession';
import { findOrder } from './findOrder';
import { hold, unansweredOrders, type Outcome } from './sentOrders';

/**
 * The current customer's sent orders without an answer. The cart tells whose it is, because after a reload it can be
 * there before the customer's record.
 */
export const ownUnansweredOrders = ({ shown }: LiveCart) =>
  unansweredOrders(shown.cart?.consumerId ?? readSession().consumer?.id);

/** Looks for an order that the customer sent without getting an answer. Whoever gets it leads the customer there. */
export async function lookForOrders(
  liveCart: LiveCart,
  until = Date.now() + timeLimits.press,
): Promise<Outcome | undefined> {
  for (const sent of ownUnansweredOrders(liveCart)) {
    const outcome = sent.outcome ?? (await findOrder(sent, until));
    if (outcome === 'none') continue;
    // another search may have been faster
    if (!ownUnansweredOrders(liveCart).some(({ sentAt }) => sentAt === sent.sentAt)) continue;
    hold({ ...sent, outcome });
    liveCart.refetchQuietly();
    return outcome;
  }
}
