/*
 * The address fields that the list query and the create mutation share, so both return addresses
 * of one shape; a field added here reaches both.
 */
import { graphql } from '../graphql';

export const CONSUMER_ADDRESS_FRAGMENT = graphql(`
  fragment ConsumerAddressFragment on ConsumerAddress {
    id
    postalCode
    street
    neighborhood
    number
    complement
    type
    city {
      id
      name
      state {
        federativeUnit
      }
    }
    coordinates {
      lat
      lng
    }
    main
  }
`);
