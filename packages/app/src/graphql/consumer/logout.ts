/*
 * Ends a session by its refresh token; the push token may be left out.
 */
import { graphql, mutationHook } from '../graphql';

export const LOGOUT_MUTATION = graphql(`
  mutation Logout($refreshToken: String!, $pushToken: String) {
    logout(refreshToken: $refreshToken, pushToken: $pushToken) {
      message
    }
  }
`);

export const useLogoutMutation = mutationHook(LOGOUT_MUTATION);
