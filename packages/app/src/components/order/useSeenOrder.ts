import { useEffect } from 'react';
import { useReactiveState } from '~/client/useReactiveState';
import { forgetSeen, sentOrders } from '~/contexts/order/sentOrders';

/** Deletes the note of a sent order when the customer sees the page to which `useLeadToOrder` has led them. */
export function useSeenOrder(page?: string) {
  const [sent] = useReactiveState(sentOrders);
  useEffect(() => {
    if (page) forgetSeen(page);
  }, [page, sent]);
}
