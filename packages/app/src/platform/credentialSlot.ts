import * as Keychain from 'react-native-keychain';

/** What Login takes. */
export interface BiometricCredential {
  username: string;
  password: string;
}

/** The texts of the phone's own prompt. */
export interface BiometricPrompt {
  title: string;
  cancel: string;
}

/** Keeps one credential, which the phone hands out only to its owner: to a finger or a face that it knows. */
export interface CredentialSlot {
  /** What the phone knows its owner by; null when there is nothing. */
  biometry(): Promise<'fingerprint' | 'face' | null>;
  /** Asks for the finger or face alone. Fails when the customer refuses. */
  confirm(prompt: BiometricPrompt): Promise<void>;
  /** Asks the customer for nothing. */
  isFilled(): Promise<boolean>;
  fill(credential: BiometricCredential): Promise<void>;
  /** Null when the slot is empty. Fails when the customer refuses. */
  read(prompt: BiometricPrompt): Promise<BiometricCredential | null>;
  empty(): Promise<void>;
}

const fingerprints = [Keychain.BIOMETRY_TYPE.TOUCH_ID, Keychain.BIOMETRY_TYPE.FINGERPRINT];

const guarded: Keychain.SetOptions = {
  accessControl: Keychain.ACCESS_CONTROL.BIOMETRY_CURRENT_SET,
  accessible: Keychain.ACCESSIBLE.WHEN_UNLOCKED_THIS_DEVICE_ONLY,
  // the one of Android's that asks for the finger when it reads, and not when it writes
  storage: Keychain.STORAGE_TYPE.RSA,
};

/**
 * An entry without a secret. Whoever may read it has shown their finger or face; to Android, who unlocked the phone
 * within the last five seconds has done so too.
 */
const probe = 'biometric-check';

/**
 * Entries are removed before they are written: an Android phone that was without a screen lock for a while has a key
 * left that it no longer takes, and would go on to use it.
 */
export const credentialSlot: CredentialSlot = {
  async biometry() {
    const kind = await Keychain.getSupportedBiometryType();
    if (!kind) return null;
    return fingerprints.includes(kind) ? 'fingerprint' : 'face';
  },

  async confirm(authenticationPrompt) {
    const service = probe;
    await Keychain.resetGenericPassword({ service });
    await Keychain.setGenericPassword(probe, probe, { ...guarded, service });
    const entry = await Keychain.getGenericPassword({ ...guarded, service, authenticationPrompt });
    if (!entry) throw new Error('The phone released nothing');
  },

  isFilled: () => Keychain.hasGenericPassword(),

  async fill({ username, password }) {
    await credentialSlot.empty();
    const isKept = await Keychain.setGenericPassword(username, password, { ...guarded });
    if (!isKept) throw new Error('The phone kept no credential');
  },

  async read(authenticationPrompt) {
    const entry = await Keychain.getGenericPassword({ ...guarded, authenticationPrompt });
    if (entry) return { username: entry.username, password: entry.password };
    // an iPhone locks the entry for good when a finger or face is added, but goes on to say that there is one
    await credentialSlot.empty();
    return null;
  },

  async empty() {
    await Keychain.resetGenericPassword();
  },
};
