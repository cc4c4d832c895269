import { ApolloLink } from '@apollo/client';
import { defer, finalize, from, mergeMap, of, timeout } from 'rxjs';
import { changesLists } from './mutations';

/** A change that got stuck doesn't hold the next ones for longer. */
const patience = 10_000;

let lastTurn = Promise.resolve();

/**
 * Changes of the shopping lists go out one after another, each when the one before has been answered: one that had to
 * be repeated must not undo a later one. The cart orders its changes itself.
 */
export const listOrderLink = new ApolloLink((operation, forward) => {
  if (!changesLists(operation.operationName)) return forward(operation);

  return defer(() => {
    const turn = lastTurn;
    let finish = () => {};
    const finished = new Promise<void>((resolve) => (finish = resolve));
    lastTurn = turn.then(() => finished);
    return from(turn).pipe(
      timeout({ first: patience, with: () => of(undefined) }),
      mergeMap(() => forward(operation)),
      finalize(finish),
    );
  });
});
