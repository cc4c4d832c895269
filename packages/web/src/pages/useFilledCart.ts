import Router from 'next/router';
import { useEffect, useState } from 'react';
import { useCart } from '~/contexts/cart/CartProvider';
import { sentOrders } from '~/contexts/cart/sentOrders';
import { storePath } from '../navigation/storePaths';
import { usePage } from '../shell/PageContext';

const steps: string[] = ['checkout', 'checkout_payment_method', 'checkout_summary'];

/** The page to which the browser is on its way back. The end of a step before may be told only after the next began. */
let goingBackTo: string | undefined;
if (typeof window !== 'undefined') {
  window.addEventListener('popstate', () => (goingBackTo = location.pathname));
  Router.events.on('routeChangeComplete', (address: string) => {
    if (new URL(address, location.href).pathname === goingBackTo) goingBackTo = undefined;
  });
}

/**
 * Whether there is something to check out. After an order its steps are still in the browser's history: whoever goes
 * back passes them by, to the cart, which says that it is empty.
 */
export function useFilledCart() {
  const { slug, route } = usePage();
  const { cartData } = useCart();
  const [cameBack] = useState(() => typeof window !== 'undefined' && goingBackTo === location.pathname);
  /** The page was loaded again between the order and the page that shows it, to which the customer is led now. */
  const [hasOrdered] = useState(() => sentOrders().length > 0);
  /** As it was found: on the last step it empties itself. */
  const [found, setFound] = useState<number>();
  const count = cartData?.cartItems.length;
  if (found === undefined && count !== undefined) setFound(count);

  const isLost = found === 0 && !hasOrdered && steps.includes(route.name);
  useEffect(() => {
    if (!isLost) return;
    if (cameBack) Router.back();
    const toCart = () => void Router.replace(storePath(slug, '/checkout/carrinho'));
    const timer = setTimeout(toCart, cameBack ? 1000 : 0); // no page may lie before this one
    return () => clearTimeout(timer);
  }, [isLost, cameBack, slug]);
  return !isLost;
}
