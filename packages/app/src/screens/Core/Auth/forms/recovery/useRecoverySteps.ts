import { useAuth } from '../../AuthProvider';

/** The steps forward and back between the forms of the password recovery. */
export function useRecoverySteps() {
  const {
    checkedUser,
    canRecoveryPasswordByEmail,
    canRecoveryPasswordBySms,
    onChangeActiveForm,
    onChangeSelectedRecoveryChannel,
  } = useAuth();
  const hasChoice = canRecoveryPasswordByEmail && canRecoveryPasswordBySms;
  const beforeRecovery = checkedUser?.consumerHasPassword ? 'passwordForm' : 'usernameForm';

  return {
    hasChoice,

    onRecoveryByEmail() {
      onChangeSelectedRecoveryChannel('email');
      // customers who log in by e-mail have typed the address already
      const isKnown = checkedUser?.type === 'EMAIL';
      onChangeActiveForm(isKnown ? 'confirmTokenForm' : 'passwordRecoveryConfirmMethodForm');
    },

    onRecoveryBySms() {
      onChangeSelectedRecoveryChannel('sms');
      onChangeActiveForm('passwordRecoveryConfirmMethodForm');
    },

    backToChoice: () => onChangeActiveForm(hasChoice ? 'passwordRecoveryMethodForm' : beforeRecovery),
    leaveRecovery: () => onChangeActiveForm(beforeRecovery),
  };
}
