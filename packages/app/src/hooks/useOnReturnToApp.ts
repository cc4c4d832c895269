import { useEffect, useEffectEvent } from 'react';
import { onForegroundChange } from '~/platform/appState';

/**
 * Runs the callback whenever the customer comes back to the app while something outside is awaited, such as a payment.
 */
export function useOnReturnToApp(isAwaited: boolean, callback: () => void) {
  const run = useEffectEvent(callback);
  useEffect(
    () => (isAwaited ? onForegroundChange((inForeground) => inForeground && run()) : undefined),
    [isAwaited],
  );
}
