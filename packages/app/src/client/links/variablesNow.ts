import { ApolloLink } from '@apollo/client';
import { defer, mergeMap } from 'rxjs';

/**
 * Options for a query that a mutation sends before it leaves. The query shares the mutation's turn among the list
 * operations, instead of waiting for one of its own.
 */
export const partOfChange = {
  fetchPolicy: 'no-cache',
  context: { isPartOfChange: true, queryDeduplication: false },
} as const;

/**
 * A mutation can have a function `variablesNow` in its context, which works out its variables anew for every attempt.
 * It is for mutations that replace a whole record: they must start from what the gateway holds at that moment. With
 * older variables, after waiting for its turn or for the network, a mutation would undo changes made meanwhile.
 */
export const variablesNowLink = new ApolloLink((operation, forward) => {
  const { variablesNow } = operation.getContext();
  if (!variablesNow) return forward(operation);
  return defer<Promise<typeof operation.variables>>(variablesNow).pipe(
    mergeMap((variables) => {
      operation.variables = variables;
      return forward(operation);
    }),
  );
});
