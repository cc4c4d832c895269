import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { useOpenCart } from '~/contexts/cart/CartContext';
import { usePage } from '../shell/PageContext';

/** Keeps what a guest wanted until they are logged in, or have gone to another page. */
export function useWish() {
  const { route } = usePage();
  const wish = useRef<() => void>(undefined);
  const cart = useOpenCart();

  const grant = useEffectEvent(() => {
    const goOn = wish.current;
    wish.current = undefined;
    goOn?.();
  });
  useEffect(() => {
    if (!cart) return;
    let isLeft = false;
    // it comes on top of what the customer's cart holds
    void cart.whenAtRest().then(() => isLeft || grant());
    return () => {
      isLeft = true;
    };
  }, [cart]);

  useEffect(
    () => () => {
      wish.current = undefined;
    },
    [route],
  );

  return useCallback((goOn?: () => void) => void (wish.current = goOn), []);
}
