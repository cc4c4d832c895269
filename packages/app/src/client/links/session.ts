import { ApolloLink } from '@apollo/client';
import { asapScheduler, map, observeOn, race, skip } from 'rxjs';
import { TOKEN_QUERY } from '../localState';
import { sessionCount } from '../tokens';

/**
 * Cancels a customer's operations when their session ends, whether they wait for the network, for a token or for an
 * answer. They must not be sent with the next customer's token, and their answers must not reach the next customer's
 * cache.
 */
export const sessionLink = new ApolloLink((operation, forward) => {
  const shown = operation.client.cache.readQuery({ query: TOKEN_QUERY, optimistic: true });
  // A logout hides the token before it is sent, but still belongs to the customer.
  if (!shown?.token && operation.operationName !== 'Logout') return forward(operation);

  const ended = sessionCount.pipe(
    skip(1),
    // not at once, because the cache is still notifying its watchers of the new token
    observeOn(asapScheduler),
    map(() => {
      throw new Error('session.ended');
    }),
  );
  return race(forward(operation), ended);
});
