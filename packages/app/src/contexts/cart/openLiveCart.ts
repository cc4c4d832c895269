import { graphQLErrors } from '~/client/graphQLErrors';
import { enableSalesReactiveVar } from '~/client/variables';
import { translate } from '~/i18n/translate';
import { readSession } from '../session/readSession';
import { changeCoupon, isCouponLost } from './coupon';
import { adoptDeliveryType } from './deliveryType';
import { LiveCart } from './liveCart';
import type { Cart } from '~/rules/product';
import { cartRequests, type StoreIds } from './requests';

export type Tell = (message: string, type: 'danger' | 'warning') => void;

/** What the cart needs of rooms that it can't import. */
export interface CartHelpers {
  /** Shows a message to the customer. */
  tell: Tell;
  /** Runs before a tap is sent, and may find that the cart has been ordered. */
  beforeSending: (liveCart: LiveCart) => Promise<unknown>;
}

/** Why the gateway keeps a cart back at a store that sells nothing to apps. */
const forbidden = 'Request failed with status code 403';

/** Opens the cart that the customer has in a store; `former` is the one that they leave for it. */
export function openLiveCart(
  store: StoreIds,
  { tell, beforeSending }: CartHelpers,
  former?: LiveCart,
): LiveCart {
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
      beforeSending: () => beforeSending(liveCart),
    },
    former,
  );
  return liveCart;
}
