import type * as phone from './tabStorage';

/** A web server has no `sessionStorage`, and a browser can forbid it: reading then throws. */
export const tabStorage: typeof phone.tabStorage = {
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
