import { readCookie, writeCookie } from './cookies.site';
import type { SecureStorage } from './secureStorage';

const channel = typeof window === 'undefined' ? null : new BroadcastChannel('secrets');

/** Calls the listener when another browser tab has stored or removed something. */
export function onOtherTab(listener: () => void) {
  channel?.addEventListener('message', listener);
  return () => channel?.removeEventListener('message', listener);
}

const write = async (name: string, secret: string | null) => {
  writeCookie(name, secret);
  channel?.postMessage(name);
};

/**
 * In cookies, because the web server has to know whether a customer is logged in: it redirects guests away from
 * customers' pages.
 */
export const secureStorage: SecureStorage = {
  read: async (name) => readCookie(name),
  write,
  remove: (name) => write(name, null),
};
