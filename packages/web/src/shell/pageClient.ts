import { ApolloClient, ApolloLink, type NormalizedCacheObject } from '@apollo/client';
import { LocalState } from '@apollo/client/local-state';
import { initCache } from '~/client/cache';
import { client } from '~/client/client';
import { INITIAL_DATA_QUERY, initialData } from '~/client/localState';
import { tellHydrated } from '~/client/hydration';
import { pagedFields } from '~/client/typePolicies';
import { selectedStoreIdReactiveVar } from '~/client/variables';
import type { PageProps } from '../server/pageProps';

const isServer = typeof window === 'undefined';

/** Draws one page from the records that were asked for, and asks for nothing more. */
function createDrawingClient(state: NormalizedCacheObject) {
  const drawing = new ApolloClient({
    ssrMode: true,
    cache: initCache(state, null),
    link: ApolloLink.empty(),
    localState: new LocalState(),
  });
  drawing.writeQuery({ query: INITIAL_DATA_QUERY, data: initialData });
  return drawing;
}

const isPaged = (field: string) => Object.keys(pagedFields).includes(field.split(/[(:]/, 1)[0]!);

type Page = Partial<Record<string, unknown>>;

/** Whoever comes back to a list finds all the pages of it that they had read. */
function withRestOf(held: unknown, served: unknown) {
  const list = Object.keys(Object(served)).find((name) => Array.isArray((served as Page)[name]));
  const [before, now] = [held, served].map(
    (page) => (list && (page as Page | undefined)?.[list]) as unknown[],
  );
  const isRead =
    before?.length > now?.length && JSON.stringify(before.slice(0, now.length)) === JSON.stringify(now);
  return isRead ? held : served;
}

/** The page's records go before those that the browser holds: the server has only just heard them. */
function takeOver(state: NormalizedCacheObject) {
  const held = client.cache.extract() as NormalizedCacheObject;
  const merged = { ...held };
  for (const [id, record] of Object.entries(state)) merged[id] = { ...held[id], ...record };
  for (const [field, served] of Object.entries(state.ROOT_QUERY ?? {})) {
    if (isPaged(field)) merged.ROOT_QUERY![field] = withRestOf(held.ROOT_QUERY?.[field], served) as never;
  }
  client.cache.restore(merged);
}

/** How old a page may be for the browser to take it as an answer, in milliseconds. */
const fresh = 60_000;

type Opened = Pick<PageProps, 'state' | 'made' | 'storeId' | 'about'>;

/**
 * The client that draws the page: one of its own on the server, and the customer's in the browser. What a page for
 * everybody asks for has come with it. A customer's own page came without their records, which the gateway has to be
 * asked for; only the frame around it, drawn with the browser's first page, goes by what came.
 */
export function openPage({ state, made, storeId, about }: Opened, isFirst: boolean) {
  if (isServer) return createDrawingClient(state);
  takeOver(state);
  selectedStoreIdReactiveVar(storeId);
  client.prioritizeCacheValues = Math.abs(Date.now() - made) < fresh && (isFirst || !about.isPrivate);
  return client;
}

/** The page is drawn, and its blocks have asked: whatever is asked for from now on, the gateway answers. */
export function settlePage() {
  client.prioritizeCacheValues = false;
  tellHydrated();
}
