import { graphQLErrors } from '~/client/graphQLErrors';
import { enableSalesReactiveVar } from '~/client/variables';
import { translate } from '~/i18n/translate';
import { lastMessages } from '~/utils/lastMessages';
import { readSession } from '../session/readSession';
import { changeCoupon, isBelowCouponMinimum } from './coupon';
import { adoptDeliveryType } from './deliveryType';
import { LiveCart } from './liveCart';
import type { Cart } from '~/rules/product';
import { cartRequests, type StoreIds } from './requests';

/** Shows a message to the customer. */
export type Tell = (message: string, type: 'danger' | 'warning') => void;

/** About a cart that couldn't be loaded. */
const loadMessages = lastMessages();

/** The gateway's message when a store sells nothing through apps. */
const forbidden = 'Request failed with status code 403';

/**
 * Opens the customer's cart in a store, and does what follows from each answer about it. `previous` is the cart that
 * they had open before.
 */
export function openLiveCart(store: StoreIds, tell: Tell, previous?: LiveCart): LiveCart {
  let checkedCoupon = '';

  const tellFailure = (text: string, type: 'danger' | 'warning') =>
    loadMessages.remember(() => tell(translate(text), type));

  /** Removes a coupon whose minimum isn't reached any more. The gateway may refuse, so it is tried once per total. */
  function checkCoupon(cart: Cart) {
    const coupon = [cart.coupon, cart.minimumCouponValue, cart.cartTotalValue].join();
    if (coupon === checkedCoupon) return;
    checkedCoupon = coupon;
    if (isBelowCouponMinimum(cart)) changeCoupon(liveCart).catch(() => {});
  }

  const liveCart = new LiveCart(
    cartRequests(store),
    {
      onFetched(cart, isAtRest) {
        loadMessages.hide();
        adoptDeliveryType(cart);
        enableSalesReactiveVar(true);
        if (isAtRest) checkCoupon(cart);
      },
      onFetchFailed(error, isQuiet) {
        const isBlocked =
          graphQLErrors(error)[0]?.message === forbidden &&
          readSession().favoriteStore?.externalSalesAllowed === false;
        if (isBlocked) {
          const isNews = !isQuiet || enableSalesReactiveVar();
          if (isNews) tellFailure('errors.external_sales_blocked', 'warning');
          enableSalesReactiveVar(false);
        } else if (!isQuiet) {
          tellFailure('screen.cart.error_get_cart', 'danger');
        }
      },
    },
    previous,
  );
  return liveCart;
}
