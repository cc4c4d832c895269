import Router from 'next/router';
import { useEffect, useState } from 'react';
import { useCart } from '~/contexts/cart/CartProvider';
import { isLedTo, sentOrders } from '~/contexts/order/sentOrders';
import { isFirstPage } from '../navigation/firstPage';
import { goBack } from '../navigation/goingBack';
import { replacePage } from '../navigation/scrollPlace';
import { storePath } from '../navigation/storePaths';
import { usePage } from '../shell/PageContext';

const checkoutSteps: string[] = ['checkout', 'checkout_payment_method', 'checkout_summary'];

/**
 * The path of the page to which the browser is going back. If a customer goes back twice quickly, the first page may be
 * reported as complete while the browser already goes on to the second. Only the second report counts then.
 */
let goingBackTo: string | undefined;
if (typeof window !== 'undefined') {
  window.addEventListener('popstate', () => (goingBackTo = location.pathname));
  Router.events.on('routeChangeComplete', (address: string) => {
    if (new URL(address, location.href).pathname === goingBackTo) goingBackTo = undefined;
  });
}

/**
 * Whether the checkout has something to sell. After an order, its steps are still in the browser's history. A customer
 * who goes back to them is led on to the cart, which says that it is empty.
 */
export function useFilledCart() {
  const { slug, route } = usePage();
  const { cartData } = useCart();
  const [cameBack] = useState(() => typeof window !== 'undefined' && goingBackTo === location.pathname);
  /** An order was sent, and a reload came before the page that shows it. The customer is led there, not to the cart. */
  const [hasOrdered] = useState(() => !sentOrders().every(isLedTo));
  /** The number of items when the page opened. Later the order itself empties the cart. */
  const [firstCount, setFirstCount] = useState<number>();
  const count = cartData?.cartItems.length;
  if (firstCount === undefined && count !== undefined) setFirstCount(count);

  const isCheckoutEmpty = firstCount === 0 && !hasOrdered && checkoutSteps.includes(route.name);
  useEffect(() => {
    if (!isCheckoutEmpty) return;
    if (cameBack && !isFirstPage()) goBack();
    else replacePage(storePath(slug, '/checkout/carrinho'));
  }, [isCheckoutEmpty, cameBack, slug]);
  return !isCheckoutEmpty;
}
