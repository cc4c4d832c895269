import { ApolloLink } from '@apollo/client';
import { asapScheduler, map, observeOn, race, skip } from 'rxjs';
import { TOKEN_QUERY } from '../localState';
import { stays } from '../tokens';

/**
 * What a customer sent fails when their session ends before the answer: whether it waits for the network, for a
 * fresh token or for the gateway, it must not go on with the next customer's token or end up in their cache.
 */
export const stayLink = new ApolloLink((operation, forward) => {
  const shown = operation.client.cache.readQuery({ query: TOKEN_QUERY, optimistic: true });
  // A logout hides the token before it is sent, and is still the customer's own.
  if (!shown?.token && operation.operationName !== 'Logout') return forward(operation);

  const ended = stays.pipe(
    skip(1),
    observeOn(asapScheduler), // the cache is still telling its watchers about the new token
    map(() => {
      throw new Error('session.ended');
    }),
  );
  return race(forward(operation), ended);
});
