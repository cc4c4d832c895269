import Router from 'next/router';
import { useEffect, useState } from 'react';
import { useCart } from '~/contexts/cart/CartProvider';
import { storePath } from '../navigation/storePaths';
import { usePage } from '../shell/PageContext';

const steps: string[] = ['checkout', 'checkout_payment_method', 'checkout_summary'];

let isGoingBack = false;
if (typeof window !== 'undefined') {
  window.addEventListener('popstate', () => (isGoingBack = true));
  Router.events.on('routeChangeComplete', () => (isGoingBack = false));
}

/** After an order its steps are still in the browser's history: whoever goes back passes them by. */
export function useFilledCart() {
  const { slug, route } = usePage();
  const { cartData } = useCart();
  const [cameBack] = useState(isGoingBack);
  /** As it was found: on the last step it empties itself. */
  const [found, setFound] = useState<number>();
  const count = cartData?.cartItems.length;
  if (found === undefined && count !== undefined) setFound(count);

  const isLost = found === 0 && steps.includes(route.name);
  useEffect(() => {
    if (!isLost) return;
    if (cameBack) Router.back();
    else void Router.replace(storePath(slug, '/checkout/carrinho'));
  }, [isLost, cameBack, slug]);
}
