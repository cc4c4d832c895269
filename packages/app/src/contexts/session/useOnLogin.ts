import { useEffect, useEffectEvent, useRef } from 'react';
import { useConsumer } from './ConsumerProvider';

/** Runs when a guest who is looking at the calling component has logged in. */
export function useOnLogin(callback: () => unknown) {
  const { isLoggedIn } = useConsumer();
  const wasLoggedIn = useRef(isLoggedIn);
  const run = useEffectEvent(callback);
  useEffect(() => {
    if (isLoggedIn && !wasLoggedIn.current) run();
    wasLoggedIn.current = isLoggedIn;
  }, [isLoggedIn]);
}
