import { useState } from 'react';
import { useReactiveState } from '~/client/useReactiveState';
import { sentOrders } from '~/contexts/cart/sentOrders';
import { lateComponent } from '~/hooks/lateComponent';

const Lookout = lateComponent(async () => (await import('./OrderLookout')).OrderLookout);

/** Leads a customer to an order whose answer got lost, from wherever they are. */
export function UnansweredOrders() {
  const [sent] = useReactiveState(sentOrders);
  const [isNeeded, setNeeded] = useState(false);
  if (!isNeeded && sent.length) setNeeded(true);
  return isNeeded ? <Lookout /> : null;
}
