import { useEffect, useEffectEvent } from 'react';
import { useIsSeen } from '~/hooks/useIsSeen';
import { fetchStatus } from './walletChanges';

type CouponStatus = NonNullable<Awaited<ReturnType<typeof fetchStatus>>>;

const interval = 1000;

/**
 * Requests a coupon's status every second while the customer sees the screen, because the till or another phone may
 * change it. Without an id it does nothing.
 */
export function useCouponStatus(id: string | undefined, onAnswer: (status: CouponStatus) => void) {
  const isSeen = useIsSeen();
  const tell = useEffectEvent(onAnswer);

  useEffect(() => {
    if (!id || !isSeen) return;
    let isOver = false;
    let timer: ReturnType<typeof setTimeout>;
    async function ask(coupon: string) {
      const status = await fetchStatus(coupon).catch(() => undefined);
      if (isOver) return;
      timer = setTimeout(ask, interval, coupon);
      if (status) tell(status);
    }
    void ask(id);
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [id, isSeen]);
}
