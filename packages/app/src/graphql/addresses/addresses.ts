import { graphql, lazyQueryHook, queryHook } from '../graphql';

export const ADDRESSES_QUERY = graphql(`
  query Addresses {
    address_list: me {
      id
      addresses {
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
    }
  }
`);

export const useAddressQuery = queryHook(ADDRESSES_QUERY);
export const useAddressLazyQuery = lazyQueryHook(ADDRESSES_QUERY);
