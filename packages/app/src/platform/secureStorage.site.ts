import { readCookie, writeCookie } from './cookies.site';
import type { SecureStorage } from './secureStorage';

/** The web server sends a guest away from a customer's pages: it has to see who is logged in. */
export const secureStorage: SecureStorage = {
  read: async (name) => readCookie(name),
  write: async (name, secret) => writeCookie(name, secret),
  remove: async (name) => writeCookie(name, null),
};
