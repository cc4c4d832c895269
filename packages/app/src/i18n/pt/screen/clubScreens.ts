/*
 * Gathers the cashback, club, coupon, points and raffle texts into one object, renaming the
 * camelCase exports to snake_case keys. index.ts then spreads that object, so each key becomes a
 * direct child of screen.
 */
import { cashbackTutorial, cashbackMain, cashbackActivation } from './cashback';
import { clubHome, clubSales, clubOffersActivatable, flyers } from './club';
import { couponsWallet, couponDetails, couponRegister, couponsHistory } from './coupons';
import { pointsTutorial, pointsMain, voucherActivation, pointsHistory } from './points';
import { raffle, raffleDetails, raffleProducts } from './raffle';

/**
 * clubScreens.site.ts exports the same name as an empty object, so code that runs with that
 * variant finds none of these keys. New keys must also differ from those index.ts lists itself.
 */
export const clubScreens = {
  club_home: clubHome,
  club_sales: clubSales,
  club_offers_activatable: clubOffersActivatable,
  flyers,
  cashback_tutorial: cashbackTutorial,
  cashback_main: cashbackMain,
  cashback_activation: cashbackActivation,
  points_tutorial: pointsTutorial,
  points_main: pointsMain,
  voucher_activation: voucherActivation,
  points_history: pointsHistory,
  raffle,
  raffle_details: raffleDetails,
  raffle_products: raffleProducts,
  coupons_wallet: couponsWallet,
  coupon_details: couponDetails,
  coupon_register: couponRegister,
  coupons_history: couponsHistory,
};
