import CookieManager from '@preeternal/react-native-cookie-manager';

/** An iPhone's web views have cookies of their own. The app's session is none: it lies in the phone's safe. */
const ofWebViews = { iosCookieStore: 'webKit' } as const;

/** The cookies of the sites that `WebSite` shows. */
export const siteCookies = {
  set: async (address: string, name: string, value: string) =>
    void (await CookieManager.set(address, { name, value, path: '/' }, ofWebViews)),

  clear: async () => void (await CookieManager.clearAll(ofWebViews)),
};
