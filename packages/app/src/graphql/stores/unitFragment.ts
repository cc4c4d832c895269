/*
 * Defines the unit fields that GetUnits spreads. Here address is a plain value, and its parts are
 * in address_components.
 */
import type { ResultOf } from 'gql.tada';
import { graphql } from '../graphql';

/**
 * Unlike a Store's coordinates, location.coordinates has no lat and lng fields.
 */
export const UNIT_FRAGMENT = graphql(`
  fragment UnitFragment on Unit {
    _id
    address
    ecommerce_id
    id_erp
    mobile
    name
    address_components {
      city
      city_name
      complement
      federative_unit
      federative_unit_name
      neighborhood
      number
      postal_code
      street
    }
    location {
      coordinates
      type
    }
  }
`);

export type Unit = ResultOf<typeof UNIT_FRAGMENT>;
