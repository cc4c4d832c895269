import * as Notifications from 'expo-notifications';
import type { PressedNotification, Push } from './types';

/** Android groups notifications into channels, and the customer can mute each channel. */
const channel = { id: 'default', name: 'Default Channel' };

/** Whether it was sent to this phone, and not shown by the app itself. */
const isPushed = ({ trigger }: Notifications.NotificationRequest) => Object(trigger).type === 'push';

/** The data that the sender added to the text. iOS delivers it outside of the content. */
const dataOf = ({ content, trigger }: Notifications.NotificationRequest): PressedNotification['data'] => ({
  ...Object(trigger).payload,
  ...content.data,
});

Notifications.setNotificationHandler({
  // While the app is open, `show` displays each pushed message, so the system must not display it as well.
  async handleNotification({ request }) {
    const isShown = !isPushed(request);
    return {
      shouldShowBanner: isShown,
      shouldShowList: isShown,
      shouldPlaySound: isShown,
      shouldSetBadge: false,
    };
  },
});

/**
 * Reads a pressed notification and forgets the press. Otherwise it would be reported again when the app's code is
 * reloaded.
 */
function take({ notification }: Notifications.NotificationResponse): PressedNotification {
  Notifications.clearLastNotificationResponse();
  return { id: notification.request.identifier, data: dataOf(notification.request) };
}

export const push: Push = {
  async askPermission() {
    // Android only asks for permission once the app has a channel.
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
      if (isPushed(request)) listener({ title: title ?? '', body: body ?? '', data: dataOf(request) });
    });
    return () => subscription.remove();
  },

  async show(content) {
    await Notifications.scheduleNotificationAsync({ content, trigger: { channelId: channel.id } });
  },

  onPress(listener) {
    const subscription = Notifications.addNotificationResponseReceivedListener((response) => {
      if (!isPushed(response.notification.request)) listener(take(response));
    });
    return () => subscription.remove();
  },

  onOpen(listener) {
    const subscription = Notifications.addNotificationResponseReceivedListener((response) => {
      if (isPushed(response.notification.request)) listener(take(response));
    });
    const first = Notifications.getLastNotificationResponse();
    if (first) listener(take(first));
    return () => subscription.remove();
  },

  async clear() {
    await Notifications.dismissAllNotificationsAsync();
  },
};
