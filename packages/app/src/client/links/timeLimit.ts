import { ApolloLink } from '@apollo/client';
import { throwError, timeout } from 'rxjs';
import { checkContext, timeLimits } from '../requestContext';
import { attemptsWhenStuck, isSentAgain } from './retry';

/**
 * Lets an operation fail when no answer comes, as after a change of network, so that the customer can try again. Some
 * phones would wait for ever.
 * An operation can name a `timeLimit` in its context, which covers all attempts together, and a moment `until` after
 * which none goes on. An operation that can be sent again gets half of the time for its first attempt, so that some is
 * left for the next.
 */
export const timeLimitLink = new ApolloLink((operation, forward) => {
  const isMutation = operation.operationType === 'mutation';
  const { timeLimit = timeLimits[isMutation ? 'mutation' : 'query'], ...context } = operation.getContext();
  if (__DEV__) checkContext(context);
  const now = Date.now();
  const until = Math.min(context.until ?? Infinity, now + timeLimit);
  if (until <= now) return throwError(() => new Error('It is too late to send this'));
  const share = context.share ?? (until - now) / (isSentAgain(operation) ? attemptsWhenStuck : 1);
  operation.setContext({ until, share }); // for the next attempt
  return forward(operation).pipe(timeout({ first: Math.min(share, until - now) }));
});
