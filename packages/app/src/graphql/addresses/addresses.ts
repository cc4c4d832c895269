/*
 * Reads the consumer's saved addresses, with one document shared by an ordinary query hook and a
 * lazy one.
 */
import { graphql, lazyQueryHook, queryHook } from '../graphql';
import { CONSUMER_ADDRESS_FRAGMENT } from './consumerAddressFragment';

/**
 * The alias returns me under the name address_list, so callers read address_list.addresses.
 */
export const ADDRESSES_QUERY = graphql(
  `
    query Addresses {
      address_list: me {
        id
        addresses {
          ...ConsumerAddressFragment
        }
      }
    }
  `,
  [CONSUMER_ADDRESS_FRAGMENT],
);

export const useAddressQuery = queryHook(ADDRESSES_QUERY);
export const useAddressLazyQuery = lazyQueryHook(ADDRESSES_QUERY);
