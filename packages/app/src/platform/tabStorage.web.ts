import type { tabStorage as onPhones } from './tabStorage';

/** There is none on a web server, and a browser can forbid it. */
export const tabStorage: typeof onPhones = {
  read(key) {
    try {
      return sessionStorage.getItem(key);
    } catch {
      return null;
    }
  },
  write(key, text) {
    try {
      sessionStorage.setItem(key, text);
      return true;
    } catch {
      return false;
    }
  },
};
