import type { NormalizedCacheObject } from '@apollo/client';
import type { RouteName } from '~/navigation/routeNames';
import type { EWebHeaderType } from '../header/headerType';
import type { Values } from './accounts';
import type { Retailer } from './retailer';

/** What a page tells search engines and the browser's tab. */
export interface About {
  title: string;
  description?: string;
  /** Whether search engines must leave the page out, such as a customer's own page. */
  isPrivate?: boolean;
}

/** What the server sends with every page. */
export interface PageProps {
  /** When the page was rendered. A stored page can be hours old. */
  made: number;
  values: Values;
  /** Empty on a page that belongs to no store. */
  storeId: string;
  slug: string;
  route: { name: RouteName | 'stores_root'; params: Record<string, string> };
  state: NormalizedCacheObject;
  about: About;
  headerType: EWebHeaderType;
  /** Set if the page can't be shown: it doesn't exist (404), or the shop is closed (503). */
  errorStatus?: 404 | 503;
}

type Rest = Omit<PageProps, 'made' | 'values' | 'state'>;

/** Keeps only ids and slugs of the other stores: a chain can have hundreds, and they would make each page larger. */
function shortenOtherStores(storeId: string, state: NormalizedCacheObject) {
  const entries = Object.entries(state).map(([key, record]) => {
    const { __typename, id, slug } = record ?? {};
    return [key, __typename === 'Store' && id !== storeId ? { __typename, id, slug } : record];
  });
  return Object.fromEntries(entries) as NormalizedCacheObject;
}

export function pageProps({ client, values }: Retailer, rest: Rest): PageProps {
  const known = client.extract() as NormalizedCacheObject;
  const state = rest.storeId ? shortenOtherStores(rest.storeId, known) : known;
  // JSON leaves out undefined values, which the framework refuses
  return { made: Date.now(), values, state: JSON.parse(JSON.stringify(state)), ...rest };
}
