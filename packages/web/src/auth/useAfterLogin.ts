import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { useLiveCart } from '~/contexts/cart/CartContext';
import { usePage } from '../shell/PageContext';

/**
 * Keeps what a guest wanted to do when the login opened, and does it after the login. It is forgotten when they go to
 * another page.
 */
export function useAfterLogin() {
  const { route } = usePage();
  const action = useRef<() => void>(undefined);
  const liveCart = useLiveCart();

  const run = useEffectEvent(() => {
    const goOn = action.current;
    action.current = undefined;
    goOn?.();
  });
  useEffect(() => {
    if (!liveCart) return;
    let isLeft = false;
    // the action may add a product, so the customer's cart has to be there first
    void liveCart.whenAtRest().then(() => isLeft || run());
    return () => {
      isLeft = true;
    };
  }, [liveCart]);

  useEffect(
    () => () => {
      action.current = undefined;
    },
    [route],
  );

  return useCallback((goOn?: () => void) => void (action.current = goOn), []);
}
