import { cacheHelper } from '~/client/cacheHelper';
import { GET_CARD_QUERY, GET_TOKENIZED_CARD } from '~/client/localState';

/** The cards that the customer has entered for this purchase. */
export const purchaseCards = () => ({
  ...cacheHelper.readQuery(GET_CARD_QUERY),
  ...cacheHelper.readQuery(GET_TOKENIZED_CARD),
});

export function forgetCards() {
  cacheHelper.writeQuery(GET_CARD_QUERY, { cardResponse: null });
  cacheHelper.writeQuery(GET_TOKENIZED_CARD, { tokenizedCard: null });
}
