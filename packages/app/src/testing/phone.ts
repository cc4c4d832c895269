import type { SecureStorage } from '~/platform/secureStorage';
import type { DeviceStorage } from '~/platform/storage';

/** A phone's storage, for tests that start the app several times on the same phone. */
export function createPhone() {
  const stored = new Map<string, string>();
  const secrets = new Map<string, string>();
  const storage: DeviceStorage = {
    read: (key) => stored.get(key) ?? null,
    write: (key, text) => Boolean(stored.set(key, text)),
    remove: (key) => void stored.delete(key),
  };
  const secureStorage: SecureStorage = {
    read: async (name) => secrets.get(name) ?? null,
    write: async (name, secret) => secrets.set(name, secret),
    remove: async (name) => secrets.delete(name),
  };
  const phone = {
    stored,
    secrets,
    storage,
    secureStorage,
    /** Sends the last started app to the background, which makes it save its state. */
    leaveForeground() {},
    onForegroundChange(listener: (inForeground: boolean) => void) {
      phone.leaveForeground = () => listener(false);
    },
  };
  return phone;
}
