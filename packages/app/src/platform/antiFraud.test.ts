/*
 * Runs `antiFraud.sessionId` with a faked location library, once with a fake of the native module
 * and once with none, and checks the ids that come back.
 */
import * as Location from 'expo-location';
import { TurboModuleRegistry } from 'react-native';
import { antiFraud } from './antiFraud';

jest.mock('expo-location', () => ({
  getForegroundPermissionsAsync: jest.fn(),
  requestForegroundPermissionsAsync: jest.fn(),
}));
const { getForegroundPermissionsAsync, requestForegroundPermissionsAsync } = jest.mocked(Location);
const answer = (granted: boolean) => ({ granted }) as Location.LocationPermissionResponse;

test('a session has an id and the device’s data, even if the customer doesn’t share their position', async () => {
  // Both fakes add their arguments to this one list, so it shows the order of the calls as well as
  // their values.
  const calls: unknown[][] = [];
  jest.spyOn(TurboModuleRegistry, 'get').mockReturnValue({
    generateSessionId: async (...values: unknown[]) => (calls.push(values), 'session-1'),
    collectDeviceInformation: async (...values: unknown[]) => calls.push(values),
  } as never);
  getForegroundPermissionsAsync.mockResolvedValue(answer(false));
  requestForegroundPermissionsAsync.mockResolvedValue(answer(false));

  expect(await antiFraud.sessionId()).toBe('session-1');
  expect(requestForegroundPermissionsAsync).toHaveBeenCalledTimes(1);
  // The id from the first call is handed to the second, so the device's data belongs to the same
  // session.
  expect(calls).toEqual([[''], ['', 'session-1']]);
});

test('a build without the service creates its own ids, a new one for each session', async () => {
  jest.spyOn(TurboModuleRegistry, 'get').mockReturnValue(null);
  getForegroundPermissionsAsync.mockResolvedValue(answer(true));
  const ids = [await antiFraud.sessionId(), await antiFraud.sessionId()];
  // Empty ids are filtered out and equal ones merge in the set, so only two different, real ids
  // give 2.
  expect(new Set(ids.filter(Boolean)).size).toBe(2);
});
