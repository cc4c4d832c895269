import { ApolloLink } from '@apollo/client';
import { tap } from 'rxjs';
import { ACTIVATED_OFFERS } from '../localState';

interface Answer {
  appSales?: { appSales?: ({ id: string; activated?: boolean | null } | null)[] | null } | null;
}

/**
 * An offer that the customer has activated is noted on the phone, for the lists that were fetched before. A list that
 * was asked for later knows better: the offer may have been used up meanwhile, or have begun anew.
 */
export const offerNotesLink = new ApolloLink((operation, forward) => {
  const asked = Date.now();
  return forward(operation).pipe(
    tap(({ data }) => {
      const offers = (data as Answer | null | undefined)?.appSales?.appSales;
      if (!offers) return;
      const { cache } = operation.client;
      const notes = cache.readQuery({ query: ACTIVATED_OFFERS, optimistic: false })?.activatedOffers ?? {};
      const isOutdated = (id: string) => notes[id] !== undefined && new Date(notes[id]).getTime() <= asked;
      const outdated = offers.filter((offer) => offer?.activated === false && isOutdated(offer.id));
      if (!outdated.length) return;
      const activatedOffers = { ...notes };
      for (const offer of outdated) delete activatedOffers[offer!.id];
      cache.writeQuery({ query: ACTIVATED_OFFERS, data: { activatedOffers } });
    }),
  );
});
