import {
  ApolloClient,
  ApolloLink,
  CombinedGraphQLErrors,
  InMemoryCache,
  ServerError,
  type ApolloCache,
} from '@apollo/client';
import { ErrorLink } from '@apollo/client/link/error';
import { BaseHttpLink } from '@apollo/client/link/http';
import { from, mergeMap } from 'rxjs';
import { REFRESH_ACCESS_TOKEN_MUTATION } from '../../graphql/consumer/refreshAccessToken';
import { readTag } from '../../utils/readTag';
import { endpoint } from '../endpoint';
import { clearTokens, committedTokens, handleRefreshToken, session } from '../session';
import { bearer } from './headers';
import { loggerLink } from './logger';

export const EGraphQLErrors = { INVALID_TOKEN: 'invalid_token' } as const;

/**
 * An operation that the gateway answered with "invalid_token" waits for a fresh access token and is sent again,
 * once. All that fail meanwhile wait for the same refresh.
 */
export const refreshTokenLink = new ErrorLink(({ error, operation, forward }) => {
  const isTokenInvalid = graphQLErrors(error).some(
    ({ extensions }) => extensions?.code === EGraphQLErrors.INVALID_TOKEN,
  );
  if (isTokenInvalid) return from(freshToken(operation)).pipe(mergeMap(() => forward(operation)));
  if (!CombinedGraphQLErrors.is(error)) console.warn(`[Network error]: ${error}`);
});

let running: { session: number; refresh: Promise<void> } | undefined;

async function freshToken(operation: ApolloLink.Operation) {
  const { cache } = operation.client;
  const { token } = committedTokens(cache);
  const isRenewed = token && operation.getContext().headers?.authorization !== bearer(token);
  if (isRenewed) return;

  if (running?.session !== session.value) {
    const started = { session: session.value, refresh: refresh(cache) };
    running = started;
    const finish = () => {
      if (running === started) running = undefined;
    };
    started.refresh.then(finish, finish);
  }
  await running?.refresh;
}

/** Fails when the gateway can't be reached. A refusal ends the login: what waited goes on as a guest's. */
async function refresh(cache: ApolloCache) {
  const { token, refreshToken } = committedTokens(cache);
  const started = session.value;
  const renewed = await requestTokens(refreshToken || token);
  if (session.value !== started) return; // the customer has logged out, or somebody else has logged in
  if (renewed) handleRefreshToken(cache, renewed);
  else clearTokens(cache);
}

async function requestTokens(refreshToken: string | null | undefined) {
  if (!refreshToken) return null;
  try {
    const { data } = await refreshClient.mutate({
      mutation: REFRESH_ACCESS_TOKEN_MUTATION,
      variables: { refreshToken },
      fetchPolicy: 'no-cache',
    });
    return data?.refreshAccessToken;
  } catch (error) {
    const refusals = graphQLErrors(error);
    console.warn('** On Error Refresh **\n\n ', ...refusals);
    if (refusals.length === 0) throw error;
  }
}

/** Also those that come in the body of an HTTP error. */
function graphQLErrors(error: unknown): CombinedGraphQLErrors['errors'] {
  if (CombinedGraphQLErrors.is(error)) return error.errors;
  if (!ServerError.is(error)) return [];
  try {
    const { errors } = JSON.parse(error.bodyText);
    return Array.isArray(errors) ? errors : [];
  } catch {
    return [];
  }
}

const refreshClient = new ApolloClient({
  cache: new InMemoryCache(),
  devtools: { enabled: false },
  link: ApolloLink.from([
    loggerLink,
    new ApolloLink((operation, forward) => {
      operation.setContext({ headers: { 'vd-origin': 'app', accountid: readTag('ACCOUNT_ID') ?? '' } });
      return forward(operation);
    }),
    new BaseHttpLink({ uri: endpoint }),
  ]),
});
