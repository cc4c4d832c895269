import { useEffect, useEffectEvent, useState } from 'react';
import { exceptionNames } from '~/client/graphQLErrors';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useBiometric } from '~/hooks/useBiometric';
import { useOneAtATime } from '~/hooks/useOneAtATime';
import { translate } from '~/i18n/translate';
import type { BiometricCredential } from '~/platform/credentialSlot';
import { useAuth } from '../../AuthProvider';
import { useLogin } from '~/hooks/useLogin';
import { useFinishLogin } from '../../useFinishLogin';

const refusals: unknown[] = ['InvalidPasswordError', 'ConsumerNotFoundError'];

/**
 * Logs in by fingerprint or face, if the phone has stored a login. It starts by itself when the form opens, and again
 * with the button.
 */
export function useQuickLogin() {
  const { supportBiometric, isFingerPrint, hasCredential, getCredential, deleteCredential } = useBiometric();
  const [isRemembered, setRemembered] = useState(false);
  const { sendLogin, isLoggingIn } = useLogin();
  const finishLogin = useFinishLogin();
  const { tellFailure } = useAuth();
  const { showSnackbar } = useSnackBar();

  async function logIn({ username, password }: BiometricCredential) {
    try {
      finishLogin(await sendLogin(username, password));
    } catch (error) {
      // after a failed request the stored password may still be right
      if (!exceptionNames(error).some((name) => refusals.includes(name))) return tellFailure();
      showSnackbar(translate('screen.auth.username_form.invalid_biometric'), 'warning');
      setRemembered(false);
      await deleteCredential();
    }
  }

  async function openSlot(isFilled: boolean) {
    setRemembered(isFilled);
    const credential = isFilled ? await getCredential() : null;
    if (credential) await logIn(credential);
  }

  // a second press would open a second prompt after the first
  const [onLoginWithBiometric] = useOneAtATime(async () => {
    if (supportBiometric) await hasCredential().then(openSlot).catch(console.warn);
  });

  const start = useEffectEvent(onLoginWithBiometric);
  useEffect(() => void start(), [supportBiometric]);

  return {
    hasBiometric: Boolean(supportBiometric && isRemembered),
    isFingerPrint: Boolean(isFingerPrint),
    isLoggingIn,
    onLoginWithBiometric,
  };
}
