/*
 * Shares one offer and the facts computed from it with the components below, so that they needn't
 * pass the item along or compute the facts again.
 */
import { createContext, useContext, useMemo, type PropsWithChildren } from 'react';
import type { AppSale } from '~/graphql/clubOffers/appSaleFragment';
import { offerFacts, type OfferFacts } from '~/rules/clubOffer';

interface OfferContextValue {
  item: AppSale;
  facts: OfferFacts;
}

/**
 * The empty default has neither field, so reading `facts.price` without an `OfferProvider` above
 * throws.
 */
const OfferContext = createContext({} as OfferContextValue);

/** The offer of the card around the calling component. */
export const useOffer = () => useContext(OfferContext);

export function OfferProvider({ item, children }: PropsWithChildren<{ item: AppSale }>) {
  // Facts are computed again only when `item` is another object; the stable value spares the
  // consumers needless renders.
  const value = useMemo(() => ({ item, facts: offerFacts(item) }), [item]);
  return <OfferContext value={value}>{children}</OfferContext>;
}
