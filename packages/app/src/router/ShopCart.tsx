import type { PropsWithChildren } from 'react';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { CartProvider } from '~/contexts/cart/CartProvider';

/** The cart, with the app's messages as its voice. */
export function ShopCart({ children }: PropsWithChildren) {
  const { showSnackbar } = useSnackBar();
  return <CartProvider tell={showSnackbar}>{children}</CartProvider>;
}
