import { useEffect, useEffectEvent, useRef } from 'react';
import { useConsumer } from './ConsumerProvider';

/** Runs the callback when a guest logs in while the calling component is mounted. */
export function useOnLogin(callback: () => unknown) {
  const { isLoggedIn } = useConsumer();
  const wasLoggedIn = useRef(isLoggedIn);
  const run = useEffectEvent(callback);
  useEffect(() => {
    if (isLoggedIn && !wasLoggedIn.current) run();
    wasLoggedIn.current = isLoggedIn;
  }, [isLoggedIn]);
}
