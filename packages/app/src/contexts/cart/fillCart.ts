import { graphQLErrors } from '~/client/graphQLErrors';
import { timeLimits, type RequestContext } from '~/client/requestContext';
import type { Cart, CatalogueProduct } from '~/rules/product';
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

export type Products = readonly Pick<CatalogueProduct, 'modelId'>[];

/** Whether one of the products is missing in the cart. A line without a `modelId` could be any of them. */
function lacks({ cartItems }: Cart, products: Products) {
  const held = cartItems.map(({ product }) => product.modelId);
  return held.every(Boolean) && products.some(({ modelId }) => modelId && !held.includes(modelId));
}

/**
 * Tells how much of `products` has come into the cart since it was `before`. The gateway leaves out what is sold out, and
 * doesn't say so. Where nobody knows, it counts as all. `reload` fetches the products again, if they may have changed.
 */
export async function whatWasAdded(
  liveCart: LiveCart | undefined,
  before: Cart | undefined,
  products: Products,
  reload = async () => products,
): Promise<'all' | 'some' | 'nothing'> {
  const judge = (cart: Cart | undefined, wanted: Products) => {
    if (!cart || amountIn(cart) <= amountIn(before)) return 'nothing';
    return lacks(cart, wanted) ? 'some' : 'all';
  };
  if (judge(await liveCart?.whenAtRest(), products) === 'all') return 'all';
  // the shown cart may be from before the change
  const [confirmed, latest] = await Promise.all([
    liveCart?.whenConfirmed(Date.now() + timeLimits.press),
    reload().catch(() => []),
  ]);
  return confirmed ? judge(confirmed, latest) : 'all';
}
