import { cacheHelper } from '~/client/cacheHelper';
import { CART_SUMMARY_REMARK_QUERY } from '~/client/localState';
import { Animation } from '~/components/kit/Animation/Animation';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { forgetRemark } from '~/contexts/order/saveRemark';
import type { Outcome } from '~/contexts/order/sentOrders';
import { forgetCards } from '~/contexts/session/purchaseCards';
import { writePurchaseNotes } from '~/contexts/session/purchaseNotes';
import { readSession } from '~/contexts/session/readSession';
import { textsIn } from '~/i18n/textsIn';
import { translate } from '~/i18n/translate';
import type { RouteName } from '~/navigation/routeNames';
import { useNavigator } from '~/navigation/useNavigator';
import { useRouter } from '~/navigation/useRouter';
import { openAddress } from '~/platform/openAddress';
import { AppEvents, Emitter } from '~/utils/emitter';
import { payLabel } from './PayOrder/PayOrder';

const texts = textsIn('screen.checkout.summary');

const steps: RouteName[] = ['checkout', 'checkout_payment_method', 'checkout_summary'];

function forgetPurchase() {
  cacheHelper.writeQuery(CART_SUMMARY_REMARK_QUERY, { cartSummaryRemark: null });
  forgetRemark(readSession().consumer?.id);
  forgetCards();
  writePurchaseNotes({});
  Emitter.emit(AppEvents.onCartEmpty);
}

/** Returns a function that ends a purchase: it opens the page to pay the order, or the order's details. */
export function useLeadToOrder() {
  const { showSnackbar } = useSnackBar();
  const { navigate } = useNavigator();
  const { removeFromHistory } = useRouter();

  /** Opens a screen in place of the purchase's steps. */
  function replaceSteps(route: RouteName, params?: object) {
    navigate(route, params);
    removeFromHistory(...steps);
  }

  return async (outcome: Outcome) => {
    if (outcome === 'unclear') {
      replaceSteps('orders'); // from there the customer can look into the cart, too
      return showSnackbar(translate(texts('order_unclear')), 'warning');
    }
    const { id, onlinePayment, redirectUrl } = outcome;
    forgetPurchase();
    if (onlinePayment === 'PIX') return replaceSteps('pix', { id });
    await new Promise<void>((callback) => Animation.show('success', { callback }));
    const opening = redirectUrl ? openAddress(redirectUrl) : true;
    replaceSteps('order_details', { id, next: 'home' });
    if (await opening) return;
    // a browser may block a page that opens so long after the press, but the order's details have a button for it
    showSnackbar(translate(texts('payment_due'), { button: payLabel(onlinePayment) }), 'warning');
  };
}
