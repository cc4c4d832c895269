import { ApolloLink } from '@apollo/client';
import { readTag } from '~/platform/readTag';
import { committedTokens } from '../tokens';

export const bearer = (token: string | null | undefined) => (token ? `Bearer ${token}` : '');

/** The gateway names these headers to browsers: one more, and every request from a browser fails. */
export const headersLink = (sessionId: string) =>
  new ApolloLink((operation, forward) => {
    const { token } = committedTokens(operation.client.cache);
    operation.setContext(({ headers }) => ({
      headers: {
        ...headers,
        'vd-origin': 'app',
        'session-id': sessionId,
        authorization: bearer(token),
        chatbot: '',
        accountid: readTag('ACCOUNT_ID') ?? '',
      },
    }));
    return forward(operation);
  });
