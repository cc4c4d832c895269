import Router from 'next/router';
import { useEffect, useState } from 'react';
import { useCart } from '~/contexts/cart/CartProvider';
import { storePath } from '../navigation/storePaths';
import { usePage } from '../shell/PageContext';

const steps: string[] = ['checkout', 'checkout_payment_method', 'checkout_summary'];

/** The page to which the browser is on its way back. The end of a step before may be told only after the next began. */
let goingBackTo: string | undefined;
/** An order that has been found may be on its way to the customer already. */
let isOpeningPage = false;
if (typeof window !== 'undefined') {
  window.addEventListener('popstate', () => (goingBackTo = location.pathname));
  Router.events.on('routeChangeStart', () => (isOpeningPage = true));
  Router.events.on('routeChangeError', () => (isOpeningPage = false));
  Router.events.on('routeChangeComplete', (address: string) => {
    isOpeningPage = false;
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
  /** As it was found: on the last step it empties itself. */
  const [found, setFound] = useState<number>();
  const count = cartData?.cartItems.length;
  if (found === undefined && count !== undefined) setFound(count);

  const isLost = found === 0 && steps.includes(route.name);
  useEffect(() => {
    if (!isLost) return;
    if (cameBack) Router.back();
    const toCart = () => isOpeningPage || void Router.replace(storePath(slug, '/checkout/carrinho'));
    const timer = setTimeout(toCart, cameBack ? 1000 : 0); // no page may lie before this one
    return () => clearTimeout(timer);
  }, [isLost, cameBack, slug]);
  return !isLost;
}
