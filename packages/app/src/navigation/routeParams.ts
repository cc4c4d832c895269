import type { CustomUrlType, ProductSortByType } from '~/graphql/enums';
import type { RouteName } from './routeNames';

/** "true" while the customer is choosing their first store. */
type FirstTime = { firstTime: string };

/** The texts "true" and "false" count as well. */
type Flag = boolean | string;

/** A part of the address, so that people and search engines can read it. Only the id counts. */
type Named = { slug: string | null };

/**
 * What each route is told by whoever opens it. Any of it can be missing, since the server's menus and, in the
 * storefront, addresses open routes, too. From those and from paths all values arrive as texts.
 */
export interface RouteParams {
  address: FirstTime & { deliveryType: 'receive_at_home' | 'receive_in_store' };
  address_form: FirstTime & {
    /** The saved address to change. */
    id: string;
    origin: 'addressSheet' | 'configuration';
    /** "true" makes it the chosen address. */
    saveOnCache: string;
    /** A place to begin with, as JSON. */
    address: string;
  };
  address_map: FirstTime & { latitude: number | string; longitude: number | string };
  auth: {
    /** Whether to return to the screen that asked for the login. */
    redirecting: Flag;
    /** "contacts" opens the store's contacts first. "recovery" leads to a new password without asking for the old one. */
    form: string;
  };
  barcode_scanner: {
    /** Whether the customer types the code. */
    typed: Flag;
  };
  cashback_activation: { value: number | string };
  club_offers: {
    type: 'personalized' | 'general' | 'activatable';
    /** Any text opens the list with only the offers that give cashback. */
    cashback: string;
  };
  club_shopping_list_details: { id: string; list_name: string };
  combo: Named & { id: string };
  coupon_details: {
    /** The coupon's `benefitId`. */
    id: string;
    /** Whether to ask at once if the coupon shall be deactivated. */
    inactivation: Flag;
  };
  delivery_type: FirstTime;
  economizer_details: { id: string };
  external_site: {
    /** The site's address, unless the gateway gives one for `customUrl`. */
    uri: string | null;
    /** A partner whose site can log the customer in. */
    customUrl: CustomUrlType | null;
  };
  flyer_details: { id: string };
  how_app_works: {
    /** False when the settings open the slides again. */
    firstTime: Flag;
    /** Opens the last slide. */
    lastStep: Flag;
  };
  my_profile: { redirect: RouteName };
  offers_product_details: {
    id: string;
    /** The `type` of the list that has opened the offer. */
    cardType: string;
  };
  order_details: {
    id: string;
    /** The tab that going back opens, "home" or "/home". Set after a purchase, whose steps must not open again. */
    next: string;
  };
  pix: {
    /** The order's id. */
    id: string;
    /** Set if an order's pay button has opened the screen. Leaving it then goes back to the button. */
    back: string;
  };
  product_details: Named & { id: string };
  raffle_detail: { id: string };
  raffle_rules_web_view: { url: string };
  register: { type: string; username: string };
  search: Named & {
    q: string;
    departmentId: string;
    subdepartmentId: string;
    sortBy: ProductSortByType;
    /** A text can contain several ids, separated by commas. */
    brandIds: string | readonly string[];
    slugPage: string;
    minimumPrice: number | string;
    maximumPrice: number | string;
  };
  select_store: FirstTime & {
    type: 'coord' | 'postalCode';
    latitude: number | string;
    longitude: number | string;
    postalCode: string;
  };
  select_store_new: {
    /** Whether to select the unit that the customer chose last for a flag, without asking again. */
    autoSelectStore: Flag;
    /** Whether a swipe closes the screen. */
    gestureEnabled: Flag;
  };
  select_unit: FirstTime;
  shopping_list_details: { id: string; list_name: string };
  store_details: { id: string };
  tab_menu: { screen: `tab_${string}` };
  voucher_activation: { id: string; points: string; money: string; expiration: string | null };
}

/** The parameters of a route; a route without an entry has none. */
export type ParamsOf<Name extends RouteName> = Name extends keyof RouteParams
  ? Partial<RouteParams[Name]>
  : Partial<Record<string, never>>;

export const isOn = (flag: Flag | undefined) => flag === true || flag === 'true';
