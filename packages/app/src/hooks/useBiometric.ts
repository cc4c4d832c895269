import { useEffect, useState } from 'react';
import { translate } from '~/i18n/translate';
import { credentialSlot, type BiometricCredential } from '~/platform/credentialSlot';

const prompt = (title = translate('component.biometric.login')) => ({
  title,
  cancel: translate('component.button.cancel'),
});

/** Whether the customer showed the finger or face that the phone knows. */
const promptBiometric = (message?: string) =>
  credentialSlot.confirm(prompt(message)).then(
    () => true,
    () => false,
  );

const operations = {
  /** Replaces what was remembered, whoever it belonged to. Answers whether the customer agreed to the prompt. */
  async saveCredential(credential: BiometricCredential, message?: string) {
    if (!(await promptBiometric(message))) return false;
    // a phone that fails to remember the login mustn't keep the customer from it
    await credentialSlot.fill(credential).catch(console.warn);
    return true;
  },
  /** Asks for the finger or face. Null when it is refused, as when nothing is remembered. */
  getCredential: () => credentialSlot.read(prompt()).catch(() => null),
  /** Asks the customer for nothing. */
  hasCredential: credentialSlot.isFilled,
  deleteCredential: () => credentialSlot.empty().catch(console.warn),
};

interface Support {
  supportBiometric?: boolean;
  isFingerPrint?: boolean;
}

/** The login that this phone remembers behind its owner's finger or face. Both values are unset until they are known. */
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
