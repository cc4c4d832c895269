import { cacheHelper } from '~/client/cacheHelper';
import { client } from '~/client/client';
import { MARK_ALL_PUSH_MESSAGES_AS_READ_MUTATION } from '~/graphql/notifications/markAllPushMessagesAsRead';
import { PUSH_MESSAGES_QUERY, type PushMessage } from '~/graphql/notifications/pushMessages';
import { push } from '~/platform/push';
import { debounceTime } from '~/utils/debounceTime';
import { readSession } from '../session/readSession';

export const isUnread = ({ read }: PushMessage) => read === false;

/** Milliseconds in which the customer can see which messages are new. */
const delay = 2000;

/** Clears the phone's notifications at once, and marks the customer's messages as read a moment later. */
export function markAllAsRead() {
  void push.clear();
  const messages = cacheHelper.readQuery(PUSH_MESSAGES_QUERY)?.pushMessages?.pushMessages;
  if (messages?.some(isUnread) && readSession().isLoggedIn) debounceTime(send, delay, 'push messages read');
}

async function send() {
  const marked = 'marked';
  try {
    await client.mutate({
      mutation: MARK_ALL_PUSH_MESSAGES_AS_READ_MUTATION,
      optimisticResponse: { markAllPushMessagesAsRead: { message: marked } },
      update(cache, { data }) {
        if (data?.markAllPushMessagesAsRead?.message !== marked) return;
        cache.updateQuery({ query: PUSH_MESSAGES_QUERY }, (cached) => {
          if (!cached?.pushMessages) return;
          const pushMessages = cached.pushMessages.pushMessages.map((message) => ({
            ...message,
            read: true,
          }));
          return { pushMessages: { ...cached.pushMessages, pushMessages } };
        });
      },
    });
  } catch {
    // the messages show as unread again
  }
}
