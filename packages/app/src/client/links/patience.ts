import { ApolloLink } from '@apollo/client';
import { timeout } from 'rxjs';

const patience = 20_000;

/**
 * A question that got stuck, as after a change of network, fails and can be asked again: some phones would wait for
 * ever. Changes are left to arrive.
 */
export const patienceLink = new ApolloLink((operation, forward) => {
  const answer = forward(operation);
  return operation.operationType === 'query' ? answer.pipe(timeout({ first: patience })) : answer;
});
