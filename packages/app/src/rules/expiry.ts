import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { lightFormat } from 'date-fns/lightFormat';
import { parseISO } from 'date-fns/parseISO';

/**
 * The day after which a product can't be eaten, and whether it is near. Null once it has passed. Cards are on the
 * first page: the helper for all dates would bring it every pattern and language.
 */
export function expiryOf(date: string | null | undefined, threshold = 0) {
  if (!date) return null;
  const day = parseISO(date.split('T')[0]);
  const daysLeft = differenceInCalendarDays(day, new Date());
  return daysLeft >= 0 ? { day: lightFormat(day, 'dd/MM/yy'), isUrgent: daysLeft <= threshold } : null;
}
