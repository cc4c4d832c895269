import type { DeviceStorage } from './storage';

/** Null on a web server, and in browsers that forbid storage or can't read it. */
function browserStorage(): Storage | null {
  try {
    const found = globalThis.localStorage ?? null;
    found?.getItem('');
    return found;
  } catch {
    return null;
  }
}

const store = browserStorage();

export const storage: DeviceStorage = {
  read: (key) => store?.getItem(key) ?? null,
  write(key, text) {
    try {
      store?.setItem(key, text);
      return store !== null;
    } catch {
      return false;
    }
  },
  remove: (key) => store?.removeItem(key),
};
