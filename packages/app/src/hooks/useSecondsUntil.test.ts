/*
 * Runs the countdown on fake timers, with a clock that starts at 0.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useSecondsUntil } from './useSecondsUntil';

test('the seconds are counted down, also while the phone sleeps', async () => {
  jest.useFakeTimers({ now: 0 });
  const { result } = await renderHook(() => useSecondsUntil(60_000));
  expect(result.current).toBe(60);
  await act(async () => jest.advanceTimersByTime(2000));
  expect(result.current).toBe(58);
  // This moves the clock without firing the interval. The next tick comes at 51,000, which leaves
  // (60,000 - 51,000) / 1000 = 9 seconds.
  jest.setSystemTime(50_000);
  await act(async () => jest.advanceTimersByTime(1000));
  expect(result.current).toBe(9);
  await act(async () => jest.advanceTimersByTime(10_000));
  expect(result.current).toBe(0);
  jest.useRealTimers();
});
