/*
 * Sets a new password with the consumer id and token that validatePasswordRecoverToken also takes;
 * the password is sent only here.
 */
import { graphql, mutationHook } from '../graphql';

export const CONFIRM_PASSWORD_RECOVER_MUTATION = graphql(`
  mutation ConfirmPasswordRecover($consumerId: String!, $token: String!, $password: String!) {
    confirmPasswordRecover(consumerId: $consumerId, token: $token, password: $password) {
      message
    }
  }
`);

export const useConfirmPasswordRecoverMutation = mutationHook(CONFIRM_PASSWORD_RECOVER_MUTATION);
