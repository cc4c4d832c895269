import { lazyScreen } from '../lazyScreen';
import { ComingSoon } from './ComingSoon/ComingSoon';
import { FirstStart, FirstUnit } from './ComingSoon/FirstPlace';

export const CoreScreens = {
  Auth: ComingSoon,
  ChangePassword: ComingSoon,
  CodePush: lazyScreen(async () => (await import('./Test/Test')).Test),
  Config: ComingSoon,
  ContactUs: ComingSoon,
  ExternalSite: ComingSoon,
  GreenCoupon: ComingSoon,
  MyAddresses: ComingSoon,
  MyProfile: ComingSoon,
  Notifications: ComingSoon,
  Register: ComingSoon,
  SelectStore: FirstUnit,
  ShoppingLists: ComingSoon,
  Tutorial: FirstStart,
  Unavailable: lazyScreen(async () => (await import('./Unavailable/Unavailable')).Unavailable),
  Update: lazyScreen(async () => (await import('./Update/Update')).Update),
  WorkUs: ComingSoon,
  Stores: { Details: ComingSoon, Map: ComingSoon },
};
