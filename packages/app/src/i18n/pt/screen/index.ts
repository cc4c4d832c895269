/*
 * Assembles the Portuguese texts of all screens into one nested object whose keys form the lookup
 * path, as in screen.address_form.validation.city. The sibling modules export plain objects, and
 * this one maps their camelCase names to snake_case keys. Renaming an export affects only the
 * imports, while renaming a key here breaks each lookup that uses it.
 */
import { config, changePassword, myProfile, notifications, more } from './account';
import { deliveryType, address, addressForm, addressMap, myAddresses } from './address';
import { auth } from './auth';
import { cart } from './cart';
import { checkout } from './checkout';
import { clubScreens } from './clubScreens';
import { storeForms, externalSite } from './contact';
import { home, department } from './home';
import { shoppingLists, shoppingListDetails, clubShoppingListDetails } from './lists';
import { orderHistory, orderDetails } from './orders';
import { pix } from './payment';
import { productDetails, combo } from './products';
import { register } from './register';
import { economizer, greenCoupon, economizerDetails } from './savings';
import { search, barcodeScanner } from './search';
import { unavailable, tutorial, noConnection, update, codePush } from './start';
import { selectStore, selectUnit, storeCity, stores, storeDetails } from './stores';
import { web } from './web';

/**
 * The spread puts the club keys on the top level, so points_main sits beside cart. Position
 * matters if names clash: spread keys replace equal ones listed above, and web, code_push and more
 * would replace equal ones from the spread. An empty clubScreens adds nothing and leaves the other
 * keys as they are.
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
  config,
  order_details: orderDetails,
  change_password: changePassword,
  my_profile: myProfile,
  update,
  economizer,
  external_site: externalSite,
  my_addresses: myAddresses,
  notifications,
  pix,
  green_coupon: greenCoupon,
  barcode_scanner: barcodeScanner,
  combo,
  economizer_details: economizerDetails,
  stores,
  store_details: storeDetails,
  ...clubScreens,
  web,
  code_push: codePush,
  more,
};
