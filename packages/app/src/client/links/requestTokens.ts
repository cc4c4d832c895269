import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { BaseHttpLink } from '@apollo/client/link/http';
import { REFRESH_ACCESS_TOKEN_MUTATION } from '~/graphql/consumer/refreshAccessToken';
import { endpoint } from '../endpoint';
import { graphQLErrors } from '../graphQLErrors';
import { timeLimits } from '../requestContext';
import { callerHeaders } from './callerHeaders';
import { loggerLink } from './logger';
import { timeLimitLink } from './timeLimit';

/** The refresh has its own client: it must neither wait in the app's links nor send the expired token. */
const refreshClient = new ApolloClient({
  cache: new InMemoryCache(),
  devtools: { enabled: false },
  link: ApolloLink.from([
    loggerLink,
    new ApolloLink((operation, forward) => {
      operation.setContext({ headers: callerHeaders(), timeLimit: timeLimits.tokens });
      return forward(operation);
    }),
    timeLimitLink,
    new BaseHttpLink({ uri: endpoint }),
  ]),
});

/** Returns the new tokens, or nothing if the gateway refuses. Throws if the gateway can't be reached. */
export async function requestTokens(refreshToken: string) {
  try {
    const { data } = await refreshClient.mutate({
      mutation: REFRESH_ACCESS_TOKEN_MUTATION,
      variables: { refreshToken },
      fetchPolicy: 'no-cache', // the tokens must not lie in a second cache
    });
    return data?.refreshAccessToken;
  } catch (error) {
    const refusals = graphQLErrors(error);
    console.warn('** On Error Refresh **\n\n ', ...refusals);
    if (refusals.length === 0) throw error;
  }
}
