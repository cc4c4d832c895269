/*
 * Checks how monthsOf groups dated entries into months and days, by comparing short summaries
 * instead of whole objects.
 */
import { monthsOf } from './statement';

const on = (...dates: string[]) => dates.map((date) => ({ date }));
/**
 * Writes each month as its year, if it has one, its name, and the days with their number of
 * events. The day is the second word of the title, so "Dia 3 - ..." with one event becomes "3x1".
 */
const summaryOf = (dates: string[], today: string) =>
  monthsOf(on(...dates), new Date(today)).map(({ year, name, days }) =>
    [year, name, ...days.map(({ title, events }) => `${title.split(' ')[1]}x${events.length}`)]
      .filter(Boolean)
      .join(' '),
  );

test.each<[string, dates: string[], today: string, months: string[]]>([
  [
    'months without entries',
    ['2026-05-03', '2026-03-28'],
    '2026-07-10T12:00',
    ['JULHO', 'JUNHO', 'MAIO 3x1', 'ABRIL', 'MARÇO 28x1'],
  ],
  [
    'the turn of a year',
    ['2026-02-09', '2025-11-30'],
    '2026-04-01T12:00',
    ['ABRIL', 'MARÇO', 'FEVEREIRO 9x1', 'JANEIRO', '2025 DEZEMBRO', 'NOVEMBRO 30x1'],
  ],
  [
    'days in any order',
    ['2026-05-03', '2026-05-12', '2026-05-28', '2026-05-12'],
    '2026-05-30T12:00',
    ['MAIO 28x1 12x2 3x1'],
  ],
  ['a day that can’t be read', ['2026-05-40', '2026-05-03'], '2026-05-30T12:00', ['MAIO 3x1']],
  ['a month to come', ['2026-09-03', '2026-05-03'], '2026-05-30T12:00', ['MAIO 3x1']],
])('%s', (_, dates, today, months) => expect(summaryOf(dates, today)).toEqual(months));

// JavaScript reads a bare date as midnight in UTC, which is still 4 March west of it. The title
// must come from the local day, 5 March 2024, a Tuesday.
test('a day has the same title in every time zone', () => {
  const [{ days }] = monthsOf(on('2024-03-05'), new Date('2024-03-31T12:00'));
  expect(days[0].title).toBe('Dia 5 - Terça-feira');
});
