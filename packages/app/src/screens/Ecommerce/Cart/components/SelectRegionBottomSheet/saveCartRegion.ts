/*
 * Declares the mutation that saves a delivery region for a store's cart, and the hook that runs
 * it.
 */
import { graphql, mutationHook } from '~/graphql/graphql';

export const SAVE_CART_REGION_MUTATION = graphql(`
  mutation SaveCartRegion($storeId: ID!, $regionId: ID!, $addressId: ID) {
    saveRegionCart(storeId: $storeId, regionId: $regionId, addressId: $addressId) {
      message
    }
  }
`);

export const useSaveCartRegionMutation = mutationHook(SAVE_CART_REGION_MUTATION);
