import type { DeviceStorage } from './storage';

/** None on a web server, and none in a browser that forbids it. */
function browserStorage(): Storage | null {
  try {
    return globalThis.localStorage ?? null;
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
