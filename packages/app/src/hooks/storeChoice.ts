import { CartDeliveryType } from '../graphql/enums';
import type { RouteName } from '../utils/routeNames';

type Company = {
  [
    switchName in
      | 'hasStoresWithDelivery'
      | 'hasStoresWithPickUp'
      | 'useGooglePlaces'
      | 'filterByGeoLocalization'
  ]?: boolean | null;
};

interface StoreChoice {
  route: RouteName;
  params: object;
  /** Set where the retailer offers only one way to get the goods. */
  deliveryType?: CartDeliveryType;
}

/** Where a customer without a store goes to choose one; null where there is none to choose. */
export function storeChoice(company?: Company | null): StoreChoice | null {
  const { hasStoresWithDelivery, hasStoresWithPickUp, useGooglePlaces, filterByGeoLocalization } =
    company ?? {};
  const searchesPlaces = useGooglePlaces && filterByGeoLocalization;

  if (hasStoresWithDelivery && hasStoresWithPickUp) return { route: 'delivery_type', params: {} };
  if (hasStoresWithDelivery) {
    return searchesPlaces
      ? { route: 'address', params: { deliveryType: 'receive_at_home' }, deliveryType: 'DELIVERY' }
      : { route: 'address_form', params: {}, deliveryType: 'DELIVERY' };
  }
  if (hasStoresWithPickUp) {
    return searchesPlaces
      ? { route: 'address', params: { deliveryType: 'receive_in_store' }, deliveryType: 'PICK_UP' }
      : { route: 'select_store', params: {}, deliveryType: 'PICK_UP' };
  }
  return null;
}
