import { CombinedGraphQLErrors, ServerError } from '@apollo/client';

/** The codes that the client itself acts on. */
export const EGraphQLErrors = { INVALID_TOKEN: 'invalid_token' } as const;

/** What the gateway refused a failed operation for, also when it came with an HTTP error; none after other failures. */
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

/** The server's own names for why it refused, such as "InvalidPasswordError". */
export const exceptionNames = (error: unknown): unknown[] =>
  graphQLErrors(error).map(({ extensions }) => Object(extensions?.exception).name);

/** The record that was asked for doesn't exist, or no more. */
export const isNotFound = (error: unknown) =>
  graphQLErrors(error).some(({ extensions }) => Object(extensions?.exception).status === 404);
