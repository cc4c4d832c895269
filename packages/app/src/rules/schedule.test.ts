/*
 * Checks that a scheduled day stays the same in every tested time zone, while a moment follows the
 * phone's zone. Both the zone and the clock are replaced, so they are reset after each test.
 */
import { moveTo } from '~/testing/timeZone';
import { dayOfMonth, hoursBetween, momentOf, scheduledDay, scheduledFor, scheduledNear } from './schedule';

afterEach(() => {
  jest.useRealTimers();
  moveTo();
});

/**
 * Midnight in UTC is still 4 March in São Paulo and Honolulu, so reading this as an instant would
 * show the wrong day.
 */
const order = {
  scheduledDate: '2025-03-05T00:00:00.000Z',
  initialScheduledTime: '08:00:00',
  finalScheduledTime: '10:00:00',
};

test.each(['America/Sao_Paulo', 'Asia/Tokyo', 'Pacific/Honolulu'])(
  'an order for Wednesday stays on Wednesday on a phone in %s',
  (place) => {
    moveTo(place);
    jest.useFakeTimers({ now: new Date(2025, 2, 1, 23, 59) });
    expect(scheduledDay(order.scheduledDate)).toBe('Quarta-feira - Dia 5');
    expect(dayOfMonth(order.scheduledDate)).toBe('5');
    expect(scheduledFor(order)).toBe('05 de março - 08:00 às 10:00');
    expect(scheduledNear(order)).toBe('05 de março - 08:00 às 10:00');
    // One minute before midnight it's still "Amanhã", because calendar days count, not 24-hour
    // spans.
    jest.setSystemTime(new Date(2025, 2, 4, 23, 59));
    expect(scheduledNear(order)).toBe('Amanhã - 08:00 às 10:00');
    jest.setSystemTime(new Date(2025, 2, 5));
    expect(scheduledNear(order)).toBe('Hoje - 08:00 às 10:00');
  },
);

test('a moment shows in the phone’s time zone', () => {
  moveTo('America/Sao_Paulo');
  expect(momentOf('2025-03-06T01:32:00.000Z')).toBe('05/03/2025 às 22:32');
});

test('missing data leaves an empty text, not half of one', () => {
  expect([hoursBetween('08:00', '10:00:00'), hoursBetween('08:00', null)]).toEqual(['08:00 ~ 10:00', '']);
  expect([scheduledDay(null), scheduledDay('logo'), scheduledFor({}), momentOf(''), dayOfMonth('')]).toEqual([
    '',
    '',
    '',
    '',
    '',
  ]);
});
