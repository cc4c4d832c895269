import { ComingSoon } from '../Core/ComingSoon/ComingSoon';
import { FirstStore } from '../Core/ComingSoon/FirstPlace';

export const EcommerceScreens = {
  Address: FirstStore,
  AddressForm: FirstStore,
  AddressMap: ComingSoon,
  BarcodeScanner: ComingSoon,
  Cart: ComingSoon,
  Checkout: { Summary: ComingSoon, ScheduleDate: ComingSoon, PaymentMethod: ComingSoon },
  Combo: ComingSoon,
  DeliveryType: FirstStore,
  Departments: ComingSoon,
  Home: ComingSoon,
  OrderDetails: ComingSoon,
  OrderHistory: ComingSoon,
  Pix: ComingSoon,
  ProductDetails: ComingSoon,
  Search: ComingSoon,
  SelectStore: FirstStore,
  ShoppingListDetails: ComingSoon,
};
