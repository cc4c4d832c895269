import { CombinedGraphQLErrors, type ApolloLink } from '@apollo/client';
import { RetryLink } from '@apollo/client/link/retry';
import { TimeoutError } from 'rxjs';
import { AppError } from '~/utils/AppError';
import { isRepeatable } from './mutations';

const attempts = 5;
/** For operations that got no answer in time. Each attempt gets its share of the time limit. */
export const attemptsWhenStuck = 2;

/**
 * Whether an operation may be sent again after a failure on the way: a query always, a mutation only if a second time
 * changes nothing.
 */
export const isSentAgain = ({ operationType, operationName, getContext }: ApolloLink.Operation) =>
  !getContext().isPartOfChange && // the whole mutation is repeated instead
  (operationType !== 'mutation' || isRepeatable(operationName));

export const retryLink = new RetryLink({
  attempts: (made, operation, error) =>
    made < (error instanceof TimeoutError ? attemptsWhenStuck : attempts) &&
    !(operation.getContext().until < Date.now()) &&
    !CombinedGraphQLErrors.is(error) &&
    !(error instanceof AppError) && // `variablesNow` has refused the change
    isSentAgain(operation),
  // 300 to 600 ms, then 600 to 1200 and so on. The random part keeps phones that lost the same network from all coming
  // back at the same moment.
  delay: (made) => Math.min(5000, 300 * 2 ** (made - 1) * (1 + Math.random())),
});
