/*
 * Lists the club's routes by name, each as a pair of a screen component and its header settings.
 * These settings are the ones that headerOptions reads, both for the main stack and for a tab. A
 * key is also the name by which the rest of the app reaches the screen, such as club_home in
 * initialRouteOf and in the menus.
 */
import { ClubScreens } from '~/screens/Club/ClubScreens';
import { logo, primary, routesOf } from './routes';

/**
 * These are groups of screens, not screens, so an entry needs a member such as Points.Main.
 */
const { Cashback, Coupons, Economizer, Flyers, Points, Raffle } = ClubScreens;

/**
 * headerRight is the name of a route that the button in the header opens, so points_tutorial has
 * to remain a route; that screen itself has no such button. A header shows only if showHeader is
 * set, directly or by a spread preset. The coupon screens that set both showAsModal and showHeader
 * slide up and can be swiped down again. A blank title, as for select_unit, leaves the header
 * without a heading.
 */
export const clubRoutes = routesOf({
  cashback: [Cashback.Main, { title: 'screen.cashback_main.title', ...primary }],
  cashback_activation: [Cashback.Activation, { title: 'screen.cashback_activation.title', ...primary }],
  cashback_tutorial: [Cashback.Tutorial, { title: 'screen.cashback_tutorial.title', ...primary }],
  club_home: [ClubScreens.Home, { title: 'component.menu.club', noHeaderLeft: true }],
  club_shopping_list_details: [
    ClubScreens.ShoppingListDetails,
    { title: 'screen.club_shopping_list_details.title', ...primary },
  ],
  economizer: [Economizer.Main, { title: '', ...logo }],
  economizer_details: [Economizer.Details, { title: '', ...logo }],
  flyer_screen: [Flyers.Main, { title: 'screen.flyers.title', ...primary }],
  flyer_details: [Flyers.Details, { title: 'screen.flyers.title', ...primary }],
  club_offers: [ClubScreens.Offers, logo],
  offers_activated: [ClubScreens.ActivatableOffers, logo],
  offers_product_details: [ClubScreens.ProductOfferDetails, { ...logo, ...primary }],
  points: [Points.Main, { title: 'screen.points_main.title', headerRight: 'points_tutorial', ...primary }],
  points_history: [
    Points.History,
    { title: 'screen.points_history.title', headerRight: 'points_tutorial', ...primary },
  ],
  points_tutorial: [Points.Tutorial, { title: 'screen.points_tutorial.title', ...primary }],
  voucher_activation: [
    Points.VoucherActivation,
    { title: 'screen.voucher_activation.title', headerRight: 'points_tutorial', ...primary },
  ],
  raffle: [Raffle.Main, { title: 'screen.raffle.title', ...primary }],
  raffle_detail: [Raffle.Detail, { title: 'screen.raffle.title', ...primary }],
  raffle_rules_web_view: [Raffle.RulesWebView, { title: 'screen.raffle.web_view.title', ...primary }],
  select_unit: [ClubScreens.SelectUnit, { title: ' ', showHeader: true }],
  coupons_wallet: [Coupons.Wallet, logo],
  coupons_history: [Coupons.History, logo],
  coupon_details: [
    Coupons.Details,
    { title: 'screen.coupon_details.title', showHeader: true, showAsModal: true },
  ],
  coupons_register: [
    Coupons.Register,
    { title: 'screen.coupon_register.title', showHeader: true, showAsModal: true },
  ],
});
