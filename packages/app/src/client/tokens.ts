import type { ApolloCache } from '@apollo/client';
import { BehaviorSubject } from 'rxjs';
import { REFRESH_TOKEN_QUERY, TOKEN_QUERY } from './localState';

/** Counts the customers' stays: a login or a logout begins the next one, a renewed token doesn't. */
export const stays = new BehaviorSubject(0);

let renewing = false;

/**
 * The tokens as they were last really written. An optimistic logout only hides them: the logout itself, and
 * whatever has to be repeated until it is answered, still need them.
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
      if (!renewing) stays.next(stays.value + 1);
    },
  });
}

/** Whoever watches the tokens sees both change at once: half of a change would be stored, and end another login. */
function withinSession(cache: ApolloCache, update: (cache: ApolloCache) => void) {
  renewing = true;
  try {
    cache.batch({ update });
  } finally {
    renewing = false;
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
