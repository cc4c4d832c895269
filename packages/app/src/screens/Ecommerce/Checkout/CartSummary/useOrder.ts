import { useState } from 'react';
import { client } from '~/client/client';
import { graphQLErrors } from '~/client/graphQLErrors';
import { inTime } from '~/client/inTime';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useLeadToOrder } from '~/components/order/useLeadToOrder';
import { useLiveCart } from '~/contexts/cart/CartContext';
import { useCart } from '~/contexts/cart/CartProvider';
import { OrderUnknown } from '~/contexts/order/findOrder';
import { lookForOrders } from '~/contexts/order/lookForOrders';
import { orderTimeLimits, placeOrder } from '~/contexts/order/placeOrder';
import { refusalCode } from '~/contexts/order/orderRefusal';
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
      if (await lookForOrders(liveCart)) return; // an earlier press has made the order, and the customer is led to it
      const cart = await inTime(({ until }) => liveCart.whenConfirmed(until));
      if (!cart) throw new Error('cart.unknown');
      // another tab may have ordered it, for example; the cart's screen says that it is empty
      if (!cart.cartItems.length) return navigate('cart');
      if (reportChanges(cart)) return;
      const payment = orderPayment(read, purchaseCards());
      if (!payment) return askForCard();
      setOrdered(read);
      const sessionId = await getSessionId();
      const wishes = { ...invoice, ...payment, sessionId };
      await leadToOrder(await placeOrder(liveCart, favoriteStore, cart, wishes, pressedAt));
    } catch (error) {
      handleFailure(error);
      setOrdered(undefined);
    }
  }

  const [run, isConfirmingOrder] = useOneAtATime(order, orderTimeLimits.whole);

  return {
    cart: ordered ?? cartData,
    isConfirmingOrder,
    onConfirmOrder() {
      void requestReview();
      return run();
    },
  };
}
