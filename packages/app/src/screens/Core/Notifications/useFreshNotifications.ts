import { useEffect, useEffectEvent, useState } from 'react';
import { useNotifications } from '~/contexts/notifications/NotificationsProvider';

/** The push messages, asked for when the screen opens and whenever the customer pulls them down. */
export function useFreshNotifications() {
  const { notifications, isLoading, hasFailed, onRefetch, onMarkAllPushMessagesAsRead } = useNotifications();
  const [isRefreshing, setRefreshing] = useState(false);

  /** Whoever sees the newest messages has read them. */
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
