import { useEffect } from 'react';
import { onForegroundChange } from '~/platform/appState';
import { onStoredElsewhere } from '~/platform/otherWindows';
import { sentOrdersKey } from '../order/sentOrders';
import type { LiveCart } from './liveCart';
import { forgetTaps, keepTaps, restoreTaps } from './unsavedTaps';

/**
 * Loads the cart again when the customer returns, because they may have changed it on another device, and when
 * another window has ordered it. Also brings along the last taps of the previous page, or of the previous run of the app.
 */
export function useOutsideChanges(liveCart: LiveCart | undefined) {
  useEffect(() => {
    if (!liveCart) return;
    restoreTaps(liveCart).catch((error) => console.warn('The last taps could not be saved', error));
    const stopWatching = onStoredElsewhere(sentOrdersKey, () => liveCart.refetchQuietly());
    const stopListening = onForegroundChange((inForeground) => {
      if (inForeground) {
        forgetTaps();
        liveCart.refetchQuietly();
      } else {
        liveCart.sendTaps();
        keepTaps(liveCart);
      }
    });
    return () => {
      stopWatching();
      stopListening();
    };
  }, [liveCart]);
}
