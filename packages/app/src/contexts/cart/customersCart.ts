import { graphQLErrors } from '~/client/graphQLErrors';
import { enableSalesReactiveVar } from '~/client/variables';
import { translate } from '~/i18n/translate';
import { readSession } from '../session/readSession';
import { changeCoupon, isCouponLost } from './coupon';
import { adoptDeliveryType } from './deliveryType';
import { LiveCart } from './liveCart';
import { lookForOrders } from './order';
import type { Cart } from '~/rules/product';
import { cartRequests, type StoreIds } from './requests';

export type Tell = (message: string, type: 'danger' | 'warning') => void;

/** Why the gateway keeps a cart back at a store that sells nothing to apps. */
const forbidden = 'Request failed with status code 403';

/** Milliseconds that a tap waits for the news of an order. */
const orderSearchTimeLimit = 5_000;

/** Opens the cart that the customer has in a store; `former` is the one that they leave for it. */
export function openCustomersCart(store: StoreIds, tell: Tell, former?: LiveCart): LiveCart {
  let judged = '';

  /** Once for each sum: the gateway may refuse to take the coupon off. */
  function judgeCoupon(cart: Cart) {
    const sum = [cart.coupon, cart.minimumCouponValue, cart.cartTotalValue].join();
    if (sum === judged) return;
    judged = sum;
    if (isCouponLost(cart)) changeCoupon(liveCart).catch(() => {});
  }

  const liveCart = new LiveCart(
    cartRequests(store),
    {
      onFetched(cart, isAtRest) {
        adoptDeliveryType(cart);
        enableSalesReactiveVar(true);
        if (isAtRest) judgeCoupon(cart);
      },
      onFetchFailed(error, isQuiet) {
        const isBlocked =
          graphQLErrors(error)[0]?.message === forbidden &&
          readSession().favoriteStore?.externalSalesAllowed === false;
        if (isBlocked) {
          const isNews = !isQuiet || enableSalesReactiveVar();
          if (isNews) tell(translate('errors.external_sales_blocked'), 'warning');
          enableSalesReactiveVar(false);
        } else if (!isQuiet) {
          tell(translate('screen.cart.error_get_cart'), 'danger');
        }
      },
      // a tap names the line's new quantity, and would order once more what has been ordered
      beforeLine: () => lookForOrders(liveCart, Date.now() + orderSearchTimeLimit).catch(() => {}),
    },
    former,
  );
  return liveCart;
}
