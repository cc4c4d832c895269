import { ComingSoon } from '../Core/ComingSoon/ComingSoon';
import { lazyScreen } from '../lazyScreen';
import { HomeScreen } from './Home/Home';

export const EcommerceScreens = {
  Address: lazyScreen(async () => (await import('./Address/AddressScreen')).Address),
  AddressForm: lazyScreen(async () => (await import('./AddressForm/AddressEditScreen')).AddressEditScreen),
  AddressMap: lazyScreen(async () => (await import('./AddressMap/AddressMap')).AddressMap),
  BarcodeScanner: ComingSoon,
  Cart: ComingSoon,
  Checkout: { Summary: ComingSoon, ScheduleDate: ComingSoon, PaymentMethod: ComingSoon },
  Combo: ComingSoon,
  DeliveryType: lazyScreen(async () => (await import('./DeliveryType/DeliveryType')).DeliveryType),
  Departments: ComingSoon,
  Home: HomeScreen, // the shop's first page
  OrderDetails: ComingSoon,
  OrderHistory: ComingSoon,
  Pix: ComingSoon,
  ProductDetails: ComingSoon,
  Search: ComingSoon,
  SelectStore: lazyScreen(async () => (await import('./SelectStore/SelectStore')).StoresComponent),
  ShoppingListDetails: ComingSoon,
};
