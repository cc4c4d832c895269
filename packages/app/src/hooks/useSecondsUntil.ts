import { useSyncExternalStore } from 'react';

function eachSecond(tick: () => void) {
  const timer = setInterval(tick, 1000);
  return () => clearInterval(timer);
}

/**
 * Counts the seconds down to a moment. The count is still right after the phone has slept, for example while its owner
 * read a message.
 */
export const useSecondsUntil = (moment = 0) =>
  useSyncExternalStore(
    eachSecond,
    () => Math.max(Math.ceil((moment - Date.now()) / 1000), 0),
    () => 0,
  );
