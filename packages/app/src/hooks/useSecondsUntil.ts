import { useSyncExternalStore } from 'react';

function eachSecond(tick: () => void) {
  const timer = setInterval(tick, 1000);
  return () => clearInterval(timer);
}

/** Counts down to 0. A phone that slept on the way, as while its owner reads a message, has lost no time. */
export const useSecondsUntil = (moment = 0) =>
  useSyncExternalStore(
    eachSecond,
    () => Math.max(Math.ceil((moment - Date.now()) / 1000), 0),
    () => 0,
  );
