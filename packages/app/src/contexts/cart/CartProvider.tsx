import { useContext, useLayoutEffect, useMemo, useRef, type PropsWithChildren } from 'react';
import { useReactiveState } from '~/client/useReactiveState';
import { CartContext, useShownCart } from './CartContext';
import { isSavingDeliveryType } from './deliveryType';
import type { LiveCart } from './liveCart';
import type { Tell } from './openLiveCart';
import { useCartOperations } from './useCartOperations';
import { useCustomersCart } from './useCustomersCart';

function useCartValue() {
  const { cart, isLoading } = useShownCart();
  return {
    ...useCartOperations(),
    /** The cart as the customer sees it, with every tap counted at once. */
    cartData: cart,
    /** A screen is loading the cart. Loading it again after a tap doesn't count. */
    isCartLoading: isLoading,
    hasProductsInCart: (cart?.quantityOfItems ?? 0) > 0,
    loadingSaveDeliveryType: useReactiveState(isSavingDeliveryType)[0],
  };
}

type CartValue = ReturnType<typeof useCartValue>;

/** Empty outside the provider. */
export function useCart(): CartValue {
  const value = useCartValue();
  return useContext(CartContext) ? value : ({} as CartValue);
}

export function CartProvider({ tell, children }: PropsWithChildren<{ tell: Tell }>) {
  const liveCart = useCustomersCart(tell);
  const latest = useRef<LiveCart>(undefined);
  useLayoutEffect(() => void (latest.current = liveCart));
  const value = useMemo(() => ({ liveCart, latest, tell }), [liveCart, tell]);
  return <CartContext value={value}>{children}</CartContext>;
}
