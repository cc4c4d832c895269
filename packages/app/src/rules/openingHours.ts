const days = [
  'sunday',
  'monday',
  'tuesday',
  'wednesday',
  'thursday',
  'friday',
  'saturday',
  'holidays',
] as const;

interface Period {
  start?: string | null;
  finish?: string | null;
}

type Hours = Partial<Record<(typeof days)[number], readonly (Period | null)[] | null>>;

interface DayHours {
  /** The day's number in the texts "date.weekdays": 0 is Sunday, 7 stands for holidays. */
  day: number;
  /** Such as "08:00 - 12:00 | 14:00 - 18:00"; empty on a day when the store stays closed. */
  hours: string;
}

/** These spaces don't break, so opening and closing time stay on one line. */
const hyphen = '\u00a0-\u00a0';

/** A store's opening hours from today on, with the holidays last. `today` is the number of a weekday. */
export function openingHours(hours: Hours, today: number): DayHours[] {
  const holidays = 7;
  const week = Array.from({ length: holidays }, (_, index) => (today + index) % holidays);
  return [...week, holidays]
    .filter((day) => days[day] in hours)
    .map((day) => ({
      day,
      hours: (hours[days[day]] ?? [])
        .flatMap((period) =>
          period?.start && period.finish ? `${period.start}${hyphen}${period.finish}` : [],
        )
        .join(' | '),
    }));
}
