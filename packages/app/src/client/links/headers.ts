import { ApolloLink } from '@apollo/client';
import { committedTokens } from '../tokens';
import { callerHeaders } from './callerHeaders';

export const bearer = (token: string | null | undefined) => (token ? `Bearer ${token}` : '');

/** The gateway allows browsers exactly these headers. With any other one, every request from a browser fails. */
export const headersLink = (sessionId: string) =>
  new ApolloLink((operation, forward) => {
    const { token } = committedTokens(operation.client.cache);
    operation.setContext(({ headers }) => ({
      headers: {
        ...headers,
        ...callerHeaders(),
        'session-id': sessionId,
        authorization: bearer(token),
        chatbot: '',
      },
    }));
    return forward(operation);
  });
