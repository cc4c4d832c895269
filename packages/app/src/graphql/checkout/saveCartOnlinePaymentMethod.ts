/*
 * Saves an online payment method for the cart; unlike the offline mutation, it takes no changeFor
 * amount.
 */
import { graphql, mutationHook } from '../graphql';

export const SAVE_CART_ONLINE_PAYMENT_METHOD_MUTATION = graphql(`
  mutation SaveCartOnlinePaymentMethod($storeId: ID!, $paymentMethodId: ID!) {
    saveCartOnlinePaymentMethod(storeId: $storeId, paymentMethodId: $paymentMethodId) {
      message
    }
  }
`);

export const useSaveCartOnlinePaymentMethodMutation = mutationHook(SAVE_CART_ONLINE_PAYMENT_METHOD_MUTATION);
