/*
 * Registers a push token; $oldPushToken is nullable, so a first registration can leave it out.
 */
import { graphql, mutationHook } from '../graphql';

export const ADD_USER_PUSH_TOKEN_MUTATION = graphql(`
  mutation AddUserPushToken($pushToken: String!, $oldPushToken: String) {
    addUserPushToken(pushToken: $pushToken, oldPushToken: $oldPushToken) {
      message
    }
  }
`);

export const useAddUserPushTokenMutation = mutationHook(ADD_USER_PUSH_TOKEN_MUTATION);
