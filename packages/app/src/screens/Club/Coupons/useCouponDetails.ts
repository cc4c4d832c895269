import { useState } from 'react';
import { useBenefitInWalletQuery } from '~/graphql/wallet/benefitInWallet';
import { useOneAtATime } from '~/hooks/useOneAtATime';
import { useNavigation } from '~/navigation/library';
import { useNavigator } from '~/navigation/useNavigator';
import type { EActivateState } from './couponNotices';
import { useCouponStatus } from './useCouponStatus';
import { isAnyActive, switchCoupon } from './walletChanges';

export interface CouponParams {
  /** The coupon's `benefitId`. */
  id: string;
  /** Opens with the question whether to switch it off. */
  inactivation: boolean;
}

/** One coupon and what the customer does with it. Whether it has been activated, its status on the gateway decides. */
export function useCouponDetails() {
  const { params, back, navigateHome } = useNavigator<CouponParams>();
  const navigation = useNavigation();
  const { id = '', inactivation = false } = params ?? {};
  const { data, loading, refetch } = useBenefitInWalletQuery({
    variables: { benefitInWalletId: id },
    fetchPolicy: 'no-cache',
  });
  const coupon = data?.benefitInWallet;
  const [step, setStep] = useState<EActivateState>(inactivation ? 'ConfirmInactivation' : 'Idle');
  /** What comes late changes nothing once the customer has been told something else. */
  const replace = (before: EActivateState, next: EActivateState) =>
    setStep((current) => (current === before ? next : current));

  const canChange = step === 'Submitting' || (step === 'Idle' && coupon?.active);
  useCouponStatus(canChange ? id : undefined, ({ active, consumedAt }) => {
    if (active === coupon?.active && !consumedAt) return;
    replace('Submitting', 'Success');
    replace('Idle', 'Inactivated');
  });

  async function activate() {
    setStep('Submitting');
    if (!(await switchCoupon(id, true))) replace('Submitting', 'Fail');
  }
  async function inactivate() {
    setStep('Inactivated');
    if (!(await switchCoupon(id, false))) replace('Inactivated', 'Fail');
  }
  const [handleActivate, isAsking] = useOneAtATime(async () => {
    if (await isAnyActive()) setStep('ChangeRequested');
    else void activate();
  });

  const missing = loading ? 'Loading' : 'Missing';
  return {
    coupon,
    state: step === 'Idle' && !coupon ? missing : step,
    isAsking,
    handleActivate,
    activate,
    inactivate,
    keepOther: () => setStep('Idle'),
    // a second press would leave the wallet, too
    goBack: () => navigation.isFocused() && back(),
    navigateHome,
    tryAgain: () => void refetch().catch(() => {}), // the query tells its error
  };
}
