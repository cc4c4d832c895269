import { dateHelper } from '../../utils/dates';

/** The day after which a product can't be eaten, and whether it is near. Null once it has passed. */
export function expiryOf(date: string | null | undefined, threshold = 0) {
  if (!date) return null;
  const daysLeft = dateHelper.differenceInDays(dateHelper.parseDate(date), new Date());
  return daysLeft >= 0
    ? { day: dateHelper.convert(date, undefined, 'dd/MM/yy'), isUrgent: daysLeft <= threshold }
    : null;
}
