import type { PropsWithChildren } from 'react';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { CartProvider } from '~/contexts/cart/CartProvider';
import { lookForOrdersBeforeTap } from '~/contexts/order/lookForOrders';

/** Passes the cart two functions from folders that import the cart themselves. */
export function ShopCart({ children }: PropsWithChildren) {
  const { showSnackbar } = useSnackBar();
  return (
    <CartProvider tell={showSnackbar} beforeSending={lookForOrdersBeforeTap}>
      {children}
    </CartProvider>
  );
}
