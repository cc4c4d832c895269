/*
 * Fulfils `Push` without doing anything, so callers need no separate path for browsers.
 */
import type { Push } from './types';

const never = () => () => {};

/** Browsers get no push messages. */
export const push: Push = {
  askPermission: async () => false,
  readToken: async () => '',
  show: async () => {},
  clear: async () => {},
  onMessage: never,
  onPress: never,
  onOpen: never,
};
