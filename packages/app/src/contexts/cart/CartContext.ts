import { createContext, useContext, useSyncExternalStore } from 'react';
import type { CartItem } from '~/rules/product';
import type { Tell } from './customersCart';
import type { OpenCart } from './openCart';
import type { ShownCart } from './watchedCart';

export interface CartContextValue {
  /** Missing while nobody is logged in, or no store is chosen. */
  open?: OpenCart;
  /** Shows a message to the customer. */
  tell: Tell;
}

/** Stays the same while the customer taps: those who show the cart watch it. */
export const CartContext = createContext<CartContextValue | null>(null);

export const useOpenCart = () => useContext(CartContext)?.open;

const watchNothing = () => () => {};
const nothing: ShownCart = { isLoading: false };

export function useShownCart(): ShownCart {
  const open = useOpenCart();
  const shown = () => open?.shown ?? nothing;
  return useSyncExternalStore(open?.watch ?? watchNothing, shown, shown);
}

/** A product's line in the cart as the customer wants it. Only a change of this line draws its reader anew. */
export function useCartLine(productId: string | undefined): CartItem | undefined {
  const open = useOpenCart();
  const line = () => (productId ? open?.lineOf(productId) : undefined);
  return useSyncExternalStore(open?.watch ?? watchNothing, line, line);
}
