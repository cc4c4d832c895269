import type { VariablesOf } from 'gql.tada';
import type { GET_ALL_STORES_QUERY } from '~/graphql/stores/getAllStores';

/** Values of the route, which come as numbers or as texts. */
export interface StoresParams {
  type?: 'coord' | 'postalCode';
  latitude?: number | string;
  longitude?: number | string;
  postalCode?: string;
  firstTime?: 'true' | 'false';
}

/** The stores that serve a position or a postal code; without either, those where goods can be picked up. */
export function storesToAskFor({ type, latitude, longitude, postalCode }: StoresParams) {
  const point = { lat: Number(latitude ?? 0), lng: Number(longitude ?? 0) };
  // an address that has no position comes with 0
  const hasPoint = type === 'coord' || (type === 'postalCode' && String(latitude ?? '').length > 1);
  return {
    pickup: true,
    coordinates: hasPoint ? point : null,
    postalCode: type === 'postalCode' ? (postalCode ?? '') : null,
  } satisfies VariablesOf<typeof GET_ALL_STORES_QUERY>;
}
