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
 * What the customer activates is noted by the offer's id and laid over every list that shows it: lists that were
 * fetched before don't know of it, and some aren't in the cache.
 */
const notes = (optimistic = false) =>
  client.readQuery({ query: ACTIVATED_OFFERS, optimistic })?.activatedOffers ?? {};

function note(offerId: string) {
  const activatedOffers = { ...notes(), [offerId]: new Date().toISOString() };
  client.writeQuery({ query: ACTIVATED_OFFERS, data: { activatedOffers } });
}

/** Whether the customer has activated an offer, and when, as far as that is known. */
export function useActivation({ id, activated, activated_at }: AppSale) {
  const notedAt = useCached(ACTIVATED_OFFERS)?.activatedOffers?.[id];
  return { isActivated: activated || Boolean(notedAt), activatedAt: activated_at ?? notedAt };
}

/** Shows the offer as activated at once. Fails when the gateway says that it isn't. */
export async function activateOffer(offer: AppSale) {
  if (notes(true)[offer.id]) return; // or it is on its way
  const shown = `activation of ${offer.id}`;
  client.cache.batch({ optimistic: shown, update: () => note(offer.id) });
  try {
    if (!(await activate(offer))) throw new AppError(translate('screen.club_offers_activatable.refused'));
    note(offer.id);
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

/** What the gateway holds now. It finds an offer by its name alone. */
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
