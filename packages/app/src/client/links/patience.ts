import { ApolloLink } from '@apollo/client';
import { throwError, timeout } from 'rxjs';
import { attemptsWhenStuck, isSentAgain } from './retry';

/** Milliseconds, where a sender names none: a change may have a long way, and nobody can say that it failed. */
const usual = { question: 40_000, change: 60_000 };

/**
 * What got stuck, as after a change of network, fails and can be tried again: some phones would wait for ever. The
 * `patience` that a sender names in the context is for all attempts together, and so is a moment `until` that none may
 * outlast. What can be sent again gets half of it at first, so that there is time left for the next attempt.
 */
export const patienceLink = new ApolloLink((operation, forward) => {
  const { patience = usual[operation.operationType === 'mutation' ? 'change' : 'question'], ...context } =
    operation.getContext();
  const now = Date.now();
  const until = Math.min(context.until ?? Infinity, now + patience);
  if (until <= now) return throwError(() => new Error('It is too late to send this'));
  const share = context.share ?? (until - now) / (isSentAgain(operation) ? attemptsWhenStuck : 1);
  operation.setContext({ until, share }); // the next attempt finds them
  return forward(operation).pipe(timeout({ first: Math.min(share, until - now) }));
});
