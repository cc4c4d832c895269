import type { ApolloCache } from '@apollo/client';
import { BehaviorSubject } from 'rxjs';
import { REFRESH_TOKEN_QUERY, TOKEN_QUERY } from './localState';

/**
 * Goes up with every login and logout, but not when a token is renewed. Whoever remembers the number can tell whether
 * the session is still the same.
 */
export const sessionCount = new BehaviorSubject(0);

let isSameSession = false;

/**
 * The tokens without optimistic changes. A logout hides the tokens before it is answered, but it still needs them
 * itself, and so does every other operation that is still waiting.
 */
export const committedTokens = (cache: ApolloCache) => ({
  token: cache.readQuery({ query: TOKEN_QUERY, optimistic: false })?.token,
  refreshToken: cache.readQuery({ query: REFRESH_TOKEN_QUERY, optimistic: false })?.refreshToken,
});

export function followSessions(cache: ApolloCache) {
  let { token } = committedTokens(cache);
  cache.watch({
    query: TOKEN_QUERY,
    optimistic: false,
    callback({ result }) {
      if (result?.token === token) return;
      token = result?.token;
      if (!isSameSession) sessionCount.next(sessionCount.value + 1);
    },
  });
}

/**
 * Changes both tokens without counting a new session. Watchers see both change at once; otherwise they would store a
 * half-changed pair.
 */
function withinSession(cache: ApolloCache, update: (cache: ApolloCache) => void) {
  isSameSession = true;
  try {
    cache.batch({ update });
  } finally {
    isSameSession = false;
  }
}

interface RenewedTokens {
  accessToken: string;
  refreshToken?: { token: string } | null;
}

export const handleRefreshToken = (cache: ApolloCache, { accessToken, refreshToken }: RenewedTokens) =>
  withinSession(cache, () => {
    if (refreshToken) writeRefreshToken(cache, refreshToken.token);
    cache.writeQuery({ query: TOKEN_QUERY, data: { token: accessToken } });
  });

export const clearTokens = (cache: ApolloCache) =>
  withinSession(cache, () => {
    writeRefreshToken(cache, null);
    cache.writeQuery({ query: TOKEN_QUERY, data: { token: null } });
  });

const writeRefreshToken = (cache: ApolloCache, refreshToken: string | null) =>
  cache.writeQuery({ query: REFRESH_TOKEN_QUERY, data: { refreshToken } });
