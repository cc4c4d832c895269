import type { DeviceStorage } from './storage';

/** None on a web server, and none in a browser that forbids it or can't read its own files. */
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
