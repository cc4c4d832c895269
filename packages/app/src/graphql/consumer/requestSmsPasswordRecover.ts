/*
 * Starts password recovery by SMS; the returned requestId ties the later validate and confirm
 * steps to this request.
 */
import { graphql, mutationHook } from '../graphql';

/**
 * Unlike the email variant, both variables are required.
 */
export const REQUEST_SMS_PASSWORD_RECOVER_MUTATION = graphql(`
  mutation RequestSmsPasswordRecover($consumerIdentifier: String!, $phone: String!) {
    requestSmsPasswordRecover(consumerIdentifier: $consumerIdentifier, phone: $phone) {
      requestId
      messageSent
      retryAfter
    }
  }
`);

export const useRequestSmsPasswordRecoverMutation = mutationHook(REQUEST_SMS_PASSWORD_RECOVER_MUTATION);
