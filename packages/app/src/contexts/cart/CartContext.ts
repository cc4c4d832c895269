import { createContext, useContext, useSyncExternalStore, type RefObject } from 'react';
import type { CartItem } from '~/rules/product';
import type { Tell } from './openLiveCart';
import type { LiveCart } from './liveCart';
import type { ShownCart } from './watchedCart';

interface CartContextValue {
  /** Missing while nobody is logged in, or no store is chosen. */
  liveCart?: LiveCart;
  /** The same at any later moment. A guest's press is done only after the login, when its page may be gone. */
  latest: RefObject<LiveCart | undefined>;
  tell: Tell;
}

/** Its value doesn't change with a tap. Components that show the cart watch the live cart instead. */
export const CartContext = createContext<CartContextValue | null>(null);

export const useLiveCart = () => useContext(CartContext)?.liveCart;

const watchNothing = () => () => {};
const noCart: ShownCart = { isLoading: false };

export function useShownCart(): ShownCart {
  const liveCart = useLiveCart();
  const shown = () => liveCart?.shown ?? noCart;
  return useSyncExternalStore(liveCart?.watch ?? watchNothing, shown, shown);
}

/** A product's line in the cart as the customer wants it. The component renders again only when this line changes. */
export function useCartLine(productId: string | undefined): CartItem | undefined {
  const liveCart = useLiveCart();
  const line = () => (productId ? liveCart?.lineOf(productId) : undefined);
  return useSyncExternalStore(liveCart?.watch ?? watchNothing, line, line);
}
