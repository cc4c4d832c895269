import { useEffect, useState } from 'react';
import { translate } from '~/i18n/translate';
import { credentialSlot, type BiometricCredential } from '~/platform/credentialSlot';

const prompt = (title = translate('component.biometric.login')) => ({
  title,
  cancel: translate('component.button.cancel'),
});

/** Asks for the finger or face, and resolves to whether the phone recognised it. */
const promptBiometric = (message?: string) =>
  credentialSlot.confirm(prompt(message)).then(
    () => true,
    () => false,
  );

const operations = {
  /**
   * Stores a login in place of any earlier one. Resolves to whether the customer confirmed it with their finger or
   * face.
   */
  async saveCredential(credential: BiometricCredential, message?: string) {
    if (!(await promptBiometric(message))) return false;
    // if the phone can't store the login, the customer is still logged in
    await credentialSlot.fill(credential).catch(console.warn);
    return true;
  },
  /** Asks for the finger or face. Null if the customer refuses or nothing is stored. */
  getCredential: () => credentialSlot.read(prompt()).catch(() => null),
  /** Doesn't ask the customer for anything. */
  hasCredential: credentialSlot.isFilled,
  deleteCredential: () => credentialSlot.empty().catch(console.warn),
};

interface Support {
  supportBiometric?: boolean;
  isFingerPrint?: boolean;
}

/**
 * The login that this phone stores behind its owner's finger or face. `supportBiometric` and `isFingerPrint` are
 * undefined until the phone has answered.
 */
export function useBiometric() {
  const [support, setSupport] = useState<Support>({});

  useEffect(() => {
    credentialSlot.biometry().then(
      (kind) => setSupport({ supportBiometric: kind !== null, isFingerPrint: kind === 'fingerprint' }),
      () => setSupport({ supportBiometric: false }),
    );
  }, []);

  return { ...support, ...operations };
}
