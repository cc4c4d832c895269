import {
  ApolloClient,
  ApolloLink,
  type FieldMergeFunction,
  type InMemoryCache,
  type NormalizedCacheObject,
} from '@apollo/client';
import { LocalState } from '@apollo/client/local-state';
import { initCache } from '~/client/cache';
import { client } from '~/client/client';
import { INITIAL_DATA_QUERY, initialData } from '~/client/localState';
import { tellHydrated } from '~/client/hydration';
import { pagedFields } from '~/client/typePolicies';
import { selectedStoreIdReactiveVar } from '~/client/variables';
import type { PageProps } from '../server/pageProps';

const isServer = typeof window === 'undefined';

/** Renders a page on the server with the data that it has already loaded. Sends no requests. */
function createRenderingClient(state: NormalizedCacheObject) {
  const renderingClient = new ApolloClient({
    ssrMode: true,
    cache: initCache(state, null),
    link: ApolloLink.empty(),
    localState: new LocalState(),
  });
  renderingClient.writeQuery({ query: INITIAL_DATA_QUERY, data: initialData });
  return renderingClient;
}

const isPaged = (field: string) => Object.keys(pagedFields).includes(field.split(/[(:]/, 1)[0]!);

type Answer = Partial<Record<string, unknown>>;

/**
 * Chooses between two answers with the same list. The browser's answer stays if it only continues the server's one: a
 * customer who comes back to a list then finds everything that they had loaded.
 */
function longerList(held: unknown, served: unknown) {
  const name = Object.keys(Object(served)).find((key) => Array.isArray((served as Answer)[key]));
  if (!name) return served;
  const heldItems = (held as Answer | undefined)?.[name] as unknown[] | undefined;
  const servedItems = (served as Answer)[name] as unknown[];
  if (!heldItems || heldItems.length <= servedItems.length) return served;
  const continues = JSON.stringify(heldItems.slice(0, servedItems.length)) === JSON.stringify(servedItems);
  return continues ? held : served;
}

// A customer's orders don't come with the page, but their first page is loaded each time it opens.
if (!isServer) {
  const merge = pagedFields.orders.merge as FieldMergeFunction;
  const mergeOrders: FieldMergeFunction = (held, ...answer) => longerList(held, merge(held, ...answer));
  const { policies } = client.cache as InMemoryCache;
  policies.addTypePolicies({ Query: { fields: { orders: { merge: mergeOrders } } } });
}

/** Adds the page's data to the browser's cache. Where both have a field, the page's is newer. */
function addToCache(state: NormalizedCacheObject) {
  const held = client.cache.extract() as NormalizedCacheObject;
  const merged = { ...held };
  for (const [id, record] of Object.entries(state)) merged[id] = { ...held[id], ...record };
  for (const [field, served] of Object.entries(state.ROOT_QUERY ?? {})) {
    if (isPaged(field)) merged.ROOT_QUERY![field] = longerList(held.ROOT_QUERY?.[field], served) as never;
  }
  client.cache.restore(merged);
}

/** In milliseconds. Up to this age, the data that came with a page answers its requests. */
const freshFor = 60_000;

type Opened = Pick<PageProps, 'state' | 'made' | 'storeId' | 'about'>;

/**
 * Returns the client that renders the page: a new one on the server, and the customer's own in the browser.
 *
 * A page for everybody comes with its data, so its first requests are answered from the cache. A customer's own page
 * comes without their data, and its requests have to reach the gateway. As the browser's first page it is an exception:
 * header and footer then render first, with the data that came, and the customer's screen renders later.
 */
export function openPage({ state, made, storeId, about }: Opened, isFirst: boolean) {
  if (isServer) return createRenderingClient(state);
  addToCache(state);
  selectedStoreIdReactiveVar(storeId);
  client.prioritizeCacheValues = Math.abs(Date.now() - made) < freshFor && (isFirst || !about.isPrivate);
  return client;
}

/** Called when the page has rendered and its blocks have sent their requests. The gateway answers all later ones. */
export function settlePage() {
  client.prioritizeCacheValues = false;
  tellHydrated();
}
