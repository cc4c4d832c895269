import { ServerError } from '@apollo/client';
import { graphQLErrors } from '~/client/graphQLErrors';
import { AppError } from '~/utils/AppError';

const exceptionOf = (error: unknown) => Object(graphQLErrors(error)[0]?.extensions?.exception);

/** The server's name for why it refused an order. */
export function refusalCode(error: unknown): string | undefined {
  const { code } = exceptionOf(error);
  return typeof code === 'string' ? code : undefined;
}

/** The customer's session had ended. */
export const isFromNobody = (error: unknown) => exceptionOf(error).status === 401;

export const isRefusal = (error: unknown) =>
  error instanceof AppError || refusalCode(error) !== undefined || isFromNobody(error);

/** Whether the store itself hasn't answered. A status above 500 comes from a proxy in front of it. */
export const isLost = (error: unknown) =>
  !isRefusal(error) &&
  graphQLErrors(error).length === 0 &&
  !(ServerError.is(error) && error.statusCode <= 500);
