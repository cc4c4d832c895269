import { CombinedGraphQLErrors, type ApolloCache, type ApolloLink } from '@apollo/client';
import { ErrorLink } from '@apollo/client/link/error';
import { from, mergeMap } from 'rxjs';
import { oneTabAtATime } from '~/platform/oneTabAtATime';
import { AppEvents, Emitter } from '~/utils/emitter';
import { EGraphQLErrors, graphQLErrors } from '../graphQLErrors';
import { TOKEN_QUERY } from '../localState';
import { tokensOfOtherTab, whenTokensStored } from '../keepTokens';
import { clearTokens, committedTokens, handleRefreshToken, stays } from '../tokens';
import { bearer } from './headers';
import { requestTokens } from './requestTokens';

/**
 * An operation that the gateway answered with "invalid_token" waits for a fresh access token and is sent again,
 * once. All that fail meanwhile wait for the same refresh.
 */
export const refreshTokenLink: ErrorLink = new ErrorLink(({ error, operation, forward }) => {
  const isTokenInvalid = graphQLErrors(error).some(
    ({ extensions }) => extensions?.code === EGraphQLErrors.INVALID_TOKEN,
  );
  if (isTokenInvalid) {
    return from(freshToken(operation)).pipe(
      // the token of another tab may have expired, too
      mergeMap((isTaken) => (isTaken ? refreshTokenLink.request(operation, forward) : forward(operation))),
    );
  }
  if (!CombinedGraphQLErrors.is(error)) console.warn(`[Network error]: ${error}`);
});

let running: { session: number; refresh: Promise<boolean> } | undefined;

/** Answers whether the token was taken over from another tab of the browser. */
async function freshToken({ client, getContext }: ApolloLink.Operation) {
  const { token } = committedTokens(client.cache);
  const isRenewedMeanwhile = token && getContext().headers?.authorization !== bearer(token);
  if (isRenewedMeanwhile) return false;

  if (running?.session !== stays.value) {
    const started = { session: stays.value, refresh: refresh(client.cache) };
    running = started;
    const finish = () => {
      if (running === started) running = undefined;
    };
    started.refresh.then(finish, finish);
  }
  return running.refresh;
}

/** Whoever is just logging out needn't hear of it. */
function endSession(cache: ApolloCache) {
  const isShown = Boolean(cache.readQuery({ query: TOKEN_QUERY, optimistic: true })?.token);
  clearTokens(cache);
  if (isShown) Emitter.emit(AppEvents.onSessionEnd);
}

/**
 * A refusal ends the login, and what waited goes on as a guest's; without an answer everything stays as it was.
 * Where each refresh token counts once, a second tab of the browser would be refused: it takes what the first received.
 */
async function refresh(cache: ApolloCache) {
  const started = stays.value;
  return oneTabAtATime('refresh', async () => {
    const taken = await tokensOfOtherTab();
    const { token, refreshToken } = committedTokens(cache);
    const current = refreshToken || token;
    const renewed = taken ?? (current && (await requestTokens(current)));
    // the customer may have logged out, or somebody else may have logged in
    if (stays.value === started) {
      if (renewed) handleRefreshToken(cache, renewed);
      else endSession(cache);
      await whenTokensStored();
    }
    return Boolean(taken);
  });
}
