import type { Account } from './account';
import type { Site } from './data/stores';
import { notFound } from './errors';

/** Each part of the business has its own id for a site. All these ids are different. */
export const siteIds = ({ number }: Site) => ({
  store: String(100 + number),
  shop: String(7000 + number),
  unit: `64f0c1a2b3d4e5f6${String(number).padStart(8, '0')}`,
  backOffice: String(number).padStart(4, '0'),
});

export const sellingSites = ({ sites }: Account) => sites.filter(({ isClubOnly }) => !isClubOnly);

/** Finds a store by its `store` or `shop` id. */
export const findSite = (account: Account, id: string) =>
  sellingSites(account).find((site) => siteIds(site).store === id || siteIds(site).shop === id);

export function requireSite(account: Account, id: string): Site {
  const site = findSite(account, id);
  if (!site) throw notFound('Loja não encontrada');
  return site;
}

export const findUnit = ({ sites }: Account, id: string) =>
  sites.find((site) => siteIds(site).unit === id || siteIds(site).backOffice === id);
