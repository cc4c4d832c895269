/*
 * Checks that the list starts with today's weekday, ends with the holidays, and leaves a day's
 * hours empty unless a period has both times.
 */
import { openingHours } from './openingHours';

const morning = { start: '08:00', finish: '12:00' };
const evening = { start: '14:00', finish: '18:00' };
/**
 * The keys stand in another order than the weekdays, so the expected order can't come from this
 * object. Saturday lacks a closing time and counts as closed.
 */
const week = {
  holidays: null,
  friday: [morning],
  monday: [morning, evening],
  saturday: [{ start: '08:00', finish: null }],
  sunday: [],
  thursday: [morning],
  tuesday: [morning],
  wednesday: [morning],
};

test.each([
  [0, [0, 1, 2, 3, 4, 5, 6, 7]],
  [3, [3, 4, 5, 6, 0, 1, 2, 7]],
  [6, [6, 0, 1, 2, 3, 4, 5, 7]],
])('on day %i the week begins today', (today, order) => {
  expect(openingHours(week, today).map(({ day }) => day)).toEqual(order);
});

test('a day has all its hours, or none', () => {
  const [sunday, monday, , , , friday, saturday, holidays] = openingHours(week, 0);
  expect(monday.hours).toBe('08:00\u00a0-\u00a012:00 | 14:00\u00a0-\u00a018:00');
  expect(friday.hours).toBe('08:00\u00a0-\u00a012:00');
  for (const closed of [sunday, saturday, holidays]) expect(closed.hours).toBe('');
});
