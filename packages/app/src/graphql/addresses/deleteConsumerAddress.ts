/*
 * Deletes an address by its id; the answer holds only a message, so the remaining addresses must
 * be read separately.
 */
import { graphql, mutationHook } from '../graphql';

export const DELETE_CONSUMER_ADDRESS_MUTATION = graphql(`
  mutation DeleteConsumerAddress($addressId: String!) {
    deleteConsumerAddress(addressId: $addressId) {
      message
    }
  }
`);

export const useDeleteConsumerAddressMutation = mutationHook(DELETE_CONSUMER_ADDRESS_MUTATION);
