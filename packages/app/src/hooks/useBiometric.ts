import { useEffect, useState } from 'react';
import { translate } from '~/i18n/translate';
import { credentialSlot } from '~/platform/credentialSlot';

const prompt = (title = translate('component.biometric.login')) => ({
  title,
  cancel: translate('component.button.cancel'),
});

const operations = {
  /** Whether the customer showed the finger or face that the phone knows. */
  promptBiometric: (message?: string) =>
    credentialSlot.confirm(prompt(message)).then(
      () => true,
      () => false,
    ),
  /** Replaces what was remembered, whoever it belonged to. */
  saveCredential: (username: string, password: string) => credentialSlot.fill({ username, password }),
  /** Asks for the finger or face. Null when it is refused, as when nothing is remembered. */
  getCredential: () => credentialSlot.read(prompt()).catch(() => null),
  /** Asks the customer for nothing. */
  hasCredential: credentialSlot.isFilled,
  deleteCredential: credentialSlot.empty,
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
