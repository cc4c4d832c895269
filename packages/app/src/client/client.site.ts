import type { ApolloClient } from '@apollo/client';
import { initCache } from './cache';
import { CreateGraphQLClient } from './createClient';
import { keepChoices } from './keepChoices.site';
import { keepTokens } from './keepTokens';
import { whenHydrated } from './hydration';

export { queueLink, sessionId } from './createClient';

const isServer = typeof window === 'undefined';

/**
 * The web server renders pages for many customers at once, each with a client of its own. Whoever uses the browser's
 * client there gets an error.
 */
const forbidden = new Proxy({} as ApolloClient, {
  get(_, name) {
    throw new Error(`The server must not use "${String(name)}" of the browser's client`);
  },
});

/** Each page starts with an empty cache, and then gets the data that came with the page. */
export const client = isServer ? forbidden : CreateGraphQLClient(initCache({}, null));

/**
 * The server renders pages for a guest. The customer's tokens and choices come back after hydration, because the first
 * rendering in the browser must match the server's.
 */
export const restoring = whenHydrated.then(async () => {
  await keepTokens(client.cache);
  keepChoices(client.cache);
});
