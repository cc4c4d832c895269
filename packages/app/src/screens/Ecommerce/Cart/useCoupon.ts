/*
 * Runs the form in which a customer types a coupon, and sends the change to the cart. Applying and
 * removing share one request function, so neither starts beside the other and one flag covers
 * both. The outcome is shown in the form if the sheet is still in the same opening, and otherwise
 * in a snackbar.
 */
import { valibotResolver } from '@hookform/resolvers/valibot';
import { useRef } from 'react';
import { useForm } from 'react-hook-form';
import { Keyboard, type TextInput } from 'react-native';
import * as v from 'valibot';
import { errorMessage } from '~/client/errorMessage';
import { graphQLErrors } from '~/client/graphQLErrors';
import { inTime } from '~/client/inTime';
import { useSameOpening } from '~/components/kit/BottomSheet/useSameOpening';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useCart } from '~/contexts/cart/CartProvider';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useOneAtATime } from '~/hooks/useOneAtATime';
import { translate } from '~/i18n/translate';

const couponSchema = v.object({
  coupon: v.pipe(v.string(), v.trim(), v.nonEmpty('screen.cart.validation.coupon_required')),
});

interface Sheet {
  isOpen: boolean;
  open: () => void;
  close: () => void;
}

/** The state of the coupon's sheet. It applies a coupon to the cart, or removes it. */
export function useCoupon(sheet: Sheet) {
  const { onCartCouponChanged } = useCart();
  const { favoriteStore } = useConsumer();
  const { showSnackbar } = useSnackBar();
  const watchOpening = useSameOpening(sheet.isOpen);
  const couponInputRef = useRef<TextInput>(null);
  const couponForm = useForm({
    resolver: valibotResolver(couponSchema),
    mode: 'all',
    defaultValues: { coupon: '' },
  });

  // A refusal by the server that carries no message is taken as an invalid coupon, and the text
  // then names the store. Other errors get the general message.
  const reasonOf = (error: unknown) => {
    const [refusal] = graphQLErrors(error);
    return refusal && !refusal.message
      ? translate('screen.cart.invalid_coupon', { store: favoriteStore?.name })
      : errorMessage(error);
  };

  // The reset also drops the typed code and its errors, so the next opening starts empty.
  const onCloseCouponSheet = () => {
    sheet.close();
    couponForm.reset();
    Keyboard.dismiss();
  };

  /** Applies a coupon and closes the sheet. Without a code, it removes the current coupon. */
  const [change, isApplyingCoupon] = useOneAtATime(async (coupon?: string) => {
    // Taken before the request, so that the answer can be matched to the opening that asked for
    // it.
    const isSame = watchOpening();
    try {
      await inTime(({ until }) => onCartCouponChanged(coupon, until));
      if (!isSame()) return; // the customer has closed the sheet meanwhile
      if (coupon) onCloseCouponSheet();
      else couponForm.clearErrors();
    } catch (error) {
      // Closing has reset the form, so an error set there later would greet the customer at the
      // next opening.
      if (isSame()) couponForm.setError('coupon', { message: reasonOf(error) });
      else showSnackbar(reasonOf(error), 'danger');
    }
  });

  return {
    couponForm,
    couponInputRef,
    isApplyingCoupon,
    onOpenCouponSheet: sheet.open,
    onCloseCouponSheet,
    onApplyCoupon: couponForm.handleSubmit(({ coupon }) => change(coupon)),
    // Called without an argument so that the press event isn't taken for a coupon.
    onRemoveCoupon: () => change(),
  };
}
