import { useEffect, useEffectEvent } from 'react';
import { onForegroundChange } from '~/platform/appState';

/** While something is awaited from outside, such as a payment: runs whenever the customer comes back to the app. */
export function useOnReturn(isAwaited: boolean, callback: () => void) {
  const run = useEffectEvent(callback);
  useEffect(
    () => (isAwaited ? onForegroundChange((inForeground) => inForeground && run()) : undefined),
    [isAwaited],
  );
}
