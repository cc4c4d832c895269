import { createContext, useContext, useMemo, type PropsWithChildren } from 'react';
import { useCart } from '~/contexts/cart/CartProvider';
import { checkoutTotal, type StepCosts } from './checkoutTotal';

const CheckoutContext = createContext({} as StepCosts & { total: number });

/** The costs of the step's choices, and the total with them. */
export const useCheckout = () => useContext(CheckoutContext);

/** Each step has a provider of its own. */
export function CheckoutProvider({ shippingCost, schedulingFee, children }: PropsWithChildren<StepCosts>) {
  const { cartData } = useCart();
  const total = checkoutTotal(cartData, { shippingCost, schedulingFee });
  const value = useMemo(() => ({ shippingCost, schedulingFee, total }), [shippingCost, schedulingFee, total]);
  return <CheckoutContext value={value}>{children}</CheckoutContext>;
}
