import { useEffect, useEffectEvent } from 'react';
import { useConnection } from './ConnectionProvider';

const interval = 10_000;

/** Repeats a failed request while its data are missing: when the internet comes back, and every ten seconds. */
export function useAskAgain(isMissing: boolean, ask: () => unknown) {
  const { isOnline = true } = useConnection();
  const askAgain = useEffectEvent(() => {
    if (isMissing) void ask();
  });
  useEffect(() => {
    if (isOnline) askAgain();
  }, [isOnline]);
  useEffect(() => {
    if (!isMissing || !isOnline) return;
    const timer = setInterval(() => askAgain(), interval);
    return () => clearInterval(timer);
  }, [isMissing, isOnline]);
}
