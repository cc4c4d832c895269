/*
 * Removes a consumer's card by its token id; the store is required too, and just a message
 * returns.
 */
import { graphql, mutationHook } from '../graphql';

export const REMOVE_CONSUMER_CARD_MUTATION = graphql(`
  mutation RemoveConsumerCard($storeId: ID!, $tokenCreditCardId: ID!) {
    removeConsumerCard(storeId: $storeId, tokenCreditCardId: $tokenCreditCardId) {
      message
    }
  }
`);

export const useRemoveConsumerCardMutation = mutationHook(REMOVE_CONSUMER_CARD_MUTATION);
