import type { PropsWithChildren } from 'react';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { CartProvider } from '~/contexts/cart/CartProvider';
import { lookForOrdersBeforeTap } from '~/contexts/order/lookForOrders';

/** Gives the cart the functions that it can't import: components and the orders' room build on the cart. */
export function ShopCart({ children }: PropsWithChildren) {
  const { showSnackbar } = useSnackBar();
  return (
    <CartProvider tell={showSnackbar} beforeSending={lookForOrdersBeforeTap}>
      {children}
    </CartProvider>
  );
}
