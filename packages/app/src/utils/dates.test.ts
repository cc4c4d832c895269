/*
 * Checks that a calendar day from the server stays the same day wherever the phone is, and that
 * month arithmetic and invalid input behave. Tests change the process's time zone and clock, so
 * both are put back after each one.
 */
import { moveTo } from '~/testing/timeZone';
import { dateHelper } from './dates';

const { addMonths, convert, differenceInDays, firstDay, format, isToday, lastDay, parseDate, weekday } =
  dateHelper;

afterEach(() => {
  jest.useRealTimers();
  moveTo();
});

test.each(['America/Sao_Paulo', 'Asia/Tokyo', 'Pacific/Honolulu'])(
  'a phone in %s shows the same day',
  (place) => {
    moveTo(place);
    // In Tokyo this moment is already 08:30 on 6 March. The day stays the 5th because `parseDate`
    // cuts off everything from the "T".
    expect(convert('2024-03-05T23:30:00Z')).toBe('05/03/2024');
    expect(convert('2024-03-05', undefined, 'dd MMM')).toBe('05 mar');
    expect(convert('2018-11-04')).toBe('04/11/2018'); // in São Paulo this day began at 1:00

    // One minute before local midnight: 6 March is a minute away but still counts as one day,
    // because calendar days are compared, not hours. The date must be made after `moveTo` to be
    // local to that place.
    jest.useFakeTimers({ now: new Date(2024, 2, 5, 23, 59) });
    expect(isToday('2024-03-05')).toBe(true);
    expect(weekday('2024-03-05')).toBe('Hoje');
    expect(weekday('2024-03-10')).toBe('Domingo');
    expect(differenceInDays(parseDate('2024-03-06'), new Date())).toBe(1);
  },
);

test('months have their right first and last days', () => {
  expect(firstDay(new Date(2024, 2, 31))).toBe('2024-03-01');
  expect(lastDay(new Date(2024, 1, 10))).toBe('2024-02-29');
  expect(lastDay(new Date(2023, 1, 10))).toBe('2023-02-28');
  // February has no 31st, so the day is cut to the last one, the 29th in 2024.
  expect(format(addMonths(new Date(2024, 0, 31), 1))).toBe('29/02/2024');
  expect(format(new Date(2024, 2, 1), 'MMMM / yyyy')).toBe('março / 2024');
});

test('an invalid date gives an empty text', () => {
  expect([convert(''), convert(null), convert('amanhã'), weekday('amanhã')]).toEqual(['', '', '', '']);
});
