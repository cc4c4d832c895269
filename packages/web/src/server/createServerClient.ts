import { randomUUID } from 'node:crypto';
import { ApolloClient, ApolloLink } from '@apollo/client';
import { BaseHttpLink } from '@apollo/client/link/http';
import { initCache } from '~/client/cache';
import { memoryOf } from './memory';

const sessionId = randomUUID();

/** In milliseconds. A page that waits longer for the gateway had better fail. */
const timeLimit = 10_000;

/** For one page alone, and without anybody's token: what it holds is what every guest of the retailer may see. */
export const createServerClient = (endpoint: string, host: string) =>
  new ApolloClient({
    ssrMode: true,
    cache: initCache({}, null),
    link: ApolloLink.from([
      memoryOf(host),
      new BaseHttpLink({
        uri: endpoint,
        headers: { 'x-custom-origin': host, 'session-id': sessionId, authorization: '', chatbot: '' },
        fetch: (address, init) => fetch(address, { ...init, signal: AbortSignal.timeout(timeLimit) }),
      }),
    ]),
    defaultOptions: { query: { fetchPolicy: 'network-only' } },
  });
