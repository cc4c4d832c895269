import * as Keychain from 'react-native-keychain';
import { storage } from './storage';

/** Secrets, encrypted by the device. */
export interface SecureStorage {
  read(name: string): Promise<string | null>;
  write(name: string, secret: string): Promise<unknown>;
  remove(name: string): Promise<unknown>;
}

/** They stay on this phone, out of its backups, and can be read while it is locked: a message may start the app. */
const accessible = Keychain.ACCESSIBLE.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY;

/**
 * An iPhone deletes an app without its secrets. What `storage` holds goes with the app, so where it holds nothing the
 * app has just been installed, and the secrets belong to whoever had it before.
 */
async function forgetFormerInstall() {
  const [mark, savedByEveryRun] = ['installed', 'cache'];
  const isInstalled = storage.read(mark) ?? storage.read(savedByEveryRun);
  storage.write(mark, 'true');
  if (isInstalled) return;
  const services = await Keychain.getAllGenericPasswordServices({ skipUIAuth: true });
  await Promise.all(services.map((service) => Keychain.resetGenericPassword({ service })));
  await Keychain.resetGenericPassword(); // the login that a finger or a face releases
}
const isOwn = forgetFormerInstall().catch((error: unknown) =>
  console.warn('The secrets of a former install are still there', error),
);

export const secureStorage: SecureStorage = {
  async read(name) {
    await isOwn;
    const entry = await Keychain.getGenericPassword({ service: name });
    return entry ? entry.password : null;
  },
  write: (name, secret) => Keychain.setGenericPassword(name, secret, { service: name, accessible }),
  remove: (name) => Keychain.resetGenericPassword({ service: name }),
};
