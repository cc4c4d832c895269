import { push } from '~/platform/push';

/** Asks for permission to show notifications, and hands over the action of each one that opens the app. */
export async function setupFirebaseMessaging(handleActionString: (text: unknown) => void) {
  if (await push.askPermission()) push.onOpen(({ data }) => handleActionString(data.action));
}
