/*
 * Trades a refresh token for a new access token and refresh token, so callers must store both from
 * the answer.
 */
import { graphql, mutationHook } from '../graphql';

export const REFRESH_ACCESS_TOKEN_MUTATION = graphql(`
  mutation RefreshAccessToken($refreshToken: String!) {
    refreshAccessToken(refreshToken: $refreshToken) {
      accessToken
      refreshToken {
        expiresIn
        token
      }
    }
  }
`);

export const useRefreshAccessTokenMutation = mutationHook(REFRESH_ACCESS_TOKEN_MUTATION);
