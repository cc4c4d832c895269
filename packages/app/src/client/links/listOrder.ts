import { ApolloLink, type ApolloClient } from '@apollo/client';
import { defer, finalize, from, mergeMap, of, timeout } from 'rxjs';
import { timeLimits } from '../requestContext';

const isAboutLists = (operation = '') => operation.includes('ShoppingList');

/** One for each client, because the storefront's server has a client for each customer. */
const lastTurns = new WeakMap<ApolloClient, Promise<void>>();

/**
 * Sends operations on shopping lists one after another, each when the one before has been answered. Otherwise a
 * repeated change could undo a later one, or a query's answer could miss a change made before it. The cart keeps its
 * own changes in order.
 */
export const listOrderLink = new ApolloLink((operation, forward) => {
  if (!isAboutLists(operation.operationName) || operation.getContext().isPartOfChange)
    return forward(operation);

  return defer(() => {
    const { client } = operation;
    const turn = lastTurns.get(client) ?? Promise.resolve();
    let finish = () => {};
    const finished = new Promise<void>((resolve) => (finish = resolve));
    lastTurns.set(
      client,
      turn.then(() => finished),
    );
    return from(turn).pipe(
      timeout({ first: timeLimits.turn, with: () => of(undefined) }),
      mergeMap(() => forward(operation)),
      finalize(finish),
    );
  });
});
