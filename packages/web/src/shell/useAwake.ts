import { useEffect } from 'react';
import { useRestored } from '~/client/restored';
import { useLiveCart } from '~/contexts/cart/CartContext';
import { readSession } from '~/contexts/session/readSession';

/** In milliseconds. A customer may have no cart here. */
const longestWait = 1000;

const tell = () => document.dispatchEvent(new Event('awake'));

/**
 * Tells `earlyPress.js` when a press does what it should: once it is known who is here, and what a customer adds has a
 * cart to go to.
 */
export function useAwake() {
  const isKnown = useRestored();
  const liveCart = useLiveCart();
  useEffect(() => {
    if (!isKnown) return;
    const timer = setTimeout(tell, liveCart || !readSession().isLoggedIn ? 0 : longestWait);
    return () => clearTimeout(timer);
  }, [isKnown, liveCart]);
}
