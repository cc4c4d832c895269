import { randomUUID } from 'node:crypto';
import { ApolloClient, ApolloLink } from '@apollo/client';
import { BaseHttpLink } from '@apollo/client/link/http';
import { initCache } from '~/client/cache';
import { contractLink } from '~/client/links/contract';
import { rememberAnswers } from './rememberAnswers';

const sessionId = randomUUID();

/** In milliseconds. If the gateway takes longer, the page fails and the customer can try again. */
const timeLimit = 10_000;

/** A client for one page only. It has no customer's token, so its cache holds only what every guest may see. */
export const createServerClient = (endpoint: string, host: string) =>
  new ApolloClient({
    ssrMode: true,
    cache: initCache({}, null),
    link: ApolloLink.from([
      rememberAnswers(host),
      contractLink,
      new BaseHttpLink({
        uri: endpoint,
        headers: { 'x-custom-origin': host, 'session-id': sessionId, authorization: '', chatbot: '' },
        fetch: (address, init) => fetch(address, { ...init, signal: AbortSignal.timeout(timeLimit) }),
      }),
    ]),
    defaultOptions: { query: { fetchPolicy: 'network-only' } },
  });
