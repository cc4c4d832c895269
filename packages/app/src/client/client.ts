import { initCache } from './cache';
import { CreateGraphQLClient } from './createClient';
import { keepTokens } from './keepTokens';

export { queueLink, sessionId } from './createClient';

export const client = CreateGraphQLClient(initCache());

/** Settles when the tokens of the last run are back in the cache. */
export const restoring = keepTokens(client.cache);
