/*
 * Queries the push messages of the last two weeks and shares them through a context, along with
 * the states that a list needs: loading, failed, refetching. The query waits until the saved
 * session is restored. A login and each incoming push message fetch the list again, the latter
 * through `usePushMessaging`, which gets the same `refetch`.
 */
import { NetworkStatus } from '@apollo/client';
import { lightFormat } from 'date-fns/lightFormat';
import { subWeeks } from 'date-fns/subWeeks';
import { createContext, useContext, useEffect, useMemo, type PropsWithChildren } from 'react';
import { useRestored } from '~/client/restored';
import { usePushMessagesQuery, type PushMessage } from '~/graphql/notifications/pushMessages';
import { useConsumer } from '../session/ConsumerProvider';
import { isUnread, markAllAsRead } from './markAllAsRead';
import { usePushMessaging } from './usePushMessaging';

/**
 * Whole days keep the query's variables equal from one render to the next. With the time of day in
 * them, each render would ask for a new query.
 */
const dayOf = (date: Date) => lightFormat(date, 'yyyy-MM-dd');

/** The gateway expects the later day as `initialDate`. */
const lastTwoWeeks = () => ({ initialDate: dayOf(new Date()), finalDate: dayOf(subWeeks(new Date(), 2)) });

/**
 * A single array, so that the memoized value below doesn't change with every render while there
 * are no data.
 */
const none: PushMessage[] = [];

function useNotificationsValue() {
  const { isLoggedIn } = useConsumer();
  const { data, error, loading, networkStatus, refetch } = usePushMessagesQuery({
    variables: lastTwoWeeks(),
    nextFetchPolicy: 'cache-first',
    skip: !useRestored(), // the saved session says whose messages to fetch
  });
  const notifications = data?.pushMessages?.pushMessages ?? none;
  // that there were none earlier doesn't say that there are none now
  const hasNone = notifications.length === 0;
  // An error counts only while there is nothing to show: if a refetch fails with two messages
  // listed, these stay.
  const hasFailed = hasNone && !loading && Boolean(error);
  // A skipped query reports no loading and has no data either. `!data` makes that count as
  // loading, not as an empty list.
  const isLoading = hasNone && !hasFailed && (loading || !data);

  useEffect(() => {
    if (isLoggedIn) refetch().catch(() => {});
  }, [isLoggedIn, refetch]);
  usePushMessaging(refetch);

  return useMemo(
    () => ({
      notifications,
      unreadNotificationsCount: notifications.filter(isUnread).length,
      onRefetch: refetch,
      isLoading,
      hasFailed,
      isRefetching: networkStatus === NetworkStatus.refetch,
      onMarkAllPushMessagesAsRead: markAllAsRead,
    }),
    [notifications, isLoading, hasFailed, networkStatus, refetch],
  );
}

const NotificationsContext = createContext({} as ReturnType<typeof useNotificationsValue>);

export const useNotifications = () => useContext(NotificationsContext);

/** Receives push messages, and lists those of the last two weeks. */
export const NotificationsProvider = ({ children }: PropsWithChildren) => (
  <NotificationsContext value={useNotificationsValue()}>{children}</NotificationsContext>
);
