import { readCookie, writeCookie } from './cookies.site';
import type { SecureStorage } from './secureStorage';

const channel = typeof window === 'undefined' ? null : new BroadcastChannel('secrets');

/** Runs when another tab of the browser has stored or removed something. */
export function onOtherTab(listener: () => void) {
  channel?.addEventListener('message', listener);
  return () => channel?.removeEventListener('message', listener);
}

const write = async (name: string, secret: string | null) => {
  writeCookie(name, secret);
  channel?.postMessage(name);
};

/** The web server sends a guest away from a customer's pages: it has to see who is logged in. */
export const secureStorage: SecureStorage = {
  read: async (name) => readCookie(name),
  write,
  remove: (name) => write(name, null),
};
