import { ApolloLink } from '@apollo/client';
import { tap } from 'rxjs';
import { ACTIVATED_OFFERS } from '../localState';

interface Answer {
  appSales?: { appSales?: ({ id: string; activated?: boolean | null } | null)[] | null } | null;
}

/**
 * When a customer activates an offer, the cache notes it, because lists that were loaded before still show it as not
 * activated. A list that was requested after that is right: the offer may have been used up, or be available again.
 * Such a list clears the note.
 */
export const offerNotesLink = new ApolloLink((operation, forward) => {
  const requestedAt = Date.now();
  return forward(operation).pipe(
    tap(({ data }) => {
      const offers = (data as Answer | null | undefined)?.appSales?.appSales;
      if (!offers) return;
      const { cache } = operation.client;
      const notes = cache.readQuery({ query: ACTIVATED_OFFERS, optimistic: false })?.activatedOffers ?? {};
      const isOutdated = (id: string) =>
        notes[id] !== undefined && new Date(notes[id]).getTime() <= requestedAt;
      const outdated = offers.filter((offer) => offer?.activated === false && isOutdated(offer.id));
      if (!outdated.length) return;
      const activatedOffers = { ...notes };
      for (const offer of outdated) delete activatedOffers[offer!.id];
      cache.writeQuery({ query: ACTIVATED_OFFERS, data: { activatedOffers } });
    }),
  );
});
