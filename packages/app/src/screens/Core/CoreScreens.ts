/*
 * Gathers the core screens under the names by which the rest of the app can refer to them. Apart
 * from the tutorial, each entry gives `lazyScreen` a function that imports the screen's module and
 * picks one export from it, so the module isn't loaded along with this one. Some entries add a
 * placeholder that suits the layout of the screen, such as a form or rows.
 */
import { lazyScreen } from '~/screens/lazyScreen';
import { placeholders } from '~/screens/placeholders';
import { TutorialComponent } from './Tutorial/Tutorial';

/**
 * A static import of one of these screens at the top would load it at once and undo the delay. The
 * paths must remain literal strings, because the bundler resolves them at build time. Keys and
 * exports may differ: `Auth` takes `AuthScreen`, and `Stores.Map` takes `Stores`. `ContactUs` and
 * `WorkUs` are two exports of one module.
 */
export const CoreScreens = {
  Auth: lazyScreen(async () => (await import('./Auth/Auth')).AuthScreen),
  ChangePassword: lazyScreen(
    async () => (await import('./ChangePassword/ChangePassword')).ChangePassword,
    placeholders.form,
  ),
  CodePush: lazyScreen(async () => (await import('./CodePush/CodePush')).CodePush),
  Config: lazyScreen(async () => (await import('./Config/Config')).Config),
  ContactUs: lazyScreen(async () => (await import('./StoreForms/StoreForm')).ContactUs),
  ExternalSite: lazyScreen(async () => (await import('./ExternalSite/ExternalSite')).ExternalSite),
  GreenCoupon: lazyScreen(
    async () => (await import('./GreenCoupon/GreenCoupon')).GreenCoupon,
    placeholders.greenCoupon,
  ),
  MyAddresses: lazyScreen(
    async () => (await import('./MyAddresses/MyAddresses')).MyAddresses,
    placeholders.rows,
  ),
  MyProfile: lazyScreen(async () => (await import('./MyProfile/MyProfile')).MyProfile, placeholders.form),
  Notifications: lazyScreen(async () => (await import('./Notifications/Notifications')).Notifications),
  Register: lazyScreen(async () => (await import('./Register/Register')).RegisterScreen),
  FlagSelector: lazyScreen(async () => (await import('./FlagSelector/FlagSelector')).FlagSelector),
  ShoppingLists: lazyScreen(
    async () => (await import('./ShoppingLists/ShoppingLists')).ShoppingLists,
    placeholders.rows,
  ),
  Tutorial: TutorialComponent, // not loaded on demand, because new customers see it first
  Unavailable: lazyScreen(async () => (await import('./Unavailable/Unavailable')).Unavailable),
  Update: lazyScreen(async () => (await import('./Update/Update')).Update),
  WorkUs: lazyScreen(async () => (await import('./StoreForms/StoreForm')).WorkUs),
  Stores: {
    Details: lazyScreen(async () => (await import('./Stores/Details/Details')).Details),
    Map: lazyScreen(async () => (await import('./Stores/Map/Stores')).Stores),
  },
};
