import * as Keychain from 'react-native-keychain';

/** The data of a login. */
export interface BiometricCredential {
  username: string;
  password: string;
}

/** The texts of the phone's own dialogue. */
interface BiometricPrompt {
  title: string;
  cancel: string;
}

/** Stores one credential, which the phone only releases to a known finger or face. */
export interface CredentialSlot {
  /** What the phone recognises its owner by; null if it can't. */
  biometry(): Promise<'fingerprint' | 'face' | null>;
  /** Only asks for the finger or face. Throws if the customer refuses. */
  confirm(prompt: BiometricPrompt): Promise<void>;
  /** Doesn't ask the customer for anything. */
  isFilled(): Promise<boolean>;
  fill(credential: BiometricCredential): Promise<void>;
  /** Asks for the finger or face. Resolves to null when the slot is empty, and throws if the customer refuses. */
  read(prompt: BiometricPrompt): Promise<BiometricCredential | null>;
  empty(): Promise<void>;
}

const fingerprints = [Keychain.BIOMETRY_TYPE.TOUCH_ID, Keychain.BIOMETRY_TYPE.FINGERPRINT];

const guarded: Keychain.SetOptions = {
  accessControl: Keychain.ACCESS_CONTROL.BIOMETRY_CURRENT_SET,
  accessible: Keychain.ACCESSIBLE.WHEN_UNLOCKED_THIS_DEVICE_ONLY,
  // Android's only storage type that asks for the finger when the entry is read, not when it is written
  storage: Keychain.STORAGE_TYPE.RSA,
};

/**
 * The service name of an entry without a secret. To confirm the customer's finger or face, the app writes this entry
 * and reads it back. On Android it is also enough if the phone was unlocked within the last five seconds.
 */
const probe = 'biometric-check';

/**
 * Every entry is removed before it is written. If an Android phone was without a screen lock for a while, its old key
 * is no longer valid, but would be used again for an existing entry.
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
    if (!entry) throw new Error('The phone did not confirm the finger or face');
  },

  isFilled: () => Keychain.hasGenericPassword(),

  async fill({ username, password }) {
    await credentialSlot.empty();
    const isKept = await Keychain.setGenericPassword(username, password, { ...guarded });
    if (!isKept) throw new Error('The phone could not store the credential');
  },

  async read(authenticationPrompt) {
    const entry = await Keychain.getGenericPassword({ ...guarded, authenticationPrompt });
    if (entry) return { username: entry.username, password: entry.password };
    // when a finger or face is added, an iPhone locks the entry for good, but still reports that it exists
    await credentialSlot.empty();
    return null;
  },

  async empty() {
    await Keychain.resetGenericPassword();
  },
};
