/*
 * Combines the cart, the customer's store and address, and the cart screen's warnings into the
 * totals and a single button. That button loads the delivery types again if a filled cart lacks
 * them. Otherwise it starts the way to the checkout, and it is disabled as long as a warning text
 * is shown.
 */
import { Button } from '~/components/kit/Button/Button';
import { Totalizer } from '~/components/kit/Totalizer/Totalizer';
import { useCart } from '~/contexts/cart/CartProvider';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { translate } from '~/i18n/translate';
import { useCartScreen } from '../../context';
import { totalsOf } from '~/rules/totalsOf';

/** The cart's totals, with the button that opens the checkout. */
export function CartTotalizer() {
  const { cartData, isCartLoading } = useCart();
  const { favoriteStore, favoriteDeliveryType, addressData } = useConsumer();
  const { minValueWarningText, isCartFetched, loadingMinValueWarningText, ...screen } = useCartScreen();
  const isDelivery = favoriteDeliveryType === 'DELIVERY';
  const hasItems = Boolean(cartData?.cartItems.length);
  // Picking up needs no address, and an empty cart isn't asked for one.
  const lacksAddress = hasItems && isDelivery && !addressData?.id;
  // Only one warning fits, and the minimum order's comes first. The address is asked for once that
  // text is null or undefined.
  const warningText = minValueWarningText ?? (lacksAddress ? translate('screen.cart.select_address') : null);
  // A delivery cart with two items and a store but no address id gets the address text, so this is
  // false.
  const canAdvance = hasItems && favoriteStore && !warningText;
  return (
    <Totalizer
      my="t4"
      totalizerInfo={{
        totals: cartData && totalsOf(cartData),
        total: cartData?.subTotal,
        disclaimerText:
          hasItems &&
          isDelivery &&
          !cartData?.freeShippingCoupon &&
          translate('screen.cart.shipping_disclaimer'),
        warningText,
      }}
      isLoading={!isCartFetched}
      NestedButton={
        hasItems && screen.lacksDeliveryTypes ? (
          <Button testID="tryAgain" onPress={screen.onReloadDeliveryTypes}>
            error.try_again
          </Button>
        ) : (
          <Button
            testID="advance"
            variant={canAdvance ? 'secondary' : 'disabled'}
            disabled={!canAdvance}
            loading={!isCartFetched || loadingMinValueWarningText || isCartLoading}
            onPress={() => void screen.onPressAdvanceButton()}
          >
            screen.cart.advance_button
          </Button>
        )
      }
    />
  );
}
