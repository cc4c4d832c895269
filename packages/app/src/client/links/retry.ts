import { CombinedGraphQLErrors, type ApolloLink } from '@apollo/client';
import { RetryLink } from '@apollo/client/link/retry';
import { TimeoutError } from 'rxjs';
import { isRepeatable } from './mutations';

const attempts = 5;
/** Each attempt that gets stuck takes its part of the customer's patience. */
export const attemptsWhenStuck = 2;

/** After a failure on the way, a question is asked again, and so is a change that can't be made twice. */
export const isSentAgain = ({ operationType, operationName, getContext }: ApolloLink.Operation) =>
  !getContext().isPartOfChange && // that is repeated as a whole
  (operationType !== 'mutation' || isRepeatable(operationName));

export const retryLink = new RetryLink({
  attempts: (made, operation, error) =>
    made < (error instanceof TimeoutError ? attemptsWhenStuck : attempts) &&
    !(operation.getContext().until < Date.now()) &&
    !CombinedGraphQLErrors.is(error) &&
    isSentAgain(operation),
  // 300 to 600 ms, then 600 to 1200 …: phones that lost the same network don't all come back at once
  delay: (made) => Math.min(5000, 300 * 2 ** (made - 1) * (1 + Math.random())),
});
