import { valibotResolver } from '@hookform/resolvers/valibot';
import { useRef, useState } from 'react';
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
  const [isApplyingCoupon, setApplying] = useState(false);
  const couponForm = useForm({
    resolver: valibotResolver(couponSchema),
    mode: 'all',
    defaultValues: { coupon: '' },
  });

  const reasonOf = (error: unknown) => {
    const [refusal] = graphQLErrors(error);
    return refusal && !refusal.message
      ? translate('screen.cart.invalid_coupon', { store: favoriteStore?.name })
      : errorMessage(error);
  };

  /** Applies or removes the coupon. Returns true if that worked and the customer hasn't closed the sheet meanwhile. */
  async function change(coupon?: string) {
    if (isApplyingCoupon) return false;
    setApplying(true);
    const isSame = watchOpening();
    try {
      await inTime(({ until }) => onCartCouponChanged(coupon, until));
      if (isSame()) couponForm.clearErrors();
      return isSame();
    } catch (error) {
      if (isSame()) couponForm.setError('coupon', { message: reasonOf(error) });
      else showSnackbar(reasonOf(error), 'danger');
      return false;
    } finally {
      setApplying(false);
    }
  }

  const onCloseCouponSheet = () => {
    sheet.close();
    couponForm.reset();
    Keyboard.dismiss();
  };

  return {
    couponForm,
    couponInputRef,
    isApplyingCoupon,
    onOpenCouponSheet: sheet.open,
    onCloseCouponSheet,
    onApplyCoupon: couponForm.handleSubmit(async ({ coupon }) => {
      if (await change(coupon)) onCloseCouponSheet();
    }),
    onRemoveCoupon: async () => void (await change()),
  };
}
