import { useEffect, useEffectEvent } from 'react';
import { useReactiveState } from '~/client/useReactiveState';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useConnection } from '~/contexts/connection/ConnectionProvider';
import { useLiveCart } from '~/contexts/cart/CartContext';
import { lookForOrders } from '~/contexts/order/lookForOrders';
import { foundOrder, letGo, sentOrders, unansweredOrders } from '~/contexts/order/sentOrders';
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

  const [found] = useReactiveState(foundOrder);
  const leadToFound = useEffectEvent(() => {
    if (!found) return;
    foundOrder(undefined);
    void leadToOrder(found);
  });
  useEffect(() => leadToFound(), [found]);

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
      const isFound = await lookForOrders(liveCart!).catch(() => false);
      if (isOver) return;
      if (!isFound) warnOfUnknownOrders();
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
