import * as Keychain from 'react-native-keychain';
import { storage } from './storage';

/** Stores secrets, which the device encrypts. */
export interface SecureStorage {
  read(name: string): Promise<string | null>;
  write(name: string, secret: string): Promise<unknown>;
  remove(name: string): Promise<unknown>;
}

/**
 * Secrets aren't copied into backups. They can be read while the phone is locked, because a push message may start the
 * app.
 */
const accessible = Keychain.ACCESSIBLE.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY;

/**
 * When an app is deleted, an iPhone keeps its secrets but deletes its `storage`. If `storage` is empty, the app has
 * just been installed, and the secrets are from an earlier install, perhaps of another owner. They are removed.
 */
async function forgetFormerInstall() {
  const [mark, savedByEveryRun] = ['installed', 'cache'];
  const isInstalled = storage.read(mark) ?? storage.read(savedByEveryRun);
  storage.write(mark, 'true');
  if (isInstalled) return;
  const services = await Keychain.getAllGenericPasswordServices({ skipUIAuth: true });
  await Promise.all(services.map((service) => Keychain.resetGenericPassword({ service })));
  await Keychain.resetGenericPassword(); // the login that is protected by a finger or face
}
const formerInstallForgotten = forgetFormerInstall().catch((error: unknown) =>
  console.warn('The secrets of a former install are still there', error),
);

export const secureStorage: SecureStorage = {
  async read(name) {
    await formerInstallForgotten;
    const entry = await Keychain.getGenericPassword({ service: name });
    return entry ? entry.password : null;
  },
  write: (name, secret) => Keychain.setGenericPassword(name, secret, { service: name, accessible }),
  remove: (name) => Keychain.resetGenericPassword({ service: name }),
};
