/*
 * Reads the snack bar's function in a component of its own, below the providers listed before it,
 * for `CartProvider`.
 */
import type { PropsWithChildren } from 'react';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { CartProvider } from '~/contexts/cart/CartProvider';

/** Lets the cart show its messages. */
export function ShopCart({ children }: PropsWithChildren) {
  const { showSnackbar } = useSnackBar();
  return <CartProvider tell={showSnackbar}>{children}</CartProvider>;
}
