/*
 * Checks which dates still count as good and which of them are urgent, seen from a fixed late
 * evening.
 */
import { expiryOf } from './expiry';

// Months count from 0, so 11 is December. At 22:30 the next calendar day is less than two hours
// away.
beforeAll(() => void jest.useFakeTimers({ now: new Date(2026, 11, 24, 22, 30) }));
afterAll(() => void jest.useRealTimers());

test.each([
  ['2026-12-23', 3, null],
  ['2026-12-24', 0, { day: '24/12/26', isUrgent: true }],
  ['2026-12-25T01:00:00.000Z', 0, { day: '25/12/26', isUrgent: false }],
  ['2026-12-27', 3, { day: '27/12/26', isUrgent: true }],
  ['2026-12-28', 3, { day: '28/12/26', isUrgent: false }],
  ['em breve', 3, null],
  [null, 3, null],
])('%s, with %d days for a warning', (date, threshold, expiry) => {
  expect(expiryOf(date, threshold)).toEqual(expiry);
});
