import { CombinedGraphQLErrors, type ApolloCache, type ApolloLink } from '@apollo/client';
import { ErrorLink } from '@apollo/client/link/error';
import { from, mergeMap } from 'rxjs';
import { EGraphQLErrors, graphQLErrors } from '../graphQLErrors';
import { clearTokens, committedTokens, handleRefreshToken, stays } from '../tokens';
import { bearer } from './headers';
import { requestTokens } from './requestTokens';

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

async function freshToken({ client, getContext }: ApolloLink.Operation) {
  const { token } = committedTokens(client.cache);
  const isRenewedMeanwhile = token && getContext().headers?.authorization !== bearer(token);
  if (isRenewedMeanwhile) return;

  if (running?.session !== stays.value) {
    const started = { session: stays.value, refresh: refresh(client.cache) };
    running = started;
    const finish = () => {
      if (running === started) running = undefined;
    };
    started.refresh.then(finish, finish);
  }
  await running?.refresh;
}

/** A refusal ends the login, and what waited goes on as a guest's; without an answer everything stays as it was. */
async function refresh(cache: ApolloCache) {
  const started = stays.value;
  const { token, refreshToken } = committedTokens(cache);
  const current = refreshToken || token;
  const renewed = current && (await requestTokens(current));
  if (stays.value !== started) return; // the customer has logged out, or somebody else has logged in
  if (renewed) handleRefreshToken(cache, renewed);
  else clearTokens(cache);
}
