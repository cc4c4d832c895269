import type * as phone from './siteCookies';

/** A browser doesn't let the app change another site's cookies. The app's own must stay. */
export const siteCookies: typeof phone.siteCookies = {
  set: async () => {},
  clear: async () => {},
};
