import { cacheHelper } from '~/client/cacheHelper';
import { GET_CARD_QUERY, GET_TOKENIZED_CARD, type LocalFields } from '~/client/localState';

export type PurchaseCards = Pick<LocalFields, 'cardResponse' | 'tokenizedCard'>;

/** The cards that the customer has entered for this purchase. */
export const purchaseCards = () => ({
  ...cacheHelper.readQuery(GET_CARD_QUERY),
  ...cacheHelper.readQuery(GET_TOKENIZED_CARD),
});

/** Holds the card that pays for the order, in place of the one before. Called without one, it only drops a saved card. */
export function holdCard({ cardResponse, tokenizedCard = null }: Partial<PurchaseCards> = {}) {
  if (cardResponse) cacheHelper.writeQuery(GET_CARD_QUERY, { cardResponse });
  cacheHelper.writeQuery(GET_TOKENIZED_CARD, { tokenizedCard });
}

export function forgetCards() {
  cacheHelper.writeQuery(GET_CARD_QUERY, { cardResponse: null });
  cacheHelper.writeQuery(GET_TOKENIZED_CARD, { tokenizedCard: null });
}
