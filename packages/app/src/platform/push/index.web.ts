import { Emitter } from '~/utils/emitter';
import { isForDevelopment } from '../buildValues.web';
import { randomUuid } from '../uuid';
import { showNotice } from './notice';
import type { PushContent, Push } from './types';

const shown = new Set<{ close(): void }>();

function present({ title, body }: PushContent, onPress: () => void) {
  if (globalThis.Notification?.permission !== 'granted') return showNotice(title, body, onPress);
  const notification = new Notification(title, { body });
  notification.onclick = onPress;
  return notification;
}

/** Nothing is pushed to a browser, so there is nothing to ask for either. */
export const push: Push = {
  askPermission: async () => false,
  readToken: async () => '',
  onMessage: (listener) => Emitter.on('onPushMessage', listener),
  async show(message) {
    const notification = { id: randomUuid(), data: message.data };
    shown.add(present(message, () => Emitter.emit('onPushPress', notification)));
  },
  onPress: (listener) => Emitter.on('onPushPress', listener),
  onOpen: () => () => {},
  async clear() {
    for (const notification of shown) notification.close();
    shown.clear();
  },
};

type SampleMessage = { title?: string; body?: string; action?: unknown };

/** A push message for the browser's console. An action that is a text arrives as it stands, broken or not. */
function pushMessage({ title = '', body = '', action }: SampleMessage) {
  const text = typeof action === 'string' ? action : JSON.stringify(action);
  Emitter.emit('onPushMessage', { title, body, data: { action: text } } satisfies PushContent);
}

if (isForDevelopment) Object.assign(globalThis, { pushMessage });
