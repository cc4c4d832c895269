import { Button } from '~/components/kit/Button/Button';
import { Totalizer } from '~/components/kit/Totalizer/Totalizer';
import { useCart } from '~/contexts/cart/CartProvider';
import { roundToCents } from '~/rules/cartTotals';
import type { Cart } from '~/rules/product';
import { totalsOf } from '~/rules/totalsOf';
import { useCheckout } from './CheckoutProvider';

interface CheckoutTotalizerProps {
  /** The cart to show, if it isn't the current one. */
  cart?: Cart;
  disabled?: boolean;
  /** Says why the button is disabled. */
  warningText?: string | null;
  /** The step's choices are being saved. */
  isLoading?: boolean;
  /** Everything has been chosen, so the last line is what the customer pays. */
  showTotal?: boolean;
  buttonLabel?: string;
  /** Reports its own failures. */
  advanceAction: () => Promise<void>;
}

/** The order's costs as far as this step knows them, with the button to the next step. */
export function CheckoutTotalizer({
  cart,
  disabled = false,
  warningText,
  isLoading = false,
  showTotal = false,
  buttonLabel = 'screen.cart.advance_button',
  advanceAction,
}: CheckoutTotalizerProps) {
  const current = useCart().cartData;
  const { schedulingFee } = useCheckout();
  const shown = cart ?? current;

  return (
    <Totalizer
      isLoading={!shown}
      showTotal={showTotal}
      totalizerInfo={{
        totals: totalsOf(shown, { schedulingFee, withShipping: showTotal }),
        total: showTotal
          ? shown?.checkOutTotalValueWithShipping
          : roundToCents((shown?.subTotal ?? 0) + schedulingFee),
        warningText,
      }}
      NestedButton={
        <Button
          testID="advance"
          variant={disabled ? 'disabled' : 'secondary'}
          disabled={disabled}
          loading={isLoading}
          needsLook={showTotal}
          onPress={() => void advanceAction()}
        >
          {buttonLabel}
        </Button>
      }
    />
  );
}
