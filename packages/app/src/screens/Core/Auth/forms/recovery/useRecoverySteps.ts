import { useAuth } from '../../AuthProvider';

/** Which of the recovery's forms comes next, and which came before. */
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
      // who logs in with the address needn't confirm it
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
