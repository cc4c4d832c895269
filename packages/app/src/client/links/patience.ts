import { ApolloLink } from '@apollo/client';
import { timeout } from 'rxjs';

const patienceWithQuestions = 20_000;

/**
 * A question that got stuck, as after a change of network, fails and can be asked again: some phones would wait for
 * ever. Changes are left to arrive, unless their sender names a `patience` of its own in their context.
 */
export const patienceLink = new ApolloLink((operation, forward) => {
  const usual = operation.operationType === 'query' ? patienceWithQuestions : undefined;
  const { patience = usual } = operation.getContext();
  const answer = forward(operation);
  return patience ? answer.pipe(timeout({ first: patience })) : answer;
});
