import { ApolloLink } from '@apollo/client';
import { throwError, timeout } from 'rxjs';

const patienceWithQuestions = 20_000;

/**
 * A question that got stuck, as after a change of network, fails and can be asked again: some phones would wait for
 * ever. Changes are left to arrive, unless their sender names a `patience` of its own in their context, or a moment
 * `until` which they may leave and are waited for.
 */
export const patienceLink = new ApolloLink((operation, forward) => {
  const usual = operation.operationType === 'query' ? patienceWithQuestions : undefined;
  const { patience = usual, until = Infinity } = operation.getContext();
  const left = Math.min(patience ?? Infinity, until - Date.now());
  if (left <= 0) return throwError(() => new Error('It is too late to send this'));
  const answer = forward(operation);
  return left < Infinity ? answer.pipe(timeout({ first: left })) : answer;
});
