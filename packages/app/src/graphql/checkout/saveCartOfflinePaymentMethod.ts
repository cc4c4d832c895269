/*
 * Saves an offline payment method. changeFor is required, so a caller with no change to request
 * must still send a number.
 */
import { graphql, mutationHook } from '../graphql';

export const SAVE_CART_OFFLINE_PAYMENT_METHOD_MUTATION = graphql(`
  mutation SaveCartOfflinePaymentMethod($storeId: ID!, $paymentMethodId: ID!, $changeFor: Float!) {
    saveCartOfflinePaymentMethod(
      storeId: $storeId
      paymentMethodId: $paymentMethodId
      changeFor: $changeFor
    ) {
      message
    }
  }
`);

export const useSaveCartOfflinePaymentMethodMutation = mutationHook(
  SAVE_CART_OFFLINE_PAYMENT_METHOD_MUTATION,
);
