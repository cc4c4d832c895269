import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { exceptionNames } from '~/client/graphQLErrors';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useBiometric } from '~/hooks/useBiometric';
import { translate } from '~/i18n/translate';
import type { BiometricCredential } from '~/platform/credentialSlot';
import { useAuth } from '../../AuthProvider';
import { useLogin } from '~/hooks/useLogin';
import { useFinishLogin } from '../../useFinishLogin';

const refusals: unknown[] = ['InvalidPasswordError', 'ConsumerNotFoundError'];

/** Logs in with what the phone remembers behind its owner's finger or face: by itself at first, then by the button. */
export function useQuickLogin() {
  const { supportBiometric, isFingerPrint, hasCredential, getCredential, deleteCredential } = useBiometric();
  const [isRemembered, setRemembered] = useState(false);
  const { sendLogin, isLoggingIn } = useLogin();
  const finishLogin = useFinishLogin();
  const { tellFailure } = useAuth();
  const { showSnackbar } = useSnackBar();
  const isAsking = useRef(false);

  async function logIn({ username, password }: BiometricCredential) {
    try {
      finishLogin(await sendLogin(username, password));
    } catch (error) {
      // a connection that failed says nothing about the password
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

  async function onLoginWithBiometric() {
    // the phone would show a second press its own prompt, after the first one's
    if (!supportBiometric || isAsking.current) return;
    isAsking.current = true;
    await hasCredential().then(openSlot).catch(console.warn);
    isAsking.current = false;
  }

  const offer = useEffectEvent(onLoginWithBiometric);
  useEffect(() => void offer(), [supportBiometric]);

  return {
    hasBiometric: Boolean(supportBiometric && isRemembered),
    isFingerPrint: Boolean(isFingerPrint),
    isLoggingIn,
    onLoginWithBiometric,
  };
}
