import { lazyScreen } from '~/screens/lazyScreen';
import { HomeScreen } from './Home/Home';

export const EcommerceScreens = {
  Address: lazyScreen(async () => (await import('./AddressSearch/AddressSearch')).AddressSearch),
  AddressForm: lazyScreen(async () => (await import('./AddressEdit/AddressEditScreen')).AddressEditScreen),
  AddressMap: lazyScreen(async () => (await import('./AddressMap/AddressMap')).AddressMap),
  BarcodeScanner: lazyScreen(async () => (await import('./BarcodeScanner/BarcodeScanner')).BarcodeScanner),
  Cart: lazyScreen(async () => (await import('./Cart/Cart')).CartScreenRoot),
  Checkout: {
    Summary: lazyScreen(async () => (await import('./Checkout/CartSummary/CartSummary')).CartSummary),
    ScheduleDate: lazyScreen(async () => (await import('./Checkout/ScheduleDate/ScheduleDate')).ScheduleDate),
    PaymentMethod: lazyScreen(
      async () => (await import('./Checkout/PaymentMethod/PaymentMethod')).PaymentMethod,
    ),
  },
  Combo: lazyScreen(async () => (await import('./Combo/Combo')).Combo),
  DeliveryType: lazyScreen(async () => (await import('./DeliveryType/DeliveryType')).DeliveryType),
  Departments: lazyScreen(async () => (await import('./Departments/Departments')).DepartmentsScreen),
  Home: HomeScreen, // not lazy, because the shop opens with it
  OrderDetails: lazyScreen(async () => (await import('./OrderDetails/OrderDetails')).OrderDetails),
  OrderHistory: lazyScreen(async () => (await import('./OrderHistory/OrderHistory')).OrderHistory),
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
