import { useEffect, useEffectEvent } from 'react';
import { useReactiveState } from '~/client/useReactiveState';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useConnection } from '~/contexts/connection/ConnectionProvider';
import { useLiveCart } from '~/contexts/cart/CartContext';
import { lookForOrders } from '~/contexts/order/lookForOrders';
import { letGo, sentOrders, unansweredOrders, type Outcome } from '~/contexts/order/sentOrders';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { translate } from '~/i18n/translate';
import { useLeadToOrder } from '../useLeadToOrder';

/** Milliseconds until the app looks for the order again. They grow, because an old order is less likely to turn up. */
const pauseAfter = (sentAt: number) => Math.min(60_000, Math.max(3_000, (Date.now() - sentAt) / 4));

export function OrderLookout() {
  const liveCart = useLiveCart();
  const customer = useConsumer().consumerData?.id;
  const { isOnline = true } = useConnection();
  useReactiveState(sentOrders);
  const { showSnackbar } = useSnackBar();
  const leadToOrder = useLeadToOrder();
  const leadTo = useEffectEvent((found: Outcome) => void leadToOrder(found));

  /** Warns once about orders of an earlier run of the app, which ended before the customer heard of them. */
  const warnOfUnknownOrders = useEffectEvent(() => {
    const untold = unansweredOrders(customer).filter(({ heldBy }) => heldBy);
    if (untold.length) showSnackbar(translate('screen.checkout.summary.order_unknown'), 'warning');
    untold.forEach(letGo);
  });

  const lastSentAt = Math.max(0, ...unansweredOrders(customer).map(({ sentAt }) => sentAt));
  useEffect(() => {
    if (!liveCart || !isOnline || !lastSentAt) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isOver = false;
    async function look() {
      await liveCart!.whenAtRest(); // by then a login has begun to open its next page, which would replace the order's
      const found = await lookForOrders(liveCart!).catch(() => undefined);
      if (found) leadTo(found);
      if (isOver) return;
      if (!found) warnOfUnknownOrders();
      timer = setTimeout(look, pauseAfter(lastSentAt));
    }
    void look();
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [liveCart, isOnline, lastSentAt]);

  return null;
}
