import { GraphQLError } from 'graphql';

interface Details {
  /** What the app's link chain acts on, such as "invalid_token". */
  code?: string;
  /** The server's own error: screens tell failures apart by its `name`, `status` or `code`. */
  exception?: { name?: string; status?: number; code?: string };
}

/** A refusal that the customer may read, with what the app needs to act on it. Errors without a code are faults. */
export const refuse = (message: string, { code = 'refused', exception }: Details = {}) =>
  new GraphQLError(message, { extensions: { code, ...(exception && { exception }) } });

export const notFound = (message: string) =>
  refuse(message, { exception: { name: 'NotFoundError', status: 404 } });
