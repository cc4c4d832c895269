import { useState } from 'react';
import { client } from '~/client/client';
import { graphQLErrors } from '~/client/graphQLErrors';
import { inTime } from '~/client/inTime';
import { timeLimits } from '~/client/requestContext';
import { useReactiveState } from '~/client/useReactiveState';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useLeadToOrder } from '~/components/order/useLeadToOrder';
import { useLiveCart } from '~/contexts/cart/CartContext';
import { useCart } from '~/contexts/cart/CartProvider';
import { describeOrder, findOrder, formerOrders, OrderUnknown } from '~/contexts/order/findOrder';
import { lookForOrders } from '~/contexts/order/lookForOrders';
import { placeOrder } from '~/contexts/order/placeOrder';
import { refusalCode } from '~/contexts/order/orderRefusal';
import { isBeingMade, sentOrders } from '~/contexts/order/sentOrders';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { purchaseCards } from '~/contexts/session/purchaseCards';
import { PICKUP_SCHEDULE_QUERY } from '~/graphql/checkout/cartPickUpSchedule';
import { DELIVERY_SCHEDULE_QUERY } from '~/graphql/checkout/deliverySchedule';
import { useAppReview } from '~/hooks/useAppReview';
import { useOneAtATime } from '~/hooks/useOneAtATime';
import { textsIn } from '~/i18n/textsIn';
import { translate } from '~/i18n/translate';
import type { RouteName } from '~/navigation/routeNames';
import { useNavigation } from '~/navigation/library';
import { useNavigator } from '~/navigation/useNavigator';
import type { Cart } from '~/rules/product';
import { AppError } from '~/utils/AppError';
import { orderPayment } from './orderPayment';
import { useClearSale } from './useClearSale';
import { useReadPurchase } from './useReadPurchase';

export interface Invoice {
  remarks: string;
  receiptAddress: string | null;
  receiptDocumentNo: string;
}

const texts = textsIn('screen.checkout.summary');

/** The screens to which a customer goes back after a refused order, by the refusal's code. */
const returns: Partial<Record<string, RouteName>> = {
  ORDER_RETURN_TO_CART: 'cart',
  ORDER_RETURN_TO_PAYMENT: 'checkout_payment_method',
  ORDER_RETURN_TO_RESUME: 'checkout_summary',
  ORDER_RETURN_TO_SCHEDULE_DELIVERY: 'checkout',
};

/** Milliseconds for which a press waits for the search for an earlier order. A full cart may be sent without it. */
const searchTimeLimit = 5_000;

/** Loads the hours again that the schedule step shows, because they are out of date. */
const reloadHours = (deliveryType?: string | null) =>
  client.refetchQueries({
    include: [deliveryType === 'PICK_UP' ? PICKUP_SCHEDULE_QUERY : DELIVERY_SCHEDULE_QUERY],
  });

/** Makes the order, then opens the page to pay it, or its details. */
export function useOrder(invoice: Invoice) {
  const liveCart = useLiveCart();
  const { cartData } = useCart();
  const { favoriteStore } = useConsumer();
  const { requestReview } = useAppReview();
  const { getSessionId } = useClearSale();
  const { showSnackbar } = useSnackBar();
  const { navigate, back } = useNavigator();
  const navigation = useNavigation();
  const leadToOrder = useLeadToOrder();
  /** The cart that is being ordered. The summary goes on showing it when the real one is already empty. */
  const [ordered, setOrdered] = useState<Cart>();
  const { read, reportChanges } = useReadPurchase(cartData);
  /** The orders from before this purchase. Another browser tab may order the same cart while the summary is open. */
  const [former] = useState(formerOrders);
  /** The storefront's customers can leave the summary while the order is being made, and come back. */
  const isOnItsWay = useReactiveState(sentOrders)[0].some(isBeingMade);

  function handleFailure(error: unknown) {
    console.warn('confirm order error', error);
    if (error instanceof OrderUnknown) return showSnackbar(translate(texts('order_unknown')), 'warning');
    const code = refusalCode(error);
    const route = returns[code ?? ''];
    const refusal = code && !route ? graphQLErrors(error)[0].message : '';
    const reason = error instanceof AppError ? error.message : refusal;
    showSnackbar(reason || translate(texts('error_confirming_order')), 'danger');
    if (!navigation.isFocused()) return;
    if (route === 'checkout') void reloadHours(cartData?.deliveryType);
    if (route) navigate(route);
    else if (code && reason.toLowerCase().includes('cartão')) back();
  }

  function askForCard() {
    showSnackbar(translate(texts('card_missing')), 'warning');
    navigate('checkout_payment_method');
  }

  async function order() {
    const pressedAt = Date.now();
    if (!liveCart || !favoriteStore || !read) return;
    try {
      const earlier = await lookForOrders(liveCart, pressedAt + searchTimeLimit).catch(() => undefined);
      if (earlier) return await leadToOrder(earlier);
      const cart = await inTime(({ until }) => liveCart.whenConfirmed(until));
      if (!cart) throw new Error('cart.unknown');
      const description = describeOrder(read, favoriteStore, await former);
      if (!cart.cartItems.length) {
        const outcome = await findOrder(description, pressedAt + timeLimits.order);
        return outcome === 'none' ? navigate('cart') : await leadToOrder(outcome);
      }
      if (reportChanges(cart)) return;
      const payment = orderPayment(read, purchaseCards());
      if (!payment) return askForCard();
      setOrdered(read);
      const sessionId = await getSessionId();
      const wishes = { ...invoice, ...payment, sessionId };
      await leadToOrder(await placeOrder(liveCart, description, wishes, pressedAt));
    } catch (error) {
      if (sentOrders().some(isBeingMade)) return; // by an earlier press, whose answer leads on
      handleFailure(error);
      setOrdered(undefined);
    }
  }

  const [run, isConfirmingOrder] = useOneAtATime(order, timeLimits.order);

  return {
    cart: ordered ?? cartData,
    isConfirmingOrder: isConfirmingOrder || isOnItsWay,
    onConfirmOrder() {
      void requestReview();
      return run();
    },
  };
}
