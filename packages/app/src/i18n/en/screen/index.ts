/*
 * Collects the texts of the single screens into one screen object, which the locale's index then
 * places under the key screen. The source modules group related screens, yet that grouping is lost
 * here: each constant sits directly under screen, whichever module it came from. A lookup path
 * therefore names the screen and not the module, as in screen.address_form.validation.city.
 */
import { config, changePassword, myProfile, notifications, more } from './account';
import { deliveryType, address, addressForm, addressMap, myAddresses } from './address';
import { auth } from './auth';
import { cart } from './cart';
import { cashbackTutorial, cashbackMain, cashbackActivation } from './cashback';
import { checkout } from './checkout';
import { clubHome, clubSales, clubOffersActivatable, flyers } from './club';
import { storeForms, externalSite } from './contact';
import { home, department } from './home';
import { shoppingLists, shoppingListDetails, clubShoppingListDetails } from './lists';
import { orderHistory, orderDetails } from './orders';
import { pix } from './payment';
import { pointsTutorial, pointsMain, voucherActivation, pointsHistory } from './points';
import { productDetails, combo } from './products';
import { raffle, raffleDetails, raffleProducts } from './raffle';
import { register } from './register';
import { economizer, greenCoupon, economizerDetails } from './savings';
import { search, barcodeScanner } from './search';
import { unavailable, tutorial, noConnection, update, codePush } from './start';
import { selectStore, selectUnit, storeCity, stores, storeDetails } from './stores';
import { web } from './web';

/**
 * Constants are named in camelCase and the lookup keys in snake_case, so multi-word names are
 * mapped by hand, as in delivery_type: deliveryType, while one-word names use the shorthand. The
 * keys on the left are what lookups by path depend on: a constant can be renamed freely if its key
 * stays, but a renamed key breaks each path that uses it. A new screen needs both an import and an
 * entry here to be reachable.
 */
export const screen = {
  unavailable,
  tutorial,
  home,
  delivery_type: deliveryType,
  address,
  address_form: addressForm,
  address_map: addressMap,
  store_forms: storeForms,
  register,
  select_store: selectStore,
  select_unit: selectUnit,
  store_city: storeCity,
  search,
  shopping_lists: shoppingLists,
  shopping_list_details: shoppingListDetails,
  club_shopping_list_details: clubShoppingListDetails,
  order_history: orderHistory,
  cart,
  checkout,
  product_details: productDetails,
  department,
  no_connection: noConnection,
  auth,
  club_home: clubHome,
  club_sales: clubSales,
  club_offers_activatable: clubOffersActivatable,
  config,
  order_details: orderDetails,
  change_password: changePassword,
  my_profile: myProfile,
  update,
  economizer,
  external_site: externalSite,
  my_addresses: myAddresses,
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
  notifications,
  pix,
  green_coupon: greenCoupon,
  barcode_scanner: barcodeScanner,
  combo,
  economizer_details: economizerDetails,
  stores,
  store_details: storeDetails,
  web,
  code_push: codePush,
  more,
};
