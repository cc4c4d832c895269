/*
 * Checks an SMS code against its requestId without a password; confirmSmsPasswordRecover takes the
 * same pair plus the password.
 */
import { graphql, mutationHook } from '../graphql';

export const VALIDATE_SMS_PASSWORD_RECOVER_MUTATION = graphql(`
  mutation ValidateSmsPasswordRecover($requestId: ID!, $code: String!) {
    validateSmsPasswordRecover(requestId: $requestId, code: $code) {
      message
    }
  }
`);

export const useValidateSmsPasswordRecoverMutation = mutationHook(VALIDATE_SMS_PASSWORD_RECOVER_MUTATION);
