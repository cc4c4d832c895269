import type { Push } from './types';

const never = () => () => {};

/** Nothing is pushed to a browser, so there is nothing to ask for either. */
export const push: Push = {
  askPermission: async () => false,
  readToken: async () => '',
  show: async () => {},
  clear: async () => {},
  onMessage: never,
  onPress: never,
  onOpen: never,
};
