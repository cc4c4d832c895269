import { timeLimit } from '../utils/timeLimit';

async function readToken() {
  const { getDevicePushTokenAsync } = await import('expo-notifications');
  const { data } = await getDevicePushTokenAsync();
  return String(data ?? '');
}

/** The address at which push messages reach this device; empty when it has none, or none yet. */
export const pushToken = (): Promise<string> => timeLimit(2000, readToken()).catch(() => '');
