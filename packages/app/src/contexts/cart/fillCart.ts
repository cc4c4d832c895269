import { graphQLErrors } from '~/client/graphQLErrors';
import { timeLimits, type RequestContext } from '~/client/requestContext';
import type { Cart } from '~/rules/product';
import { isLost } from '../order/orderRefusal';
import type { LiveCart } from './liveCart';

/** Tells the customer to look into the cart, when `fillCart` can't say what has been added. */
export const checkCartText = 'screen.cart.check_cart';

/** Milliseconds after a lost answer at which the cart is loaded once more. The gateway may still be filling it. */
const reloadDelays = [5_000, 15_000, 40_000];

/**
 * Sends a mutation that adds several products to the cart, such as a combo or a shopping list. Returns nothing if no
 * answer has come, or if the cart has changed in spite of an error. The customer should check the cart then, because
 * something may have been sold out, and sending the mutation again would add everything twice.
 */
export async function fillCart<T>(
  liveCart: LiveCart | undefined,
  run: (context: RequestContext) => Promise<T>,
): Promise<T | undefined> {
  const send = () =>
    run({ timeLimit: timeLimits.press }).catch((error: unknown) => {
      if (!isLost(error)) throw error;
      for (const delay of reloadDelays) setTimeout(() => liveCart?.refetchQuietly(), delay);
      return undefined;
    });
  if (!liveCart) return send();
  const before = await liveCart.whenAtRest();
  try {
    return await liveCart.changeWholeCart(send);
  } catch (error) {
    if (graphQLErrors(error).length) throw error;
    const after = await liveCart.whenAtRest();
    if (!after || after.quantityOfItems === before?.quantityOfItems) throw error;
  }
}

/** All quantities added up, whether pieces or kilograms. */
const amountIn = (cart?: Cart) => (cart?.cartItems ?? []).reduce((sum, { quantity }) => sum + quantity, 0);

/** Whether the cart holds more than `before`. The gateway leaves out what is sold out, and doesn't say so. */
export async function holdsMoreThan(
  liveCart: LiveCart | undefined,
  before: Cart | undefined,
): Promise<boolean> {
  const isFuller = (cart?: Cart) => amountIn(cart) > amountIn(before);
  if (isFuller(await liveCart?.whenAtRest())) return true;
  // the shown cart may be from before the change
  const confirmed = await liveCart?.whenConfirmed(Date.now() + timeLimits.press);
  return !confirmed || isFuller(confirmed);
}
