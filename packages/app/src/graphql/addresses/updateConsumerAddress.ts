/*
 * Updates an address; the answer holds only a message, not the changed fields, so callers must
 * read those separately.
 */
import { graphql, mutationHook } from '../graphql';

export const UPDATE_CONSUMER_ADDRESS_MUTATION = graphql(`
  mutation UpdateConsumerAddress($data: ConsumerAddressUpdateInput!) {
    updateConsumerAddress(data: $data) {
      message
    }
  }
`);

export const useUpdateConsumerAddressMutation = mutationHook(UPDATE_CONSUMER_ADDRESS_MUTATION);
