/*
 * Chooses between placeholder, failure, empty state and list. useFreshNotifications loads the
 * messages on opening and provides the flags, which WhenLoaded gets as a whole; its retry and the
 * pull on the list both call the same onRefresh. Scrolling is left to the list, so the screen's
 * own is switched off.
 */
import { StyleSheet } from 'react-native';
import { List } from '~/components/kit/List/List';
import { Screen } from '~/components/frame/Screen/Screen';
import { Separator } from '~/components/kit/Separator/Separator';
import { WhenLoaded } from '~/components/kit/WhenLoaded/WhenLoaded';
import type { PushMessage } from '~/graphql/notifications/pushMessages';
import { space } from '~/theme/tokens';
import { NoNotificationFound } from './NoNotificationFound';
import { NotificationItem } from './NotificationItem';
import { NotificationShimmerItem } from './NotificationShimmerItem';
import { useFreshNotifications } from './useFreshNotifications';

/**
 * Puts the separator before each row but the first, so none trails the last. Being outside the
 * component, the function stays the same across renders.
 */
const renderItem = ({ item, index }: { item: PushMessage; index: number }) => (
  <>
    {index > 0 && <Separator my="t4" />}
    <NotificationItem item={item} />
  </>
);

/** The push messages of the last two weeks. */
export function Notifications() {
  // The list's length is read on every render, even while loading, so notifications has to be an
  // array from the start.
  const { notifications, ...state } = useFreshNotifications();

  return (
    <Screen
      noScroll
      noScrollContentPadding="t0"
      backgroundColor="white"
      bgStatusBar="client.primary.backgroundColor"
    >
      <WhenLoaded {...state} onRefetch={state.onRefresh} placeholder={<NotificationShimmerItem />}>
        {notifications.length ? (
          <List
            data={notifications}
            renderItem={renderItem}
            keyExtractor={({ id }) => id}
            contentContainerStyle={styles.content}
            onRefresh={state.onRefresh}
            isRefreshing={state.isRefreshing}
          />
        ) : (
          <NoNotificationFound />
        )}
      </WhenLoaded>
    </Screen>
  );
}

/**
 * flexGrow lets the content fill the list's height when there are only a few messages.
 */
const styles = StyleSheet.create({ content: { flexGrow: 1, padding: space.t4 } });
