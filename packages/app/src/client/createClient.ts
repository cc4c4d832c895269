import { ApolloClient, ApolloLink, type InMemoryCache } from '@apollo/client';
import { BaseHttpLink } from '@apollo/client/link/http';
import { LocalState } from '@apollo/client/local-state';
import { randomUuid } from '~/platform/uuid';
import { readTag } from '~/platform/readTag';
import { endpoint } from './endpoint';
import { contractLink } from './links/contract';
import { headersLink } from './links/headers';
import { loggerLink } from './links/logger';
import { listOrderLink } from './links/listOrder';
import { offerNotesLink } from './links/offerNotes';
import { timeLimitLink } from './links/timeLimit';
import { QueueLink } from './links/queue';
import { refreshTokenLink } from './links/refresh';
import { retryLink } from './links/retry';
import { sessionLink } from './links/session';
import { variablesNowLink } from './links/variablesNow';
import { INITIAL_DATA_QUERY, initialData } from './localState';
import { followSessions } from './tokens';

/** Identifies this run of the app for the gateway and the place search. */
export const sessionId = randomUuid();

/** Is closed while the device is offline. */
export const queueLink = new QueueLink();

/**
 * The way of an operation from the screens to the gateway. The order of the links matters:
 * - the logger is first, so that it measures everything below;
 * - the session link cancels an operation wherever it waits: in the queue, for its turn, for a retry or for a token;
 * - the offline queue comes before the order of the lists, and that before the retries: a change keeps its turn until
 *   it has been answered;
 * - variables that depend on the gateway's latest state are worked out below the retries, anew for every attempt;
 * - tokens are refreshed below the retries, so that a refresh without network counts as a failed attempt, and above the
 *   headers, which read the token for every attempt;
 * - the time limit starts with the first attempt, not while the operation still waits in a link above;
 * - the contract is last, because every link may read the answer.
 */
const links = ApolloLink.from([
  loggerLink,
  sessionLink,
  queueLink,
  listOrderLink,
  retryLink,
  variablesNowLink,
  refreshTokenLink,
  headersLink(sessionId),
  offerNotesLink,
  timeLimitLink,
  contractLink,
  new BaseHttpLink({ uri: endpoint }),
]);

/**
 * A client for one customer's device. The local state comes from `cache`; fields that it lacks get their first values.
 */
export function CreateGraphQLClient(cache: InMemoryCache) {
  const client = new ApolloClient({
    link: links,
    cache,
    devtools: { enabled: Number(readTag('DEBUG_API')) === 1 },
    defaultOptions: { watchQuery: { fetchPolicy: 'network-only' }, query: { fetchPolicy: 'network-only' } },
    // Local fields without a resolver are read from the cache.
    localState: new LocalState({ resolvers: { Mutation: {}, GenericResponse: {} } }),
  });
  const { ROOT_QUERY: saved } = cache.extract();
  client.writeQuery({ query: INITIAL_DATA_QUERY, data: { ...initialData, ...saved } });
  followSessions(cache);
  return client;
}
