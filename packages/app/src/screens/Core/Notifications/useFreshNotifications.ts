import { useEffect, useEffectEvent, useState } from 'react';
import { useNotifications } from '~/contexts/notifications/NotificationsProvider';

/** The push messages, loaded when the screen opens and when the customer pulls the list down. */
export function useFreshNotifications() {
  const { notifications, isLoading, hasFailed, onRefetch, onMarkAllPushMessagesAsRead } = useNotifications();
  const [isRefreshing, setRefreshing] = useState(false);

  /** Loads the messages, and then counts all of them as read. */
  async function update() {
    try {
      await onRefetch();
      onMarkAllPushMessagesAsRead();
    } catch (error) {
      console.debug('err', error);
    }
  }

  async function onRefresh() {
    setRefreshing(true);
    await update();
    setRefreshing(false);
  }

  const updateFirst = useEffectEvent(update);
  useEffect(() => void updateFirst(), []);

  return { notifications, isLoading, hasFailed, onRefresh, isRefreshing };
}
