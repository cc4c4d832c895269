/*
 * Maps the club's screens to lazily loaded components, grouped by feature. Each entry gives
 * `lazyScreen` a function that imports one module and picks a named export from it, so
 * `lazyScreen` decides when that module loads. Importing this map therefore doesn't by itself pull
 * in the screens' modules.
 */
import { lazyScreen } from '~/screens/lazyScreen';

/**
 * Each path is written out as a literal because the bundler has to find the modules without
 * running the code; a path put together at run time wouldn't work. The key and the export may
 * differ: `ShoppingListDetails` picks `ClubShoppingListDetails`. `Offers` and `ActivatableOffers`
 * are two exports of one module, which is evaluated once and shared by both. Renaming an export
 * means changing its entry here too.
 */
export const ClubScreens = {
  Cashback: {
    Main: lazyScreen(async () => (await import('./Cashback/Cashback')).Cashback),
    Activation: lazyScreen(async () => (await import('./Cashback/CashbackActivation')).CashbackActivation),
    Tutorial: lazyScreen(async () => (await import('./Cashback/CashbackTutorial')).CashbackTutorial),
  },
  Economizer: {
    Main: lazyScreen(async () => (await import('./Economizer/Economizer')).Economizer),
    Details: lazyScreen(async () => (await import('./Economizer/EconomizerDetails')).EconomizerDetails),
  },
  Flyers: {
    Main: lazyScreen(async () => (await import('./Flyers/Flyers')).Flyers),
    Details: lazyScreen(async () => (await import('./Flyers/FlyerDetails')).FlyerDetails),
  },
  Home: lazyScreen(async () => (await import('./Home/ClubHome')).ClubHome),
  Offers: lazyScreen(async () => (await import('./Offers/Offers')).Offers),
  ActivatableOffers: lazyScreen(async () => (await import('./Offers/Offers')).ActivatableOffers),
  ProductOfferDetails: lazyScreen(
    async () => (await import('./OfferDetails/ProductOfferDetails')).ProductOfferDetails,
  ),
  Points: {
    Main: lazyScreen(async () => (await import('./Points/Points')).Points),
    History: lazyScreen(async () => (await import('./Points/PointsHistory')).PointsHistory),
    Tutorial: lazyScreen(async () => (await import('./Points/PointsTutorial')).PointsTutorial),
    VoucherActivation: lazyScreen(async () => (await import('./Points/VoucherActivation')).VoucherActivation),
  },
  Raffle: {
    Main: lazyScreen(async () => (await import('./Raffle/Raffle')).Raffle),
    Detail: lazyScreen(async () => (await import('./Raffle/RaffleDetail')).RaffleDetail),
    RulesWebView: lazyScreen(async () => (await import('./Raffle/RaffleRulesWebView')).RaffleRulesWebView),
  },
  SelectUnit: lazyScreen(async () => (await import('./SelectUnit/SelectUnit')).SelectUnit),
  ShoppingListDetails: lazyScreen(
    async () => (await import('./ShoppingListDetails/ShoppingListDetails')).ClubShoppingListDetails,
  ),
  Coupons: {
    History: lazyScreen(async () => (await import('./Coupons/CouponsHistory')).CouponsHistory),
    Wallet: lazyScreen(async () => (await import('./Coupons/CouponWallet')).CouponWallet),
    Register: lazyScreen(async () => (await import('./Coupons/CouponRegister')).CouponRegister),
    Details: lazyScreen(async () => (await import('./Coupons/CouponDetails')).CouponDetails),
  },
};
