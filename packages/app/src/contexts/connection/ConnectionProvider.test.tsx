/*
 * Renders the provider under fake timers with a mocked network module, and reads `isOnline`
 * through the hook. `mockReading` decides what a fetch answers, and `mockReport` plays the phone's
 * own report of a change. `connect` must come before any report, because the provider's
 * subscription is what fills `mockReport`.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { NetworkState } from '~/platform/network';
import { ConnectionProvider, useConnection } from './ConnectionProvider';

const online = { isConnected: true, isInternetReachable: true };
const unknown = { isConnected: true, isInternetReachable: null };
const unreachable = { isConnected: true, isInternetReachable: false };
const disconnected = { isConnected: false, isInternetReachable: false };

let mockReading: NetworkState | Error;
const mockFetch = jest.fn(async () => {
  if (mockReading instanceof Error) throw mockReading;
  return mockReading;
});
let mockReport: (state: NetworkState) => void;

jest.mock('~/platform/network', () => ({
  network: {
    // Jest hoists this mock above `const mockFetch`, so the arrow function puts off the lookup
    // until the provider fetches.
    fetch: () => mockFetch(),
    subscribe: (listener: typeof mockReport) => {
      mockReport = listener;
      return () => {};
    },
  },
}));

async function connect(first: NetworkState | Error) {
  mockReading = first;
  const { result } = await renderHook(useConnection, { wrapper: ConnectionProvider });
  mockFetch.mockClear();
  return {
    isOnline: () => result.current.isOnline,
    report: (state: NetworkState) =>
      act(async () => {
        // The provider may answer a report with a fetch at once, so the reading has to agree with
        // the report beforehand.
        mockReading = state;
        mockReport(state);
      }),
    readingsIn: async (ms: number, reading: NetworkState) => {
      mockFetch.mockClear();
      mockReading = reading;
      // The async variant also settles promises between the timers. Without that, no second
      // recheck would be scheduled, as each waits for a fetch.
      await act(() => jest.advanceTimersByTimeAsync(ms));
      return mockFetch.mock.calls.length;
    },
  };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each([
  ['reachable', online, true],
  ['not known yet', unknown, false],
  ['unreachable', unreachable, false],
  ['of unknown state', new Error('no answer'), true],
])('starts with an internet that is %s', async (_, state, isOnline) => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  expect((await connect(state)).isOnline()).toBe(isOnline);
});

it('checks every second while a network is connected without internet', async () => {
  const connection = await connect(online);
  await connection.report(unreachable);
  expect(connection.isOnline()).toBe(false);
  expect(await connection.readingsIn(3000, unreachable)).toBe(3);
  // The recheck after one second finds the internet and schedules no other, so five seconds hold
  // one reading.
  expect(await connection.readingsIn(5000, online)).toBe(1);
  expect(connection.isOnline()).toBe(true);
});

it('waits for the phone’s report while no network is connected', async () => {
  const connection = await connect(online);
  await connection.report(unknown);
  await connection.report(disconnected);
  // The unknown state had scheduled a recheck, which the disconnection must cancel.
  expect(await connection.readingsIn(5000, disconnected)).toBe(0);
  await connection.report(online);
  expect(connection.isOnline()).toBe(true);
});

it('knows nothing outside its provider', async () => {
  const { result } = await renderHook(useConnection);
  expect(result.current).toEqual({});
});
