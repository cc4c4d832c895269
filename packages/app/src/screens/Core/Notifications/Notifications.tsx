import { StyleSheet } from 'react-native';
import { List } from '~/components/kit/List/List';
import { Screen } from '~/components/frame/Screen/Screen';
import { Separator } from '~/components/kit/Separator/Separator';
import { useNotifications } from '~/contexts/notifications/NotificationsProvider';
import type { PushMessage } from '~/graphql/notifications/pushMessages';
import { space } from '~/theme/tokens';
import { NoNotificationFound } from './NoNotificationFound';
import { NotificationItem } from './NotificationItem';
import { NotificationShimmerItem } from './NotificationShimmerItem';
import { NotificationsScreenProvider, useNotificationsScreen } from './NotificationsScreenProvider';

const renderItem = ({ item, index }: { item: PushMessage; index: number }) => (
  <>
    {index > 0 && <Separator my="t4" />}
    <NotificationItem item={item} />
  </>
);

function Messages() {
  const { notifications, isLoading } = useNotifications();
  const { onRefetchNotifications, isRefetchingScreen } = useNotificationsScreen();

  if (isLoading) return <NotificationShimmerItem />;
  if (!notifications.length) return <NoNotificationFound />;
  return (
    <List
      data={notifications}
      renderItem={renderItem}
      keyExtractor={({ id }) => id}
      contentContainerStyle={styles.content}
      onRefresh={() => onRefetchNotifications(true)}
      isRefreshing={isRefetchingScreen}
    />
  );
}

const NotificationsScreen = () => (
  <Screen
    noScroll
    noScrollContentPadding="t0"
    backgroundColor="white"
    bgStatusBar="client.primary.backgroundColor"
  >
    <Messages />
  </Screen>
);

/** The push messages of the last two weeks. */
export const Notifications = () => (
  <NotificationsScreenProvider>
    <NotificationsScreen />
  </NotificationsScreenProvider>
);

const styles = StyleSheet.create({ content: { flexGrow: 1, padding: space.t4 } });
