import { ApolloClient, ApolloLink, type InMemoryCache } from '@apollo/client';
import { BaseHttpLink } from '@apollo/client/link/http';
import { LocalState } from '@apollo/client/local-state';
import { randomUuid } from '~/platform/uuid';
import { readTag } from '~/platform/readTag';
import { endpoint } from './endpoint';
import { headersLink } from './links/headers';
import { loggerLink } from './links/logger';
import { listOrderLink } from './links/listOrder';
import { offerNotesLink } from './links/offerNotes';
import { patienceLink } from './links/patience';
import { QueueLink } from './links/queue';
import { refreshTokenLink } from './links/refresh';
import { retryLink } from './links/retry';
import { stayLink } from './links/stay';
import { variablesNowLink } from './links/variablesNow';
import { INITIAL_DATA_QUERY, initialData } from './localState';
import { followSessions } from './tokens';

/** Names this run of the app to the gateway and to the place search. */
export const sessionId = randomUuid();

/** Closed while the device is offline. */
export const queueLink = new QueueLink();

/**
 * From the screens to the gateway. Each link's place has a reason:
 * - the log times everything below it;
 * - the session's end cancels an operation wherever it waits: in the queue, for its turn, for a retry or a token;
 * - the offline queue comes before the order of the lists, and that before the retries: a change keeps its turn until
 *   it has been answered;
 * - what depends on the gateway's latest state is worked out below the retries, anew for every attempt;
 * - a fresh token is fetched below the retries, which therefore see a refresh without network as a failure on
 *   the way, and above the headers, which read the token anew for every attempt;
 * - the patience is the last: it begins with the first attempt, so that nothing that waits above uses it up.
 */
const links = ApolloLink.from([
  loggerLink,
  stayLink,
  queueLink,
  listOrderLink,
  retryLink,
  variablesNowLink,
  refreshTokenLink,
  headersLink(sessionId),
  offerNotesLink,
  patienceLink,
  new BaseHttpLink({ uri: endpoint }),
]);

/** The client of one customer's device, with the local state that `cache` brings or that of a first start. */
export function CreateGraphQLClient(cache: InMemoryCache) {
  const client = new ApolloClient({
    link: links,
    cache,
    devtools: { enabled: Number(readTag('DEBUG_API')) === 1 },
    defaultOptions: { watchQuery: { fetchPolicy: 'network-only' }, query: { fetchPolicy: 'network-only' } },
    // Without resolvers of their own, client-only fields are answered from the cache.
    localState: new LocalState({ resolvers: { Mutation: {}, GenericResponse: {} } }),
  });
  const { ROOT_QUERY: saved } = cache.extract();
  client.writeQuery({ query: INITIAL_DATA_QUERY, data: { ...initialData, ...saved } });
  followSessions(cache);
  return client;
}
