/*
 * Lists the routes that belong neither to the shop nor to the club, such as signing in, settings
 * and stores. Some of them are where the app can open: initialRouteOf returns unavaliable,
 * how_app_works and select_store_new by these very names, so a key can't be renamed here alone.
 */
import { CoreScreens } from '~/screens/Core/CoreScreens';
import { logo, primary, routesOf } from './routes';

/**
 * Where two presets are spread, a field that both set takes its value from the later one.
 * select_store_new slides up as a modal but sets no showHeader, so stackOptions turns its gesture
 * off and the customer can't swipe the choice away. how_app_works and update have a title but
 * don't ask for a header, so it stays hidden.
 */
export const coreRoutes = routesOf({
  auth: [CoreScreens.Auth, { title: ' ', ...primary }],
  change_password: [CoreScreens.ChangePassword, { title: 'screen.change_password.title', ...primary }],
  code_push: [CoreScreens.CodePush, { title: 'screen.code_push.title', colorStyle: 'primary' }],
  config: [CoreScreens.Config, { title: 'screen.config.title', ...primary }],
  stores: [CoreScreens.Stores.Map, { title: 'screen.stores.title', ...logo, ...primary }],
  store_details: [CoreScreens.Stores.Details, { title: 'screen.stores.title', ...logo, ...primary }],
  contact_us: [CoreScreens.ContactUs, { title: 'screen.store_forms.contact.header_title', showHeader: true }],
  external_site: [CoreScreens.ExternalSite, { title: ' ', ...primary }],
  green_coupon: [CoreScreens.GreenCoupon, { title: 'screen.green_coupon.title', ...primary }],
  my_addresses: [CoreScreens.MyAddresses, { title: 'screen.my_addresses.title', ...primary }],
  my_profile: [CoreScreens.MyProfile, { title: 'screen.my_profile.title', ...primary }],
  notifications: [CoreScreens.Notifications, { title: 'screen.notifications.title', ...primary }],
  register: [CoreScreens.Register, { title: 'screen.register.title', ...primary }],
  select_store_new: [CoreScreens.FlagSelector, { showAsModal: true }],
  shopping_lists: [CoreScreens.ShoppingLists, { title: 'screen.shopping_lists.title', ...primary }],
  how_app_works: [CoreScreens.Tutorial, { title: 'screen.tutorial.title' }],
  unavaliable: [CoreScreens.Unavailable, { title: 'screen.unavailable.title', showHeader: false }],
  update: [CoreScreens.Update, { title: 'screen.update.title' }],
  work_us: [CoreScreens.WorkUs, { title: 'screen.store_forms.work.header_title', showHeader: true }],
});
