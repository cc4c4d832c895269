import type { siteCookies as OnPhones } from './siteCookies';

/** A browser doesn't let the app change another site's cookies. The app's own must stay. */
export const siteCookies: typeof OnPhones = {
  set: async () => {},
  clear: async () => {},
};
