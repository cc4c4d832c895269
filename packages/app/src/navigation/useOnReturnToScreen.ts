import { useRef } from 'react';
import { useOnFocus } from './useOnFocus';

/** Runs the callback whenever the customer returns to the calling screen, but not on their first visit. */
export function useOnReturnToScreen(callback: () => void) {
  const hasBeenHere = useRef(false);
  useOnFocus(() => {
    if (hasBeenHere.current) callback();
    hasBeenHere.current = true;
  });
}
