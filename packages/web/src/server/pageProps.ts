import type { NormalizedCacheObject } from '@apollo/client';
import type { RouteName } from '~/navigation/routeNames';
import type { EWebHeaderType } from '../header/headerType';
import type { Values } from './accounts';
import type { Retailer } from './retailer';

/** What a page tells search engines and the browser's tab. */
export interface About {
  title: string;
  description?: string;
  /** Whether it's nobody's business but the customer's. */
  isPrivate?: boolean;
}

/** What every page brings along for its shell. */
export interface PageProps {
  /** When the page was drawn: a stored one can be hours old. */
  made: number;
  values: Values;
  /** The empty text where a page is no store's. */
  storeId: string;
  slug: string;
  route: { name: RouteName | 'stores_root'; params: Record<string, string> };
  state: NormalizedCacheObject;
  about: About;
  headerType: EWebHeaderType;
  /** What stands in place of the page: it is none, or the shop is closed. */
  instead?: 404 | 503;
}

type Rest = Omit<PageProps, 'made' | 'values' | 'state'>;

/** A chain can have hundreds of stores: the page of one needs no more of the others than which there are. */
function keepStore(storeId: string, state: NormalizedCacheObject) {
  const entries = Object.entries(state).map(([key, record]) => {
    const { __typename, id, slug } = record ?? {};
    return [key, __typename === 'Store' && id !== storeId ? { __typename, id, slug } : record];
  });
  return Object.fromEntries(entries) as NormalizedCacheObject;
}

export function pageProps({ client, values }: Retailer, rest: Rest): PageProps {
  const known = client.extract() as NormalizedCacheObject;
  const state = rest.storeId ? keepStore(rest.storeId, known) : known;
  // without the undefined values that the framework refuses
  return { made: Date.now(), values, state: JSON.parse(JSON.stringify(state)), ...rest };
}
