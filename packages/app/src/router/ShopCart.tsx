import type { PropsWithChildren } from 'react';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { CartProvider } from '~/contexts/cart/CartProvider';

/** Hands the app's messages down to the cart, which can't import them from a floor above its own. */
export function ShopCart({ children }: PropsWithChildren) {
  const { showSnackbar } = useSnackBar();
  return <CartProvider tell={showSnackbar}>{children}</CartProvider>;
}
