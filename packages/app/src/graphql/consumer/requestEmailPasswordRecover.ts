/*
 * Starts password recovery by email; the returned consumerId is what the later validate and
 * confirm steps need.
 */
import { graphql, mutationHook } from '../graphql';

/**
 * The three identifiers are nullable, so the caller chooses which to send.
 */
export const REQUEST_EMAIL_PASSWORD_RECOVER_MUTATION = graphql(`
  mutation RequestEmailPasswordRecover($email: String, $documentNo: String, $consumerIdentifier: String) {
    requestPasswordRecover(email: $email, documentNo: $documentNo, consumerIdentifier: $consumerIdentifier) {
      consumerId
      email
    }
  }
`);

export const useRequestEmailPasswordRecoverMutation = mutationHook(REQUEST_EMAIL_PASSWORD_RECOVER_MUTATION);
