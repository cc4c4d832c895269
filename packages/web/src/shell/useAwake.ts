import { useEffect } from 'react';
import { useRestored } from '~/client/restored';
import { useLiveCart } from '~/contexts/cart/CartContext';
import { readSession } from '~/contexts/session/readSession';

/** In milliseconds. A customer may have no cart in this store, so the page doesn't wait for one any longer. */
const longestWait = 1000;

const tellAwake = () => document.dispatchEvent(new Event('awake'));

/**
 * Tells `earlyPress.js` that the page is awake, which means that a press works. For that the page has to know whether a
 * customer is logged in, and their cart has to be open for products.
 */
export function useAwake() {
  const isSessionRestored = useRestored();
  const liveCart = useLiveCart();
  useEffect(() => {
    if (!isSessionRestored) return;
    const timer = setTimeout(tellAwake, liveCart || !readSession().isLoggedIn ? 0 : longestWait);
    return () => clearTimeout(timer);
  }, [isSessionRestored, liveCart]);
}
