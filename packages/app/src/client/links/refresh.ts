import { CombinedGraphQLErrors, type ApolloCache, type ApolloLink } from '@apollo/client';
import { ErrorLink } from '@apollo/client/link/error';
import { from, mergeMap } from 'rxjs';
import { oneTabAtATime } from '~/platform/oneTabAtATime';
import { AppEvents, Emitter } from '~/utils/emitter';
import { EGraphQLErrors, graphQLErrors } from '../graphQLErrors';
import { TOKEN_QUERY } from '../localState';
import { tokensOfOtherTab, whenTokensStored } from '../keepTokens';
import { timeLimits } from '../requestContext';
import { clearTokens, committedTokens, handleRefreshToken, sessionCount } from '../tokens';
import { bearer } from './headers';
import { requestTokens } from './requestTokens';

/**
 * When the gateway answers "invalid_token", the operation waits for a fresh access token and is sent again, once. All
 * operations that fail meanwhile wait for the same refresh.
 */
export const refreshTokenLink: ErrorLink = new ErrorLink(({ error, operation, forward }) => {
  const isTokenInvalid = graphQLErrors(error).some(
    ({ extensions }) => extensions?.code === EGraphQLErrors.INVALID_TOKEN,
  );
  if (isTokenInvalid) {
    return from(freshToken(operation)).pipe(
      // a token from another tab may have expired as well, so this one may be refreshed once more
      mergeMap((isFromOtherTab) =>
        isFromOtherTab ? refreshTokenLink.request(operation, forward) : forward(operation),
      ),
    );
  }
  if (!CombinedGraphQLErrors.is(error)) console.warn(`[Network error]: ${error}`);
});

let running: { session: number; refresh: Promise<boolean> } | undefined;

/** Resolves to whether the token was taken over from another browser tab. */
async function freshToken({ client, getContext }: ApolloLink.Operation) {
  const { token } = committedTokens(client.cache);
  const isRenewedMeanwhile = token && getContext().headers?.authorization !== bearer(token);
  if (isRenewedMeanwhile) return false;

  if (running?.session !== sessionCount.value) {
    const started = { session: sessionCount.value, refresh: refresh(client.cache) };
    running = started;
    const finish = () => {
      if (running === started) running = undefined;
    };
    started.refresh.then(finish, finish);
  }
  return running.refresh;
}

/** Logs the customer out, and tells them unless they are just logging out themselves. */
function endSession(cache: ApolloCache) {
  const isShown = Boolean(cache.readQuery({ query: TOKEN_QUERY, optimistic: true })?.token);
  clearTokens(cache);
  if (isShown) Emitter.emit(AppEvents.onSessionEnd);
}

/**
 * Gets new tokens. If the gateway refuses, the customer is logged out, and the waiting operations go on as a guest's.
 * If it doesn't answer, everything stays as it was.
 * Some gateways accept a refresh token only once. Two browser tabs share one, so the second tab takes over what the
 * first has received.
 */
async function refresh(cache: ApolloCache) {
  const session = sessionCount.value;
  return oneTabAtATime('refresh', timeLimits.turn, async () => {
    const ofOtherTab = await tokensOfOtherTab();
    const { token, refreshToken } = committedTokens(cache);
    const current = refreshToken || token;
    const renewed = ofOtherTab ?? (current && (await requestTokens(current)));
    // the customer may have logged out, or somebody else may have logged in
    if (sessionCount.value === session) {
      if (renewed) handleRefreshToken(cache, renewed);
      else endSession(cache);
      await whenTokensStored();
    }
    return Boolean(ofOtherTab);
  });
}
