import { useEffect } from 'react';
import { onForegroundChange } from '~/platform/appState';
import type { LiveCart } from './liveCart';
import { forgetTaps, keepTaps, restoreTaps } from './unsavedTaps';

/**
 * Loads the cart again when the customer returns, because they may have changed it on another device. Also brings along
 * the last taps of the previous page, or of the previous run of the app.
 */
export function useOutsideChanges(liveCart: LiveCart | undefined) {
  useEffect(() => {
    if (!liveCart) return;
    restoreTaps(liveCart).catch((error) => console.warn('The last taps could not be saved', error));
    return onForegroundChange((inForeground) => {
      if (inForeground) {
        forgetTaps();
        liveCart.refetchQuietly();
      } else {
        liveCart.sendTaps();
        keepTaps(liveCart);
      }
    });
  }, [liveCart]);
}
