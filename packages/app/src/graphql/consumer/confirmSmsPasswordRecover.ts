/*
 * Sets a new password by SMS code; requestId comes from the answer of requestSmsPasswordRecover,
 * not from the consumer's id.
 */
import { graphql, mutationHook } from '../graphql';

export const CONFIRM_SMS_PASSWORD_RECOVER_MUTATION = graphql(`
  mutation ConfirmSmsPasswordRecover($requestId: ID!, $code: String!, $password: String!) {
    confirmSmsPasswordRecover(requestId: $requestId, code: $code, password: $password) {
      message
    }
  }
`);

export const useConfirmSmsPasswordRecoverMutation = mutationHook(CONFIRM_SMS_PASSWORD_RECOVER_MUTATION);
