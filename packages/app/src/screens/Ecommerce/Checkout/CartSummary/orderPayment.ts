import type { LocalFields } from '~/client/localState';
import type { Cart } from '~/rules/product';
import { masks } from '~/utils/masks';

type HeldCards = Pick<LocalFields, 'cardResponse' | 'tokenizedCard'>;

/** What of the held cards goes with an order: nothing, unless it is paid with one. */
export function orderPayment(
  { paymentType, onlinePaymentMethod }: Pick<Cart, 'paymentType' | 'onlinePaymentMethod'>,
  { cardResponse, tokenizedCard }: Partial<HeldCards>,
) {
  const isOnline = paymentType === 'ONLINE';
  if (isOnline && onlinePaymentMethod === 'CREDIT_CARD' && tokenizedCard) {
    const { id, securityCode, installments } = tokenizedCard;
    return { card: null, installments, tokenizedCard: { id, securityCode } };
  }
  const isCard = onlinePaymentMethod === 'CREDIT_CARD' || onlinePaymentMethod === 'DEBIT_CARD';
  if (!isOnline || !isCard || !cardResponse) return { card: null, installments: null, tokenizedCard: null };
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
