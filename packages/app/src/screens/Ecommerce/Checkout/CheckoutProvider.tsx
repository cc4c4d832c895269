import { createContext, useContext, useMemo, type PropsWithChildren } from 'react';
import { useCart } from '~/contexts/cart/CartProvider';
import { checkoutTotal, type StepCosts } from './checkoutTotal';

const CheckoutContext = createContext({} as StepCosts & { total: number });

/** What a step's choices add to the cart's own amounts. */
export const useCheckout = () => useContext(CheckoutContext);

/** Each step has its own, around all that shows amounts. */
export function CheckoutProvider({ shippingCost, schedulingFee, children }: PropsWithChildren<StepCosts>) {
  const { cartData } = useCart();
  const total = checkoutTotal(cartData, { shippingCost, schedulingFee });
  const value = useMemo(() => ({ shippingCost, schedulingFee, total }), [shippingCost, schedulingFee, total]);
  return <CheckoutContext value={value}>{children}</CheckoutContext>;
}
