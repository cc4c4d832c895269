/*
 * Validates a card for a store's cart, with an optional saveCard flag; the outcome arrives as a
 * code and message.
 */
import { graphql, mutationHook } from '../graphql';

export const VALIDATE_CARD_MUTATION = graphql(`
  mutation ValidateCard($storeId: ID!, $saveCard: Boolean, $card: CardInput) {
    validateCartCard(storeId: $storeId, saveCard: $saveCard, card: $card) {
      code
      message
    }
  }
`);

export const useValidateCardMutation = mutationHook(VALIDATE_CARD_MUTATION);
