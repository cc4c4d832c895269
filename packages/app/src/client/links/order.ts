import { ApolloLink } from '@apollo/client';
import { defer, finalize, from, mergeMap, of, timeout } from 'rxjs';
import { changedThing } from './mutations';

/** A request that got stuck doesn't hold the cart for longer. */
const patience = 10_000;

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
      timeout({ first: patience, with: () => of(undefined) }),
      mergeMap(() => forward(operation)),
      finalize(finish),
    );
  });
});
