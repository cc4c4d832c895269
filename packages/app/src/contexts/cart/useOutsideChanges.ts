import { useEffect } from 'react';
import { onForegroundChange } from '~/platform/appState';
import { storage } from '~/platform/storage';
import type { LiveCart } from './liveCart';

/** The key under which the device notes that the customer left the app before all taps were saved. */
const unsavedKey = 'isCartUnsaved';

/** Milliseconds after the next start by which the gateway has those taps. */
const longestWay = 5_000;

/**
 * Loads the cart again when something other than this run of the app may have changed it: the customer's other phone,
 * or the last taps of the previous run, which may reach the gateway after this run has loaded the cart.
 */
export function useOutsideChanges(liveCart: LiveCart | undefined) {
  useEffect(() => {
    if (!liveCart) return;
    const timer = storage.read(unsavedKey)
      ? setTimeout(() => liveCart.refetchQuietly(), longestWay)
      : undefined;
    storage.remove(unsavedKey);

    const stopWatching = onForegroundChange((inForeground) => {
      if (inForeground) {
        storage.remove(unsavedKey);
        liveCart.refetchQuietly();
        return;
      }
      liveCart.sendTaps();
      if (liveCart.isSaving) storage.write(unsavedKey, 'yes');
    });
    return () => {
      clearTimeout(timer);
      stopWatching();
    };
  }, [liveCart]);
}
