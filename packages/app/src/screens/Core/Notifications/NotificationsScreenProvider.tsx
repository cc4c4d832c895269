/*
 * Refetches the push messages when the provider mounts and shares a refetch function and its
 * spinner flag through a context. Both paths go through update, which marks the messages as read
 * only after they have arrived.
 */
import {
  createContext,
  useContext,
  useEffect,
  useEffectEvent,
  useState,
  type PropsWithChildren,
} from 'react';
import { useNotifications } from '~/contexts/notifications/NotificationsProvider';

function useNotificationsScreenValue() {
  const { onRefetch, onMarkAllPushMessagesAsRead } = useNotifications();
  const [isRefetchingScreen, setRefetchingScreen] = useState(false);

  /** Whoever sees the newest messages has read them. */
  async function update() {
    try {
      await onRefetch();
      onMarkAllPushMessagesAsRead();
    } catch (error) {
      // Failures end here, so update never rejects and the spinner below is always switched off
      // again.
      console.debug('err', error);
    }
  }

  // Without the argument the refetch stays silent and the flag doesn't change.
  async function onRefetchNotifications(showsSpinner = false) {
    if (showsSpinner) setRefetchingScreen(true);
    await update();
    if (showsSpinner) setRefetchingScreen(false);
  }

  // Lets the effect run just once, at mounting, and still call the current update.
  const updateFirst = useEffectEvent(update);
  useEffect(() => void updateFirst(), []);

  return { onRefetchNotifications, isRefetchingScreen };
}

const NotificationsScreenContext = createContext({} as ReturnType<typeof useNotificationsScreenValue>);

export const useNotificationsScreen = () => useContext(NotificationsScreenContext);

export const NotificationsScreenProvider = ({ children }: PropsWithChildren) => (
  <NotificationsScreenContext value={useNotificationsScreenValue()}>{children}</NotificationsScreenContext>
);
