import * as Notifications from 'expo-notifications';
import type { PressedNotification, Push } from './types';

/** Android groups notifications by channel, which the customer can silence one by one. */
const channel = { id: 'default', name: 'Default Channel' };

const hasCome = ({ trigger }: Notifications.NotificationRequest) => Object(trigger).type === 'push';

/** What the sender put beside the text: iOS keeps it apart from the content. */
const dataOf = ({ content, trigger }: Notifications.NotificationRequest): PressedNotification['data'] => ({
  ...Object(trigger).payload,
  ...content.data,
});

Notifications.setNotificationHandler({
  // while the app is in front, `show` repeats what has come: the system must not show it a second time
  async handleNotification({ request }) {
    const isShown = !hasCome(request);
    return {
      shouldShowBanner: isShown,
      shouldShowList: isShown,
      shouldPlaySound: isShown,
      shouldSetBadge: false,
    };
  },
});

/** A press is told once: without this, the app would find it again whenever its code is loaded anew. */
function take({ notification }: Notifications.NotificationResponse): PressedNotification {
  Notifications.clearLastNotificationResponse();
  return { id: notification.request.identifier, data: dataOf(notification.request) };
}

export const push: Push = {
  async askPermission() {
    // Android asks only for an app that has a channel
    await Notifications.setNotificationChannelAsync(channel.id, {
      name: channel.name,
      importance: Notifications.AndroidImportance.HIGH,
    });
    const { granted, ios } = await Notifications.requestPermissionsAsync();
    return granted || ios?.status === Notifications.IosAuthorizationStatus.PROVISIONAL;
  },

  async readToken() {
    const { data } = await Notifications.getDevicePushTokenAsync();
    return String(data ?? '');
  },

  onMessage(listener) {
    const subscription = Notifications.addNotificationReceivedListener(({ request }) => {
      const { title, body } = request.content;
      if (hasCome(request)) listener({ title: title ?? '', body: body ?? '', data: dataOf(request) });
    });
    return () => subscription.remove();
  },

  async show(content) {
    await Notifications.scheduleNotificationAsync({ content, trigger: { channelId: channel.id } });
  },

  onPress(listener) {
    const subscription = Notifications.addNotificationResponseReceivedListener((response) => {
      if (!hasCome(response.notification.request)) listener(take(response));
    });
    return () => subscription.remove();
  },

  onOpen(listener) {
    const subscription = Notifications.addNotificationResponseReceivedListener((response) => {
      if (hasCome(response.notification.request)) listener(take(response));
    });
    const first = Notifications.getLastNotificationResponse();
    if (first) listener(take(first));
    return () => subscription.remove();
  },

  async clear() {
    await Notifications.dismissAllNotificationsAsync();
  },
};
