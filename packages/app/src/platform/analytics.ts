import type { Mixpanel } from 'mixpanel-react-native';
import { device } from './device';
import { storage } from './storage';

export type EventProperties = Record<string, unknown>;

/** Browsers store events that couldn't be sent yet here. On phones the native library has its own storage. */
const unsent = {
  getItem: async (key: string) => storage.read(key),
  setItem: async (key: string, text: string) => void storage.write(key, text),
  removeItem: async (key: string) => storage.remove(key),
};

let starting: Promise<Mixpanel> | undefined;

async function start(projectKey: string) {
  const { Mixpanel: Client } = await import('mixpanel-react-native');
  const isBrowser = device.platform === 'web';
  const mixpanel = isBrowser ? new Client(projectKey, true, false, unsent) : new Client(projectKey, true);
  await mixpanel.init();
  return mixpanel;
}

/** Without a key in the build, nothing is sent and the library isn't even loaded. */
export async function sendEvent(projectKey: string | null, name: string, properties: EventProperties) {
  if (!projectKey) return;
  starting ??= start(projectKey);
  try {
    (await starting).track(name, properties);
  } catch {
    starting = undefined;
  }
}
