import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { useLiveCart } from '~/contexts/cart/CartContext';
import { isForGuests } from '../navigation/privatePages';
import { usePage } from '../shell/PageContext';

/**
 * Keeps what a guest wanted to do when the login opened, and does it after the login, even if that has led them over the
 * pages for a new password. It is forgotten when they go to another page.
 */
export function useAfterLogin() {
  const { route } = usePage();
  const wish = useRef<{ goOn: () => void; page: typeof route }>(undefined);
  const liveCart = useLiveCart();

  const run = useEffectEvent(() => {
    const { goOn } = wish.current ?? {};
    wish.current = undefined;
    goOn?.();
  });
  const isPageLeft = useEffectEvent(() => wish.current?.page !== route);
  useEffect(() => {
    if (!liveCart) return;
    // a page that has been left won't learn what the cart holds, but what is added before it has loaded comes on top
    if (isPageLeft()) return run();
    let isLeft = false;
    // the action may add a product, so the customer's cart has to be there first
    void liveCart.whenAtRest().then(() => isLeft || run());
    return () => {
      isLeft = true;
    };
  }, [liveCart]);

  const onOtherPage = useEffectEvent(() => {
    if (liveCart) run();
    else if (!isForGuests(route.name)) wish.current = undefined;
  });
  useEffect(() => onOtherPage(), [route]);

  return useCallback((goOn?: () => void) => void (wish.current = goOn && { goOn, page: route }), [route]);
}
