import { useEffect, useEffectEvent } from 'react';
import { onForegroundChange } from '~/platform/appState';

/**
 * Runs the callback whenever the customer comes back to the app while something may change outside of it, such as a
 * payment that is due or an order on its way.
 */
export function useOnReturnToApp(isAwaited: boolean, callback: () => void) {
  const run = useEffectEvent(callback);
  useEffect(
    () => (isAwaited ? onForegroundChange((inForeground) => inForeground && run()) : undefined),
    [isAwaited],
  );
}
