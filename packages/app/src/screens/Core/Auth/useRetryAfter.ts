import { useEffect, useState } from 'react';

/** Whole seconds before another code may be asked for, by the way that it is sent. */
export interface RetryAfter {
  email: number;
  sms: number;
}

const secondLess = (seconds: number) => Math.max(seconds - 1, 0);

/** Counts down to 0 by itself. */
export function useRetryAfter() {
  const [retryAfter, setRetryAfter] = useState<RetryAfter>({ email: 0, sms: 0 });

  useEffect(() => {
    if (retryAfter.email <= 0 && retryAfter.sms <= 0) return;
    const tick = setTimeout(
      () => setRetryAfter(({ email, sms }) => ({ email: secondLess(email), sms: secondLess(sms) })),
      1000,
    );
    return () => clearTimeout(tick);
  }, [retryAfter]);

  return [retryAfter, setRetryAfter] as const;
}
