/*
 * Checks an emailed recovery flow's consumerId and token without a password, before
 * confirmPasswordRecover sends the same pair with one.
 */
import { graphql, mutationHook } from '../graphql';

export const VALIDATE_PASSWORD_RECOVER_TOKEN_MUTATION = graphql(`
  mutation ValidatePasswordRecoverToken($consumerId: ID!, $token: String!) {
    validatePasswordRecoverToken(consumerId: $consumerId, token: $token) {
      consumerId
    }
  }
`);

export const useValidatePasswordRecoverTokenMutation = mutationHook(VALIDATE_PASSWORD_RECOVER_TOKEN_MUTATION);
