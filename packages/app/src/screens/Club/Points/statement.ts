import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { ptBR } from 'date-fns/locale/pt-BR';
import { translate } from '~/i18n/translate';
import { dateHelper } from '~/utils/dates';

interface StatementDay<Event> {
  date: string;
  /** "Dia 5 - Terça-feira" */
  title: string;
  events: Event[];
}

export interface StatementMonth<Event> {
  /** "2026-12" */
  key: string;
  /** Only for the newest month of an earlier year, as a heading above it. */
  year?: string;
  name: string;
  days: StatementDay<Event>[];
}

function groupBy<Item>(items: readonly Item[], keyOf: (item: Item) => string): Map<string, Item[]> {
  const groups = new Map<string, Item[]>();
  for (const item of items) {
    const key = keyOf(item);
    groups.set(key, [...(groups.get(key) ?? []), item]);
  }
  return groups;
}

/** The weekday is Portuguese, whatever the phone's language. */
function dayTitle(date: string): string {
  const day = dateHelper.parseDate(date);
  const weekday = format(day, 'EEEE', { locale: ptBR });
  return translate('screen.points_history.event_date', {
    date: day.getDate(),
    day: weekday.charAt(0).toUpperCase() + weekday.slice(1),
  });
}

const newestFirst = ([a]: [string, unknown], [b]: [string, unknown]) => b.localeCompare(a);

/**
 * Groups events by month and day, the newest first. Months without events are included, from the oldest event until
 * today. Only a year without any event is left out.
 */
export function monthsOf<Event extends { date: string }>(
  events: readonly Event[],
  today = new Date(),
): StatementMonth<Event>[] {
  const names = translate('date.months').split(',');
  const dated = events.filter(({ date }) => isValid(dateHelper.parseDate(date)));
  const years = [...groupBy(dated, ({ date }) => date.slice(0, 4))].sort(newestFirst);

  return years.flatMap(([year, inYear], index) => {
    const isThisYear = Number(year) === today.getFullYear();
    const isOldest = index === years.length - 1;
    const months = groupBy(inYear, ({ date }) => date.slice(5, 7));
    const first = isOldest ? Math.min(...[...months.keys()].map(Number)) : 1;
    const last = isThisYear ? today.getMonth() + 1 : 12;

    return Array.from({ length: Math.max(0, last - first + 1) }, (_, back) => {
      const month = String(last - back).padStart(2, '0');
      const days = [...groupBy(months.get(month) ?? [], ({ date }) => date.slice(0, 10))].sort(newestFirst);
      return {
        key: `${year}-${month}`,
        year: back === 0 && !isThisYear ? year : undefined,
        name: names[Number(month) - 1].trim().toUpperCase(),
        days: days.map(([date, onDay]) => ({ date, title: dayTitle(date), events: onDay })),
      };
    });
  });
}
