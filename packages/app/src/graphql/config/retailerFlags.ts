/*
 * Fetches the list of retailer flags for components, through a hook without required options.
 */
import { graphql, queryHook } from '../graphql';

export const RETAILER_FLAGS_QUERY = graphql(`
  query RetailerFlags {
    retailerFlags {
      default
      id
      logoSelectorRetailerFlag
      name
    }
  }
`);

export const useRetailerFlagsQuery = queryHook(RETAILER_FLAGS_QUERY);
