import { ApolloLink } from '@apollo/client';
import { defer, finalize, from, mergeMap } from 'rxjs';
import { changedThing } from './mutations';

const lastTurns = new Map<string, Promise<void>>();

/** Lets changes of the same thing go out one after another, each when the one before has been answered. */
export const orderLink = new ApolloLink((operation, forward) => {
  const thing = changedThing(operation.operationName);
  if (!thing) return forward(operation);

  return defer(() => {
    const turn = lastTurns.get(thing) ?? Promise.resolve();
    let finish = () => {};
    const finished = new Promise<void>((resolve) => (finish = resolve));
    lastTurns.set(
      thing,
      turn.then(() => finished),
    );
    return from(turn).pipe(
      mergeMap(() => forward(operation)),
      finalize(finish),
    );
  });
});
