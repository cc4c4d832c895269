import { ApolloLink } from '@apollo/client';
import { tap } from 'rxjs';

/** Names what was answered and how long it took. Variables and answers may hold secrets, so neither is written. */
export const loggerLink = new ApolloLink((operation, forward) => {
  const start = Date.now();
  return forward(operation).pipe(
    tap(() => {
      console.groupCollapsed(
        `${operation.operationType} ${operation.operationName} ${Date.now() - start} ms`,
      );
      console.groupEnd();
    }),
  );
});
