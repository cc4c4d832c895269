/*
 * Asks which delivery types a store's cart can use, each with its minimum price; the address may
 * be left out.
 */
import { graphql, queryHook } from '../graphql';

export const CART_DELIVERY_TYPES_QUERY = graphql(`
  query CartDeliveryTypes($storeId: ID!, $addressId: ID) {
    cartDeliveryTypes(storeId: $storeId, addressId: $addressId) {
      deliveryTypes {
        deliveryType
        minPrice
      }
    }
  }
`);

export const useCartDeliveryTypesQuery = queryHook(CART_DELIVERY_TYPES_QUERY);
