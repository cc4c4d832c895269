import type { ApolloClient } from '@apollo/client';
import { initCache } from './cache';
import { CreateGraphQLClient } from './createClient';
import { keepChoices } from './keepChoices.site';
import { keepTokens } from './keepTokens';
import { whenDrawn } from './served';

export { queueLink, sessionId } from './createClient';

const isServer = typeof window === 'undefined';

/** A web server draws for many customers at once: each page brings a client of its own. */
const nobodys = new Proxy({} as ApolloClient, {
  get(_, name) {
    throw new Error(`A page's drawing reads "${String(name)}" of the browser's client`);
  },
});

/** Begins with what the page brings; what another page showed is asked for again. */
export const client = isServer ? nobodys : CreateGraphQLClient(initCache({}, null));

/** The page was drawn for nobody: whose browser this is counts only once that drawing stands. */
export const restoring = whenDrawn.then(async () => {
  await keepTokens(client.cache);
  keepChoices(client.cache);
});
