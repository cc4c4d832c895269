import { useLoggedinAction } from '~/components/account/LoginGuards/useLoggedinAction';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { decreased, increased, limitPassed, quantityLabel } from '~/rules/quantity';
import type { AddToCartLimit } from '~/rules/steps';
import { useStoreSells } from '../useStoreSells';

export interface AddToCartButtonProps {
  /** The product's name, to tell the buttons of a list apart when they are read out. */
  about?: string;
  firstStep?: number;
  nextStep?: number;
  unit?: string | null;
  /** The product's quantity in the cart. */
  initialQuantity?: number;
  limits: AddToCartLimit[];
  /** Receives the new quantity after each press. The caller must pass it back as `initialQuantity`. */
  onChange: (quantity: number) => unknown;
  /** The diameter of the round buttons. */
  addButtonSize?: `${number}px`;
  /** The wide form for the product's page. It is a button with a text until the product is in the cart. */
  isAddWithSubtotal?: boolean;
}

export function useStepper({
  firstStep = 1,
  nextStep = 1,
  unit,
  initialQuantity: quantity = 0,
  limits,
  onChange,
  addButtonSize = '28px',
  isAddWithSubtotal = false,
}: AddToCartButtonProps) {
  const storeSells = useStoreSells();
  const { showSnackbar } = useSnackBar();
  const steps = { firstStep, nextStep };

  const change = (step: typeof increased) => {
    const next = step(quantity, steps);
    if (next === quantity || !storeSells()) return;
    const limit = next > quantity ? limitPassed(next, limits) : undefined;
    if (limit) return showSnackbar(limit.message, limit.snackBarType);
    onChange(next);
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
