import { CombinedGraphQLErrors, ServerError } from '@apollo/client';

/** The error codes that the client itself reacts to. */
export const EGraphQLErrors = { INVALID_TOKEN: 'invalid_token' } as const;

/**
 * The errors with which the gateway refused an operation, also if they came with an HTTP error. Empty for other
 * failures, such as a lost connection.
 */
export function graphQLErrors(error: unknown): CombinedGraphQLErrors['errors'] {
  if (CombinedGraphQLErrors.is(error)) return error.errors;
  if (!ServerError.is(error)) return [];
  try {
    const { errors } = JSON.parse(error.bodyText);
    return Array.isArray(errors) ? errors : [];
  } catch {
    return [];
  }
}

/** The server's names for its errors, such as "InvalidPasswordError". */
export const exceptionNames = (error: unknown): unknown[] =>
  graphQLErrors(error).map(({ extensions }) => Object(extensions?.exception).name);

/** The requested record doesn't exist, or no longer. */
export const isNotFound = (error: unknown) =>
  graphQLErrors(error).some(({ extensions }) => Object(extensions?.exception).status === 404);
