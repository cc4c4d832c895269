import { createContext, useContext, useState, type PropsWithChildren } from 'react';
import { useEnableSales } from '~/client/useReactiveState';
import { useOpenCart } from '~/contexts/cart/CartContext';
import { translate } from '~/i18n/translate';
import { useLoggedinAction } from '~/components/account/LoginGuards/useLoggedinAction';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { decreased, increased, limitPassed, quantityLabel } from '~/rules/quantity';
import type { AddToCartLimit } from '~/rules/steps';
import { useSettledReport } from './useSettledReport';

export interface AddToCartButtonProps {
  /** The product's id: what is tapped belongs to it, also after a list has given the stepper to another product. */
  owner?: string;
  firstStep?: number;
  nextStep?: number;
  unit?: string | null;
  /** How much of the product the cart holds. */
  initialQuantity?: number;
  limits: AddToCartLimit[];
  /** Receives the quantity on which the customer has settled. */
  onChange: (quantity: number) => unknown;
  /** Side of the round buttons. */
  addButtonSize?: `${number}px`;
  /** The wide form, which begins as a button with a text. */
  isAddWithSubtotal?: boolean;
}

function useStepper({
  firstStep = 1,
  nextStep = 1,
  unit,
  initialQuantity = 0,
  limits,
  onChange,
  addButtonSize = '28px',
  isAddWithSubtotal = false,
}: AddToCartButtonProps) {
  const [quantity, setQuantity] = useState(initialQuantity);
  const [inCart, setInCart] = useState(initialQuantity);
  const report = useSettledReport(onChange);
  const [areSalesEnabled] = useEnableSales();
  const { showSnackbar } = useSnackBar();
  const cart = useOpenCart();
  const steps = { firstStep, nextStep };

  if (inCart !== initialQuantity) {
    setInCart(initialQuantity);
    // a tap that is still to be handed over is newer than anything that the cart can tell
    if (report.waiting() === undefined) setQuantity(initialQuantity);
  }

  const change = (step: typeof increased) => {
    const current = report.waiting() ?? quantity; // a second tap may come before the first is drawn
    const next = step(current, steps);
    if (next === current) return;
    if (!areSalesEnabled) return showSnackbar(translate('errors.external_sales_blocked'), 'warning');
    const limit = next > current ? limitPassed(next, limits) : undefined;
    if (limit) return showSnackbar(limit.message, limit.snackBarType);
    setQuantity(next);
    report.hold(next);
    // what the cart hears before it knows its lines comes on top of them, and what it hears later in their place
    if (cart && !cart.shown.cart) report.handOver();
  };

  return {
    addButtonSize,
    isAddWithSubtotal,
    quantity,
    onIncrement: useLoggedinAction(() => change(increased), true),
    onDecrement: () => change(decreased),
    totalLabel: quantityLabel(quantity, unit ?? undefined),
    showTrashIcon: decreased(quantity, steps) === 0,
    disableAdd: Boolean(limitPassed(increased(quantity, steps), limits)),
  };
}

const AddToCartButtonContext = createContext({} as ReturnType<typeof useStepper>);

export const useAddToCartButton = () => useContext(AddToCartButtonContext);

export const AddToCartButtonProvider = ({ children, ...props }: PropsWithChildren<AddToCartButtonProps>) => (
  <AddToCartButtonContext value={useStepper(props)}>{children}</AddToCartButtonContext>
);
