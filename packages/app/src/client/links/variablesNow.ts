import { ApolloLink, type OperationVariables } from '@apollo/client';
import { defer, mergeMap } from 'rxjs';

/**
 * Options for a query that a mutation sends before it leaves. The query shares the mutation's turn among the list
 * operations, instead of waiting for one of its own.
 */
export const partOfChange = {
  fetchPolicy: 'no-cache',
  context: { isPartOfChange: true, queryDeduplication: false },
} as const;

/** The context for a mutation whose variables are worked out at the moment when it is sent. */
export const madeNow = (variablesNow: () => Promise<OperationVariables>) => ({ variablesNow });

/**
 * Works out the variables of a mutation anew for every attempt. A mutation that replaces a whole record starts from
 * what the gateway holds at that moment. With older variables, after waiting for its turn or for the network, it would
 * undo changes made meanwhile.
 */
export const variablesNowLink = new ApolloLink((operation, forward) => {
  const { variablesNow } = operation.getContext();
  if (!variablesNow) return forward(operation);
  return defer<Promise<OperationVariables>>(variablesNow).pipe(
    mergeMap((variables) => {
      operation.variables = variables;
      return forward(operation);
    }),
  );
});
