/*
 * Lets the customer enter, change or remove a coupon in a single sheet. The form, its input's ref
 * and the actions come from the screen's context, while the applied coupon comes from the cart.
 * The keyboard's submit key and the button both lead to onApplyCoupon.
 */
import { useWatch } from 'react-hook-form';
import { Button } from '~/components/kit/Button/Button';
import { FieldSheet } from '~/components/kit/FieldSheet/FieldSheet';
import { useCart } from '~/contexts/cart/CartProvider';
import { translate } from '~/i18n/translate';
import { useCartScreen } from '../../context';
import { AppliedCoupon } from './AppliedCoupon';

/** A sheet to enter a coupon's code, or to remove the coupon. */
export function CartCouponSheet() {
  const { cartData } = useCart();
  const { couponForm, couponInputRef, showCouponSheet, isApplyingCoupon, ...screen } = useCartScreen();
  // Watching the field renders the sheet again as the customer types, which the button needs to
  // switch between disabled and enabled. An empty field is falsy and keeps it disabled.
  const typed = useWatch({ control: couponForm.control, name: 'coupon' });
  // This is the coupon in the cart, not the text in the field. With one present, the sheet shows
  // it above the field and the button offers a change instead of a first entry.
  const coupon = cartData?.coupon;
  return (
    <FieldSheet
      isOpen={showCouponSheet}
      onClose={screen.onCloseCouponSheet}
      title="screen.cart.insert_coupon"
      before={
        coupon ? (
          <AppliedCoupon
            coupon={coupon}
            isBusy={isApplyingCoupon}
            onRemove={() => void screen.onRemoveCoupon()}
          />
        ) : null
      }
      control={couponForm.control}
      name="coupon"
      ref={couponInputRef}
      placeholder={translate('screen.cart.coupon_placeholder')}
      testID="couponInput"
      autoCapitalize="characters"
      autoCorrect={false}
      // keeps the focus, so that a refused code can be corrected at once
      blurOnSubmit={false}
      onSubmitEditing={() => void screen.onApplyCoupon()}
    >
      <Button
        testID="insert_coupon"
        variant={typed ? 'secondary' : 'disabled'}
        disabled={!typed}
        loading={isApplyingCoupon}
        onPress={() => void screen.onApplyCoupon()}
      >
        {coupon ? 'screen.cart.coupon_change' : 'screen.cart.coupon_confirm'}
      </Button>
    </FieldSheet>
  );
}
