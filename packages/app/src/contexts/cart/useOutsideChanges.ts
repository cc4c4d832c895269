import { useEffect } from 'react';
import { onForegroundChange } from '~/platform/appState';
import { storage } from '~/platform/storage';
import type { LiveCart } from './liveCart';

/** Stored while the app is left with taps on their way. */
const mark = 'isCartUnsaved';

/** Milliseconds after which such a tap has arrived. */
const longestWay = 5_000;

/**
 * A cart also changes outside of this run of the app: on the customer's other phone, and by the last run's taps, which
 * may reach the gateway after this one has asked for the cart.
 */
export function useOutsideChanges(liveCart: LiveCart | undefined) {
  useEffect(() => {
    if (!liveCart) return;
    const timer = storage.read(mark) ? setTimeout(() => liveCart.refetchQuietly(), longestWay) : undefined;
    storage.remove(mark);

    const stopWatching = onForegroundChange((inForeground) => {
      if (inForeground) {
        storage.remove(mark);
        liveCart.refetchQuietly();
        return;
      }
      liveCart.sendTaps();
      if (liveCart.isSaving) storage.write(mark, 'yes');
    });
    return () => {
      clearTimeout(timer);
      stopWatching();
    };
  }, [liveCart]);
}
