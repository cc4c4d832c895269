/*
 * Reads units by optional filter, type and retailer flag. Note that just $unitType is renamed, to
 * unit_type, on its way to the server.
 */
import { graphql, lazyQueryHook, queryHook } from '../graphql';
import { UNIT_FRAGMENT } from './unitFragment';

export const GET_UNITS_QUERY = graphql(
  `
    query GetUnits($filter: String, $unitType: UnitType, $retailerFlagId: String) {
      units(filter: $filter, unit_type: $unitType, retailerFlagId: $retailerFlagId) {
        ...UnitFragment
      }
    }
  `,
  [UNIT_FRAGMENT],
);

export const useGetUnitsQuery = queryHook(GET_UNITS_QUERY);
export const useGetUnitsLazyQuery = lazyQueryHook(GET_UNITS_QUERY);
