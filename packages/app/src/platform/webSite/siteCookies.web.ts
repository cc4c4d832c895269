import type { siteCookies as OnPhones } from './siteCookies';

/** A browser keeps each site's cookies away from other pages. This page's own are no site's, and stay. */
export const siteCookies: typeof OnPhones = {
  set: async () => {},
  clear: async () => {},
};
