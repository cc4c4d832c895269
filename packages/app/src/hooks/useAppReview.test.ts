/*
 * Walks one customer through 41 days on a mocked clock and store; dates saved on one day decide
 * the next.
 */
import { storeReview } from '~/platform/storeReview';
import { useAppReview } from './useAppReview';

jest.mock('~/platform/storeReview', () => ({
  storeReview: { isAvailable: jest.fn(async () => true), request: jest.fn() },
}));

const { isAvailable, request } = jest.mocked(storeReview);

test('the store is asked for a review after the first week, and then once a month', async () => {
  const { setInitialInstallDate, requestReview } = useAppReview();
  const asksOn = async (day: number) => {
    jest.setSystemTime(new Date(2026, 0, 1 + day, 12));
    await setInitialInstallDate(); // as every start does
    // Clears earlier calls, so the count covers this day alone.
    request.mockClear();
    await requestReview();
    return request.mock.calls.length === 1;
  };
  // Must come before the first asksOn, which sets the mocked clock.
  jest.useFakeTimers();

  expect(await asksOn(0)).toBe(false);
  expect(await asksOn(7)).toBe(false);
  isAvailable.mockResolvedValueOnce(false);
  expect(await asksOn(8)).toBe(false);
  // A rejected request still counts as asked but saves no review date, so day 10 asks again.
  request.mockRejectedValueOnce(new Error('Not now'));
  expect(await asksOn(9)).toBe(true);
  expect(await asksOn(10)).toBe(true);
  // Day 10 saved the date: 40 - 10 = 30 days is too soon, 31 is enough.
  expect(await asksOn(40)).toBe(false);
  expect(await asksOn(41)).toBe(true);
});
