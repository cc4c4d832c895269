import { ApolloLink } from '@apollo/client';
import { asapScheduler, map, observeOn, race, skip, tap } from 'rxjs';
import { TOKEN_QUERY } from '../localState';
import { committedTokens, sessionCount } from '../tokens';

const fail = () => {
  throw new Error('session.ended');
};

/**
 * Cancels a customer's operations when they leave, whether they wait for the network, for a token or for an answer.
 * They must not be sent with the next customer's token, and their answers must not reach the next customer's cache.
 */
export const sessionLink = new ApolloLink((operation, forward) => {
  const { cache } = operation.client;
  const shown = cache.readQuery({ query: TOKEN_QUERY, optimistic: true });
  // A logout hides the token before it is sent, but still belongs to the customer.
  if (!shown?.token && operation.operationName !== 'Logout') return forward(operation);

  const ended = sessionCount.pipe(
    skip(1),
    // not at once, because the cache is still notifying its watchers of the new token
    observeOn(asapScheduler),
    map(fail),
  );
  // When the gateway itself ends a session, the operations that it refuses go on as a guest's. Others may still bring
  // the customer's data.
  const isForFormerCustomer = () =>
    operation.getContext().headers?.authorization && !committedTokens(cache).token;
  return race(forward(operation), ended).pipe(tap(() => isForFormerCustomer() && fail()));
});
