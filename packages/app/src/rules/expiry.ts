import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { lightFormat } from 'date-fns/lightFormat';
import { parseISO } from 'date-fns/parseISO';

/**
 * The last day on which a product is good, and whether only `threshold` days are left. Null once it has passed.
 *
 * The first page loads this module, so it must stay small: `dateHelper` would bring all date patterns and languages.
 */
export function expiryOf(date: string | null | undefined, threshold = 0, today = new Date()) {
  if (!date) return null;
  const day = parseISO(date.split('T')[0]);
  const daysLeft = differenceInCalendarDays(day, today);
  return daysLeft >= 0 ? { day: lightFormat(day, 'dd/MM/yy'), isUrgent: daysLeft <= threshold } : null;
}
