import { valibotResolver } from '@hookform/resolvers/valibot';
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import * as v from 'valibot';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useOneAtATime } from '~/hooks/useOneAtATime';
import { translate } from '~/i18n/translate';
import { StackActions, useNavigation } from '~/navigation/library';
import type { ERegisterState } from './couponNotices';
import { redeemCode } from './walletChanges';

const couponSchema = v.object({
  code: v.pipe(v.string(), v.trim(), v.nonEmpty('screen.cart.validation.coupon_required')),
});

/** Adds a coupon to the wallet by the code that the customer types. */
export function useCouponRegister() {
  const navigation = useNavigation();
  const { showSnackbar } = useSnackBar();
  const [state, setState] = useState<ERegisterState>('Idle');
  const [couponId, setCouponId] = useState<string | null>();
  const form = useForm({
    resolver: valibotResolver(couponSchema),
    mode: 'all',
    defaultValues: { code: '' },
  });

  const [redeem] = useOneAtATime(async (code: string) => {
    setState('Validating');
    try {
      const coupon = await redeemCode(code);
      setCouponId(coupon?.benefitId);
      setState(coupon ? 'Success' : 'Fail');
    } catch {
      // nobody knows whether the code was accepted: the form shows it again for another try
      setState('Idle');
      showSnackbar(translate('errors.unexpected'), 'warning');
    }
  });

  // a second press would close the wallet below, too
  const goToWallet = () => navigation.isFocused() && navigation.goBack();

  return {
    form,
    state,
    onSubmit: form.handleSubmit(({ code }) => redeem(code)),
    restart() {
      form.reset();
      setState('Idle');
    },
    goToWallet,
    /** The wallet has them too, for a coupon whose id the gateway didn't tell. */
    seeConditions: () =>
      couponId ? navigation.dispatch(StackActions.replace('coupon_details', { id: couponId })) : goToWallet(),
  };
}
