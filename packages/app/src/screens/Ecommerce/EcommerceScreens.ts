/*
 * Gathers the shop's screens in one object, with those of the checkout in a group of their own.
 * Except for the home, each is wrapped by lazyScreen around a dynamic import, so its code isn't
 * loaded together with this module. Some screens also pass a placeholder, which is optional.
 */
import { lazyScreen } from '~/screens/lazyScreen';
import { placeholders } from '~/screens/placeholders';
import { HomeScreen } from './Home/Home';

/**
 * Each import stands inside a function, because outside one it would start as soon as this module
 * loads. The path has to be written out as a literal for the bundler to find the module. The
 * function picks the component by its exported name, which may differ from the key here: Cart
 * takes CartScreenRoot, and SelectStore takes StoresComponent. Importing one of these screens
 * directly elsewhere at start-up would load its code early after all.
 */
export const EcommerceScreens = {
  Address: lazyScreen(async () => (await import('./AddressSearch/AddressSearch')).AddressSearch),
  AddressForm: lazyScreen(
    async () => (await import('./AddressEdit/AddressEditScreen')).AddressEditScreen,
    placeholders.form,
  ),
  AddressMap: lazyScreen(async () => (await import('./AddressMap/AddressMap')).AddressMap),
  BarcodeScanner: lazyScreen(async () => (await import('./BarcodeScanner/BarcodeScanner')).BarcodeScanner),
  Cart: lazyScreen(async () => (await import('./Cart/Cart')).CartScreenRoot, placeholders.cart),
  Checkout: {
    Summary: lazyScreen(
      async () => (await import('./Checkout/CartSummary/CartSummary')).CartSummary,
      placeholders.summary,
    ),
    ScheduleDate: lazyScreen(
      async () => (await import('./Checkout/ScheduleDate/ScheduleDate')).ScheduleDate,
      placeholders.schedule,
    ),
    PaymentMethod: lazyScreen(
      async () => (await import('./Checkout/PaymentMethod/PaymentMethod')).PaymentMethod,
      placeholders.payment,
    ),
  },
  Combo: lazyScreen(async () => (await import('./Combo/Combo')).Combo),
  DeliveryType: lazyScreen(async () => (await import('./DeliveryType/DeliveryType')).DeliveryType),
  Departments: lazyScreen(async () => (await import('./Departments/Departments')).DepartmentsScreen),
  Home: HomeScreen, // not lazy, because the shop opens with it
  OrderDetails: lazyScreen(async () => (await import('./OrderDetails/OrderDetails')).OrderDetails),
  OrderHistory: lazyScreen(
    async () => (await import('./OrderHistory/OrderHistory')).OrderHistory,
    placeholders.orders,
  ),
  Pix: lazyScreen(async () => (await import('./Pix/Pix')).Pix),
  ProductDetails: lazyScreen(
    async () => (await import('./ProductDetails/ProductDetails')).ProductDetailsScreen,
  ),
  Search: lazyScreen(async () => (await import('./Search/Search')).Search),
  SelectStore: lazyScreen(async () => (await import('./SelectStore/SelectStore')).StoresComponent),
  ShoppingListDetails: lazyScreen(
    async () => (await import('./ShoppingListDetails/ShoppingListDetails')).ShoppingListDetails,
  ),
};
