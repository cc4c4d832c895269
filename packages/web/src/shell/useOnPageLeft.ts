import { useEffect, useEffectEvent } from 'react';
import { usePage } from './PageContext';

/**
 * Runs when another page has taken the place of the current one. What the customer has opened around a page closes with
 * it.
 */
export function useOnPageLeft(callback: () => void) {
  const { route } = usePage();
  const run = useEffectEvent(callback);
  useEffect(() => () => run(), [route]);
}
