import { useState } from 'react';
import { useReactiveState } from '~/client/useReactiveState';
import { sentOrders } from '~/contexts/order/sentOrders';
import { lateComponent } from '~/hooks/lateComponent';

const Lookout = lateComponent(async () => (await import('./OrderLookout')).OrderLookout);

/** Looks for sent orders whose answer got lost. When one turns up, the customer is led to it from any screen. */
export function UnansweredOrders() {
  const [sent] = useReactiveState(sentOrders);
  const [isNeeded, setNeeded] = useState(false);
  if (!isNeeded && sent.length) setNeeded(true);
  return isNeeded ? <Lookout /> : null;
}
