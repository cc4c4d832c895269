import { useCallback, useEffect, useRef } from 'react';

/** Returns a function that tells whether the calling component is still mounted. For answers that arrive late. */
export function useIsShown(): () => boolean {
  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);
  return useCallback(() => isShown.current, []);
}
