import { changeOnce } from '~/client/changeOnce';
import { client } from '~/client/client';
import { ACTIVATED_OFFERS } from '~/client/localState';
import { useCached } from '~/client/useCached';
import { ACTIVATE_SALE_MUTATION } from '~/graphql/clubOffers/activateSale';
import { APP_SALES_QUERY } from '~/graphql/clubOffers/appSales';
import type { AppSale } from '~/graphql/clubOffers/appSaleFragment';
import { translate } from '~/i18n/translate';
import { AppError } from '~/utils/AppError';
import { readSession } from '../session/readSession';

/**
 * When the customer activated which offer, by the offer's id. Every card looks here too, because lists that were
 * fetched earlier don't know of the activation.
 */
const readActivations = (optimistic = false) =>
  client.readQuery({ query: ACTIVATED_OFFERS, optimistic })?.activatedOffers ?? {};

function saveActivation(offerId: string) {
  const activatedOffers = { ...readActivations(), [offerId]: new Date().toISOString() };
  client.writeQuery({ query: ACTIVATED_OFFERS, data: { activatedOffers } });
}

/** Whether the customer has activated an offer, and when, if that is known. */
export function useActivation({ id, activated, activated_at }: AppSale) {
  const notedAt = useCached(ACTIVATED_OFFERS)?.activatedOffers?.[id];
  // an offer that isn't activated may still tell of an earlier activation, which the till has used up
  const activatedAt = activated ? (activated_at ?? notedAt) : notedAt;
  return { isActivated: activated || Boolean(notedAt), activatedAt };
}

/** Activates an offer, and shows that at once. Throws if the gateway hasn't activated it. */
export async function activateOffer(offer: AppSale) {
  if (readActivations(true)[offer.id]) return; // activated already, or about to be
  const shown = `activation of ${offer.id}`;
  client.cache.batch({ optimistic: shown, update: () => saveActivation(offer.id) });
  try {
    if (!(await activate(offer))) throw new AppError(translate('screen.club_offers_activatable.refused'));
    saveActivation(offer.id);
  } finally {
    client.cache.removeOptimistic(shown);
  }
}

const activate = (offer: AppSale) =>
  changeOnce({
    name: `offer ${offer.id}`,
    async send(context) {
      const { data } = await client.mutate({
        mutation: ACTIVATE_SALE_MUTATION,
        variables: { id: offer.id },
        context,
      });
      return Boolean(data?.activateSale);
    },
    find: async () => (await isActivatedNow(offer)) || undefined,
  });

/** Asks the gateway, which can't look up an offer by its id: the search takes only names. */
async function isActivatedNow({ id, name }: AppSale) {
  const { data } = await client.query({
    query: APP_SALES_QUERY,
    variables: {
      page: 1,
      pageSize: 10,
      unit: readSession().favoriteUnit?.id_erp,
      activatable: true,
      search: name,
    },
    fetchPolicy: 'no-cache',
  });
  return data?.appSales?.appSales.some((offer) => offer?.id === id && offer.activated);
}
