import { ApolloLink, type OperationVariables } from '@apollo/client';
import { defer, mergeMap } from 'rxjs';

/** For what a change asks before it leaves: a question of its own, whose turn is that of the change. */
export const partOfChange = {
  fetchPolicy: 'no-cache',
  context: { isPartOfChange: true, queryDeduplication: false },
} as const;

/** The context of a change that replaces a whole record: it works its variables out when it leaves. */
export const madeNow = (variablesNow: () => Promise<OperationVariables>) => ({ variablesNow });

/**
 * A change that replaces a whole record is made from what the gateway holds at that moment: one that waited for its
 * turn, for the network or for another attempt would take others' changes back.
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
