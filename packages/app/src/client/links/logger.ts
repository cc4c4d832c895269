import { ApolloLink } from '@apollo/client';
import { tap } from 'rxjs';

/** Logs the name and the duration of each operation. Variables and answers may hold secrets, so they are left out. */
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
