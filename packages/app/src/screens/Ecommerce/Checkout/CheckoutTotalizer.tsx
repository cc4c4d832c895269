import { Button } from '~/components/kit/Button/Button';
import { Totalizer } from '~/components/kit/Totalizer/Totalizer';
import { useCart } from '~/contexts/cart/CartProvider';
import { roundToCents } from '~/rules/cartTotals';
import type { Cart } from '~/rules/product';
import { totalsOf } from '~/rules/totalsOf';
import { useCheckout } from './CheckoutProvider';

interface CheckoutTotalizerProps {
  /** The cart whose amounts show, where it isn't the current one any more. */
  cart?: Cart;
  disabled?: boolean;
  /** The customer is on their way to the next step. */
  isLoading?: boolean;
  /** Everything is settled: the last line is what the customer pays. */
  showTotal?: boolean;
  buttonLabel?: string;
  /** Reports its own failures. */
  advanceAction: () => Promise<void>;
}

/** What the order costs as far as this step knows, and the way on. */
export function CheckoutTotalizer({
  cart,
  disabled = false,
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
      }}
      NestedButton={
        <Button
          testID="advance"
          variant={disabled ? 'disabled' : 'secondary'}
          disabled={disabled}
          loading={isLoading}
          onPress={() => void advanceAction()}
        >
          {buttonLabel}
        </Button>
      }
    />
  );
}
