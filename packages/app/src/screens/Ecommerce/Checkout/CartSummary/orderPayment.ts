import type { PurchaseCards } from '~/contexts/session/purchaseCards';
import type { Cart } from '~/rules/product';
import { masks } from '~/utils/masks';

const none = { card: null, installments: null, tokenizedCard: null };

/**
 * Returns the card data to send with an order. All of it is null if the order isn't paid by card. Undefined means that
 * the card is missing: cards are kept only in memory, so a reload loses them.
 */
export function orderPayment(
  { paymentType, onlinePaymentMethod }: Pick<Cart, 'paymentType' | 'onlinePaymentMethod'>,
  { cardResponse, tokenizedCard }: Partial<PurchaseCards>,
) {
  const isCard = onlinePaymentMethod === 'CREDIT_CARD' || onlinePaymentMethod === 'DEBIT_CARD';
  if (paymentType !== 'ONLINE' || !isCard) return none;
  if (onlinePaymentMethod === 'CREDIT_CARD' && tokenizedCard) {
    const { id, securityCode, installments } = tokenizedCard;
    return { card: null, installments, tokenizedCard: { id, securityCode } };
  }
  if (cardResponse?.type.toUpperCase() !== onlinePaymentMethod) return undefined;
  const { card, installments } = cardResponse;
  return {
    card: {
      ...card,
      cardNumber: masks.onlyNumbers(card.cardNumber),
      holderDocument: masks.onlyNumbers(card.holderDocument),
    },
    installments,
    tokenizedCard: null,
  };
}
