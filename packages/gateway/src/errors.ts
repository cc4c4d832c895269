import { GraphQLError } from 'graphql';

interface Details {
  /** The code that the app's GraphQL client reacts to, such as "invalid_token". */
  code?: string;
  /** The server's own error. The app's screens check its `name`, `status` or `code`. */
  exception?: { name?: string; status?: number; code?: string };
}

/** An intended refusal, with a message for the customer and details for the app. Errors without a code are faults. */
export const refuse = (message: string, { code = 'refused', exception }: Details = {}) =>
  new GraphQLError(message, { extensions: { code, ...(exception && { exception }) } });

export const notFound = (message: string) =>
  refuse(message, { exception: { name: 'NotFoundError', status: 404 } });
