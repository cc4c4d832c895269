/*
 * Requests deletion without variables, so the document itself doesn't say which consumer is meant;
 * the answer is a message.
 */
import { graphql, mutationHook } from '../graphql';

export const CREATE_CONSUMER_DELETE_REQUEST_MUTATION = graphql(`
  mutation CreateConsumerDeleteRequest {
    createConsumerDeleteRequest {
      message
    }
  }
`);

export const useCreateConsumerDeleteRequestMutation = mutationHook(CREATE_CONSUMER_DELETE_REQUEST_MUTATION);
