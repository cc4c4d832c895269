/*
 * Marks the push messages as read without variables; the reply holds no messages, just a text.
 */
import { graphql, mutationHook } from '../graphql';

export const MARK_ALL_PUSH_MESSAGES_AS_READ_MUTATION = graphql(`
  mutation MarkAllPushMessagesAsRead {
    markAllPushMessagesAsRead {
      message
    }
  }
`);

export const useMarkAllPushMessagesAsReadMutation = mutationHook(MARK_ALL_PUSH_MESSAGES_AS_READ_MUTATION);
