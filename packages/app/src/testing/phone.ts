import type { SecureStorage } from '~/platform/secureStorage';
import type { DeviceStorage } from '~/platform/storage';

/** What outlives a restart of the app, for tests that start it several times on one phone. */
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
    /** The app that was started last hears of it, and saves what it holds. */
    leaveForeground() {},
    onForegroundChange(listener: (inForeground: boolean) => void) {
      phone.leaveForeground = () => listener(false);
    },
  };
  return phone;
}
