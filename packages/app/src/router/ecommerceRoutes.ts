/*
 * Lists the shop's routes, from browsing and the cart to payment and past orders, each as a screen
 * with its header settings. The route home is both the app's usual opening screen and the first
 * button of the bottom bar where there is a shop.
 */
import { EcommerceScreens } from '~/screens/Ecommerce/EcommerceScreens';
import { logo, primary, routesOf } from './routes';

/**
 * The steps of the checkout are grouped in one object; its first step has the plain route name
 * checkout.
 */
const { Checkout } = EcommerceScreens;

/**
 * When a route opens as a tab, TabNavigator replaces the title given here with the tab's own. home
 * and department don't set showHeader, so no header is shown above them. address_map has no
 * settings at all, which also means no header and an empty title.
 */
export const ecommerceRoutes = routesOf({
  address: [EcommerceScreens.Address, { title: ' ', showHeader: true }],
  address_form: [EcommerceScreens.AddressForm, { title: ' ', showHeader: true }],
  address_map: [EcommerceScreens.AddressMap, {}],
  barcode_scanner: [EcommerceScreens.BarcodeScanner, { title: 'screen.barcode_scanner.title', ...primary }],
  cart: [EcommerceScreens.Cart, { title: 'screen.cart.title', ...primary }],
  checkout: [Checkout.ScheduleDate, { title: 'screen.checkout.schedule_date.title', ...primary }],
  checkout_payment_method: [
    Checkout.PaymentMethod,
    { title: 'screen.checkout.payment_method.title', ...primary },
  ],
  checkout_summary: [Checkout.Summary, { title: 'screen.checkout.summary.title', ...primary }],
  combo: [EcommerceScreens.Combo, { title: ' ', showHeader: true }],
  delivery_type: [EcommerceScreens.DeliveryType, { title: ' ', showHeader: true }],
  department: [EcommerceScreens.Departments, { title: 'component.menu.department' }],
  home: [EcommerceScreens.Home, { title: 'component.menu.ecommerce' }],
  orders: [EcommerceScreens.OrderHistory, { title: 'screen.order_history.title', ...primary }],
  order_details: [EcommerceScreens.OrderDetails, { title: 'screen.order_details.title', ...primary }],
  pix: [EcommerceScreens.Pix, { title: 'screen.pix.title', ...primary }],
  product_details: [EcommerceScreens.ProductDetails, { title: ' ', showHeader: true }],
  search: [EcommerceScreens.Search, logo],
  select_store: [EcommerceScreens.SelectStore, { title: ' ', showHeader: true }],
  shopping_list_details: [
    EcommerceScreens.ShoppingListDetails,
    { title: 'screen.shopping_list_details.title', ...primary },
  ],
});
