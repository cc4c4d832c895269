import { push } from '~/platform/push';

/** Asks whether messages may be shown, and hands over the action of each by which the customer comes to the app. */
export async function setupFirebaseMessaging(handleActionString: (text: unknown) => void) {
  if (await push.askPermission()) push.onOpen(({ data }) => handleActionString(data.action));
}
