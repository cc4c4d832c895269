/*
 * Connects the phone's push events to the app. An arriving message is shown and then refetches the
 * list; a press is tracked and runs its action. On mounting, the hook subscribes first and then
 * registers: it asks for permission, reads the device token, sends it to the gateway and refetches
 * the messages. Failures end here and never reach the screens.
 */
import { useContext, useEffect, useEffectEvent } from 'react';
import { client } from '~/client/client';
import { FCM_TOKEN } from '~/client/localState';
import { ClickTargetType } from '~/graphql/enums';
import { ADD_USER_PUSH_TOKEN_MUTATION } from '~/graphql/notifications/addUserPushToken';
import { reportFailure } from '~/platform/crashReports/failures';
import { push } from '~/platform/push';
import type { PushContent } from '~/platform/push/types';
import { NavigationContainerRefContext } from '~/navigation/library';
import { useActionLink } from '../actionLink/useActionLink';
import { useTrackUserClick } from '../tracking/trackUser';
import { readAction } from './readAction';
import { setupFirebaseMessaging } from './setupFirebaseMessaging';
import { whenScreensOpen } from './whenScreensOpen';

async function registerToken(pushToken: string) {
  // The token noted earlier goes along with the new one; it is undefined if the cache holds none.
  const oldPushToken = client.readQuery({ query: FCM_TOKEN })?.fcmToken;
  await client.mutate({ mutation: ADD_USER_PUSH_TOKEN_MUTATION, variables: { pushToken, oldPushToken } });
}

/** Registers this device for push messages, shows those that arrive, and runs the action of those that are pressed. */
export function usePushMessaging(refetch: () => Promise<unknown>) {
  const onAction = useActionLink();
  const { trackUserClick } = useTrackUserClick();
  const container = useContext(NavigationContainerRefContext);

  const handleActionString = useEffectEvent((text: unknown, clickTargetId = '') => {
    try {
      // Must come before the tracking: a text without an action throws here, so its press isn't
      // counted as a click.
      const action = readAction(text);
      void trackUserClick({ clickTargetId, clickTargetType: ClickTargetType.NOTIFICATION });
      onAction(action);
    } catch (error) {
      console.debug('err', error);
    }
  });

  const receive = useEffectEvent(async (message: PushContent) => {
    // A message without title and body shows nothing, but still refreshes the list.
    if (message.title || message.body) await push.show(message);
    await refetch();
  });

  const register = useEffectEvent(async () => {
    try {
      // The press that started the app can arrive before any screen exists, so its action waits. A
      // refused permission only skips this listener; the token is registered all the same.
      await setupFirebaseMessaging(
        (text) => container && whenScreensOpen(container, () => handleActionString(text)),
      );
      const pushToken = await push.readToken();
      if (!pushToken) return;
      // Caught separately, so that the list is refetched even if the gateway refuses the token.
      await registerToken(pushToken).catch(ignore);
      await refetch().catch(ignore);
    } catch (error) {
      reportFailure(`No push messages reach this device: ${error}`);
    }
  });

  // Effect events see the values of the latest render, so the empty dependency list is enough and
  // the phone is subscribed to once per mount.
  useEffect(() => {
    const stopMessages = push.onMessage((message) => void receive(message).catch(ignore));
    const stopPresses = push.onPress(({ id, data }) => handleActionString(data.action, id));
    void register();
    return () => {
      stopMessages();
      stopPresses();
    };
  }, []);
}

const ignore = () => {}; // the next message or the next start tries again
