import type { CartDeliveryType } from '~/graphql/enums';
import type { RouteName } from '~/navigation/routeNames';

type Switch = 'hasStoresWithDelivery' | 'hasStoresWithPickUp' | 'useGooglePlaces' | 'filterByGeoLocalization';
type Company = Partial<Record<Switch, boolean | null>>;

interface StoreChoice {
  route: RouteName;
  params: object;
  /** Set if the retailer offers only this one. */
  deliveryType?: CartDeliveryType;
}

/** The screen where a customer looks for a store, once the delivery type is known. */
export function storeSearch(deliveryType: CartDeliveryType, company?: Company | null): Required<StoreChoice> {
  const isDelivery = deliveryType === 'DELIVERY';
  if (company?.useGooglePlaces && company.filterByGeoLocalization) {
    const purpose = isDelivery ? 'receive_at_home' : 'receive_in_store';
    return { route: 'address', params: { deliveryType: purpose }, deliveryType };
  }
  return { route: isDelivery ? 'address_form' : 'select_store', params: {}, deliveryType };
}

/** The screen where a customer without a store begins to choose one. Null if there is no store to choose. */
export function storeChoice(company?: Company | null): StoreChoice | null {
  const { hasStoresWithDelivery, hasStoresWithPickUp } = company ?? {};
  if (hasStoresWithDelivery && hasStoresWithPickUp) return { route: 'delivery_type', params: {} };
  if (hasStoresWithDelivery) return storeSearch('DELIVERY', company);
  return hasStoresWithPickUp ? storeSearch('PICK_UP', company) : null;
}
