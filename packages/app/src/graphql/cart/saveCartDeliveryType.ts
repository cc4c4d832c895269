/*
 * Stores the chosen delivery type for a cart. The address may be omitted, and the reply lists
 * regions with a validity flag and minimum amount for the caller to check.
 */
import { graphql, mutationHook } from '../graphql';

export const SAVE_CART_DELIVERY_TYPE_MUTATION = graphql(`
  mutation SaveCartDeliveryType($storeId: ID!, $deliveryType: CartDeliveryType!, $addressId: ID) {
    saveCartDeliveryType(storeId: $storeId, deliveryType: $deliveryType, addressId: $addressId) {
      availableRegions {
        id
        name
        isValid
        minimumAmount
      }
      message
    }
  }
`);

export const useSaveCartDeliveryTypeMutation = mutationHook(SAVE_CART_DELIVERY_TYPE_MUTATION);
