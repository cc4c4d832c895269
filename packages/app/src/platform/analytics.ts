import type { Mixpanel } from 'mixpanel-react-native';
import { device } from './device';
import { storage } from './storage';

export type EventProperties = Record<string, unknown>;

/** Where the library keeps what it couldn't send yet; on phones its native side has a place of its own. */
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

/** Sends nothing, and doesn't even load the library, when the build has no key. */
export async function sendEvent(projectKey: string | null, name: string, properties: EventProperties) {
  if (!projectKey) return;
  starting ??= start(projectKey);
  try {
    (await starting).track(name, properties);
  } catch {
    starting = undefined;
  }
}
