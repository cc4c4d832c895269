import type { VariablesOf } from 'gql.tada';
import type { GET_ALL_STORES_QUERY } from '~/graphql/stores/getAllStores';
import type { ParamsOf } from '~/navigation/routeParams';

export type StoresParams = ParamsOf<'select_store'>;

/** The query variables for the stores that serve a position or a postal code, or else for all where one can pick up. */
export function storesVariables({ type, latitude, longitude, postalCode }: StoresParams) {
  const point = { lat: Number(latitude ?? 0), lng: Number(longitude ?? 0) };
  // an address without a position has 0 for it
  const hasPoint = type === 'coord' || (type === 'postalCode' && String(latitude ?? '').length > 1);
  return {
    pickup: true,
    coordinates: hasPoint ? point : null,
    postalCode: type === 'postalCode' ? (postalCode ?? '') : null,
  } satisfies VariablesOf<typeof GET_ALL_STORES_QUERY>;
}
