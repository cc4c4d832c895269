/*
 * Turns a store's cart into an order. The items are not sent, so the server works from the cart it
 * holds.
 */
import { graphql, mutationHook } from '../graphql';

/**
 * card and tokenizedCard are both nullable, so the document itself accepts either, both or
 * neither.
 */
export const CREATE_CART_ORDER_MUTATION = graphql(`
  mutation CreateCartOrder(
    $storeId: ID!
    $sessionId: String!
    $card: CardInput
    $installments: Int
    $receiptDocumentNo: String
    $receiptAddress: String
    $tokenizedCard: TokenizedCardInput
  ) {
    createCartOrder(
      storeId: $storeId
      sessionId: $sessionId
      card: $card
      installments: $installments
      receiptDocumentNo: $receiptDocumentNo
      receiptAddress: $receiptAddress
      tokenizedCard: $tokenizedCard
    ) {
      copyAndPasteLink
      message
      orderId
      qrcode
      redirectUrl
    }
  }
`);

export const useCreateCartOrderMutation = mutationHook(CREATE_CART_ORDER_MUTATION);
