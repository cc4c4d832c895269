import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { BaseHttpLink } from '@apollo/client/link/http';
import { REFRESH_ACCESS_TOKEN_MUTATION } from '~/graphql/consumer/refreshAccessToken';
import { endpoint } from '../endpoint';
import { graphQLErrors } from '../graphQLErrors';
import { callerHeaders } from './callerHeaders';
import { loggerLink } from './logger';
import { patienceLink } from './patience';

/** Everything that the gateway has refused waits for the new tokens. */
const patience = 10_000;

/** A client of its own: a refresh must neither wait in the app's links nor carry the token that it replaces. */
const refreshClient = new ApolloClient({
  cache: new InMemoryCache(),
  devtools: { enabled: false },
  link: ApolloLink.from([
    loggerLink,
    new ApolloLink((operation, forward) => {
      operation.setContext({ headers: callerHeaders(), patience });
      return forward(operation);
    }),
    patienceLink,
    new BaseHttpLink({ uri: endpoint }),
  ]),
});

/** The new tokens, or nothing when the gateway refuses them. Fails when it can't be reached. */
export async function requestTokens(refreshToken: string) {
  try {
    const { data } = await refreshClient.mutate({
      mutation: REFRESH_ACCESS_TOKEN_MUTATION,
      variables: { refreshToken },
      fetchPolicy: 'no-cache', // tokens are kept in one place only
    });
    return data?.refreshAccessToken;
  } catch (error) {
    const refusals = graphQLErrors(error);
    console.warn('** On Error Refresh **\n\n ', ...refusals);
    if (refusals.length === 0) throw error;
  }
}
