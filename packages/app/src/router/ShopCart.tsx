import type { PropsWithChildren } from 'react';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { CartProvider } from '~/contexts/cart/CartProvider';

/** Gives the cart a way to show messages. Contexts can't import components, so the cart gets the function from here. */
export function ShopCart({ children }: PropsWithChildren) {
  const { showSnackbar } = useSnackBar();
  return <CartProvider tell={showSnackbar}>{children}</CartProvider>;
}
