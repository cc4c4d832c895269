/*
 * Changes a password, given the old and the new one; both are required, and the answer is just a
 * message.
 */
import { graphql, mutationHook } from '../graphql';

export const CHANGE_PASSWORD_MUTATION = graphql(`
  mutation ChangePassword($oldPassword: String!, $newPassword: String!) {
    changePassword(oldPassword: $oldPassword, newPassword: $newPassword) {
      message
    }
  }
`);

export const useChangePasswordMutation = mutationHook(CHANGE_PASSWORD_MUTATION);
