import { ServerError, type ApolloLink } from '@apollo/client';
import { RetryLink } from '@apollo/client/link/retry';
import { TimeoutError } from 'rxjs';
import { AppError } from '~/utils/AppError';
import { graphQLErrors } from '../graphQLErrors';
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

/** The gateway has refused. Some refusals come with an HTTP status, such as 401 for a wrong password. */
const isRefusal = (error: unknown) =>
  graphQLErrors(error).length > 0 && !(ServerError.is(error) && error.statusCode >= 500);

export const retryLink = new RetryLink({
  attempts: (made, operation, error) =>
    made < (error instanceof TimeoutError ? attemptsWhenStuck : attempts) &&
    !(operation.getContext().until < Date.now()) &&
    !isRefusal(error) &&
    !(error instanceof AppError) && // `variablesNow` has refused the change
    isSentAgain(operation),
  // 300 to 600 ms, then 600 to 1200 and so on. The random part keeps phones that lost the same network from all coming
  // back at the same moment.
  delay: (made) => Math.min(5000, 300 * 2 ** (made - 1) * (1 + Math.random())),
});
