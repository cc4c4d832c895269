/*
 * Drives one coupon's screen through `step`. A press sets the step at once and sends the change, a
 * refused change turns it into Fail, and the polled status confirms an activation or notices that
 * an active coupon was used or switched off elsewhere.
 */
import { useState } from 'react';
import { useBenefitInWalletQuery } from '~/graphql/wallet/benefitInWallet';
import { useOneAtATime } from '~/hooks/useOneAtATime';
import { useNavigation } from '~/navigation/library';
import { isOn } from '~/navigation/routeParams';
import { useNavigator } from '~/navigation/useNavigator';
import type { EActivateState } from './couponNotices';
import { useCouponStatus } from './useCouponStatus';
import { isAnyActive, switchCoupon } from './walletChanges';

/** A coupon and its activation, whose success only the coupon's status on the gateway tells. */
export function useCouponDetails() {
  const { params, back, navigateHome } = useNavigator<'coupon_details'>();
  const navigation = useNavigation();
  const { id = '', inactivation } = params ?? {};
  const { data, loading, refetch } = useBenefitInWalletQuery({
    variables: { benefitInWalletId: id },
    fetchPolicy: 'no-cache',
  });
  const coupon = data?.benefitInWallet;
  const [step, setStep] = useState<EActivateState>(isOn(inactivation) ? 'ConfirmInactivation' : 'Idle');
  /** Changes only the expected step, so that a late answer doesn't replace a newer message. */
  const replace = (before: EActivateState, next: EActivateState) =>
    setStep((current) => (current === before ? next : current));

  // Polling runs only in the two steps that an answer can move; in the others the undefined id
  // stops it.
  const canChange = step === 'Submitting' || (step === 'Idle' && coupon?.active);
  useCouponStatus(canChange ? id : undefined, ({ active, consumedAt }) => {
    // `coupon` keeps the state from its last load, so an equal `active` means that nothing has
    // changed yet, unless the coupon was consumed.
    if (active === coupon?.active && !consumedAt) return;
    replace('Submitting', 'Success');
    replace('Idle', 'Inactivated');
  });

  async function activate() {
    setStep('Submitting');
    // A success changes nothing here: Submitting stays until the polled status differs from the
    // loaded coupon.
    if (!(await switchCoupon(id, true))) replace('Submitting', 'Fail');
  }
  async function inactivate() {
    // The result shows before the answer, and only a failure takes it back.
    setStep('Inactivated');
    if (!(await switchCoupon(id, false))) replace('Inactivated', 'Fail');
  }
  const [handleActivate, isAsking] = useOneAtATime(async () => {
    if (await isAnyActive()) setStep('ChangeRequested');
    else void activate();
  });

  // This matters only in Idle: a confirmation asked for by the route shows even before the coupon
  // has loaded.
  const missing = loading ? 'Loading' : 'Missing';
  return {
    coupon,
    state: step === 'Idle' && !coupon ? missing : step,
    isAsking,
    handleActivate,
    activate,
    inactivate,
    keepOther: () => setStep('Idle'),
    // a second press would close the wallet below, too
    goBack: () => navigation.isFocused() && back(),
    navigateHome,
    tryAgain: () => void refetch().catch(() => {}), // the screen shows the failure
  };
}
