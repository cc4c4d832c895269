import CookieManager from '@preeternal/react-native-cookie-manager';

/**
 * On iPhones, web views have a separate cookie store. The app's own session isn't in cookies, so clearing them is safe.
 */
const ofWebViews = { iosCookieStore: 'webKit' } as const;

/** The cookies of the websites that `WebSite` shows. */
export const siteCookies = {
  set: async (address: string, name: string, value: string) =>
    void (await CookieManager.set(address, { name, value, path: '/' }, ofWebViews)),

  clear: async () => void (await CookieManager.clearAll(ofWebViews)),
};
