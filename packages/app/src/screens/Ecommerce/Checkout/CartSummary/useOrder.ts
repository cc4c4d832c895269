import { useEffect, useEffectEvent, useState } from 'react';
import { cacheHelper } from '~/client/cacheHelper';
import { client } from '~/client/client';
import { graphQLErrors } from '~/client/graphQLErrors';
import { inTime } from '~/client/inTime';
import { CART_SUMMARY_REMARK_QUERY } from '~/client/localState';
import { Animation } from '~/components/kit/Animation/Animation';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useOpenCart } from '~/contexts/cart/CartContext';
import { useCart } from '~/contexts/cart/CartProvider';
import {
  findUnanswered,
  isOrderUnanswered,
  orderPatience,
  OrderUnknown,
  placeOrder,
  refusalCode,
  type PlacedOrder,
} from '~/contexts/cart/order';
import { useConnection } from '~/contexts/connection/ConnectionProvider';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { writePurchaseNotes } from '~/contexts/session/purchaseNotes';
import { PICKUP_SCHEDULE_QUERY } from '~/graphql/checkout/cartPickUpSchedule';
import { DELIVERY_SCHEDULE_QUERY } from '~/graphql/checkout/deliverySchedule';
import { useAppReview } from '~/hooks/useAppReview';
import { useOneAtATime } from '~/hooks/useOneAtATime';
import { translate } from '~/i18n/translate';
import type { RouteName } from '~/navigation/routeNames';
import { useNavigation } from '~/navigation/library';
import { useNavigator } from '~/navigation/useNavigator';
import { useRouter } from '~/navigation/useRouter';
import { openAddress } from '~/platform/openAddress';
import type { Cart } from '~/rules/product';
import { AppError } from '~/utils/AppError';
import { AppEvents, Emitter } from '~/utils/emitter';
import { forgetCards, heldCards } from './heldCards';
import { orderPayment } from './orderPayment';
import { useClearSale } from './useClearSale';
import { useReadPurchase } from './useReadPurchase';

export interface Invoice {
  remarks: string;
  receiptAddress: string | null;
  receiptDocumentNo: string;
}

const texts = 'screen.checkout.summary';

/** Where the server sends a customer whose order it refuses. */
const returns: Partial<Record<string, RouteName>> = {
  ORDER_RETURN_TO_CART: 'cart',
  ORDER_RETURN_TO_PAYMENT: 'checkout_payment_method',
  ORDER_RETURN_TO_RESUME: 'checkout_summary',
  ORDER_RETURN_TO_SCHEDULE_DELIVERY: 'checkout',
};

const steps: RouteName[] = ['checkout', 'checkout_payment_method', 'checkout_summary'];

function forgetPurchase() {
  cacheHelper.writeQuery(CART_SUMMARY_REMARK_QUERY, { cartSummaryRemark: null });
  forgetCards();
  writePurchaseNotes({});
  Emitter.emit(AppEvents.onCartEmpty);
}

/** The slots that the schedule step still shows are no longer the right ones. */
const askForSlots = (deliveryType?: string | null) =>
  client.refetchQueries({
    include: [deliveryType === 'PICK_UP' ? PICKUP_SCHEDULE_QUERY : DELIVERY_SCHEDULE_QUERY],
  });

/** Makes the order, and leads the customer to where it stands then. */
export function useOrder(invoice: Invoice) {
  const open = useOpenCart();
  const { cartData } = useCart();
  const { favoriteStore } = useConsumer();
  const { isOnline } = useConnection();
  const { requestReview } = useAppReview();
  const { getSessionId } = useClearSale();
  const { showSnackbar } = useSnackBar();
  const { navigate, back } = useNavigator();
  const { removeFromHistory } = useRouter();
  const navigation = useNavigation();
  /** The cart while it becomes an order, and afterwards: by then the real one is empty. */
  const [ordered, setOrdered] = useState<Cart>();
  const { read, tellChanges } = useReadPurchase(cartData);

  async function leadOn({ id, redirectUrl }: PlacedOrder, cart: Cart) {
    forgetPurchase();
    if (cart.paymentType === 'ONLINE' && cart.onlinePaymentMethod === 'PIX') {
      navigate('pix', { id });
      return removeFromHistory(...steps);
    }
    await new Promise<void>((callback) => Animation.show('success', { callback }));
    const opening = redirectUrl ? openAddress(redirectUrl) : true;
    navigate('order_details', { id, next: 'home' });
    removeFromHistory(...steps);
    if (await opening) return;
    // a browser may refuse to open a page so long after the press; the order has a button for it
    const method = cart.onlinePaymentMethod?.toLowerCase();
    const button = translate(`screen.order_details.payment_info.pay_button.${method}`);
    showSnackbar(translate(`${texts}.payment_due`, { button }), 'warning');
  }

  function handleFailure(error: unknown) {
    console.warn('confirm order error', error);
    if (error instanceof OrderUnknown) return showSnackbar(translate(`${texts}.order_unknown`), 'warning');
    const code = refusalCode(error);
    const route = returns[code ?? ''];
    const refusal = code && !route ? graphQLErrors(error)[0].message : '';
    const reason = error instanceof AppError ? error.message : refusal;
    showSnackbar(reason || translate(`${texts}.error_confirming_order`), 'danger');
    if (!navigation.isFocused()) return;
    if (route === 'checkout') void askForSlots(cartData?.deliveryType);
    if (route) navigate(route);
    else if (code && reason.toLowerCase().includes('cartão')) back();
  }

  function askForCard() {
    showSnackbar(translate(`${texts}.card_missing`), 'warning');
    navigate('checkout_payment_method');
  }

  async function order() {
    const pressedAt = Date.now();
    if (!open || !favoriteStore || !read) return;
    try {
      const cart = await inTime(() => open.whenConfirmed());
      if (!cart) throw new Error('cart.unknown');
      const payment = orderPayment(read, heldCards());
      if (cart.cartItems.length) {
        if (tellChanges(cart)) return;
        if (!payment) return askForCard();
      } else if (!isOrderUnanswered(open)) {
        return navigate('cart'); // ordered in another tab, for example: the cart tells that it is empty
      }
      setOrdered(read);
      const sessionId = await getSessionId();
      const wishes = { ...invoice, ...payment, sessionId };
      await leadOn(await placeOrder(open, favoriteStore, wishes, pressedAt), read);
    } catch (error) {
      handleFailure(error);
      setOrdered(undefined);
    }
  }

  /** An order that got no answer may have been placed all the same. */
  async function lookForOrder() {
    const placed = open && (await findUnanswered(open).catch(() => undefined));
    if (placed && cartData) await leadOn(placed, cartData);
  }

  const [run, isConfirmingOrder] = useOneAtATime(
    (action: () => Promise<void>) => action(),
    orderPatience.whole,
  );

  const look = useEffectEvent(() => {
    if (open && isOrderUnanswered(open)) void run(lookForOrder);
  });
  const isEmpty = cartData?.cartItems.length === 0;
  useEffect(() => look(), [isOnline, isEmpty]);

  return {
    cart: ordered ?? cartData,
    isConfirmingOrder,
    onConfirmOrder() {
      void requestReview();
      return run(order);
    },
  };
}
