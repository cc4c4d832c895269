import { ApolloLink, type ApolloClient } from '@apollo/client';
import { defer, finalize, from, mergeMap, of, timeout } from 'rxjs';

/** Questions and changes. */
const isAboutLists = (operation = '') => operation.includes('ShoppingList');

/** What got stuck doesn't hold the next ones for longer. */
const patience = 10_000;

/** Of each client: the storefront's server has one for each customer. */
const lastTurns = new WeakMap<ApolloClient, Promise<void>>();

/**
 * What concerns the shopping lists goes out one after another, each when the one before has been answered: a change
 * that had to be repeated must not undo a later one, and an answer holds every change made before its question, and
 * none made after. The cart orders its changes itself.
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
      timeout({ first: patience, with: () => of(undefined) }),
      mergeMap(() => forward(operation)),
      finalize(finish),
    );
  });
});
