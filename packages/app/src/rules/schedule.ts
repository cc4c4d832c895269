import { format } from 'date-fns/format';
import { ptBR } from 'date-fns/locale/pt-BR';
import { isValid } from 'date-fns/isValid';
import { translate } from '~/i18n/translate';
import { dateHelper } from '~/utils/dates';

type Text = string | null | undefined;

/** When an order is delivered or picked up. Only the day of `scheduledDate` counts, not its time and time zone. */
export interface Schedule {
  scheduledDate?: Text;
  initialScheduledTime?: Text;
  finalScheduledTime?: Text;
}

/** Turns "08:00:00" into "08:00". */
const hour = (time: Text) => (time ?? '').split(':').slice(0, 2).join(':');

const at = () => translate('screen.order_history.at');

const readDay = (text: Text) => {
  const day = text ? dateHelper.parseDate(text) : undefined;
  return day && isValid(day) ? day : undefined;
};

/** Such as "5". */
export const dayOfMonth = (date: Text) => String(readDay(date)?.getDate() ?? '');

/** Such as "Quarta-feira - Dia 5". */
export function scheduledDay(date: Text): string {
  const day = readDay(date);
  return day ? `${translate(`weekdays.${day.getDay()}`)} - Dia ${day.getDate()}` : '';
}

/** Such as "08:00 ~ 10:00". */
export const hoursBetween = (from: Text, to: Text) => (from && to ? `${hour(from)} ~ ${hour(to)}` : '');

/** Such as "05 de março". The months are Portuguese in every language. */
function dayAndMonth(date: Text): string {
  const day = readDay(date);
  return day
    ? `${format(day, 'dd')} ${translate('screen.order_history.of')} ${format(day, 'MMMM', { locale: ptBR })}`
    : '';
}

/** Such as "Hoje", "Amanhã" or, for later days, "05 de março". */
function nearDay(date: Text, today: Date): string {
  const day = readDay(date);
  const distance = day && dateHelper.differenceInDays(day, today);
  if (distance === 0) return translate('date.today');
  if (distance === 1) return translate('date.tomorrow');
  return dayAndMonth(date);
}

const withHours = (day: string, { initialScheduledTime: from, finalScheduledTime: to }: Schedule) =>
  `${day} - ${hour(from)} ${at()} ${hour(to)}`;

/** Such as "05 de março - 08:00 às 12:00". */
export const scheduledFor = (order: Schedule) =>
  order.scheduledDate ? withHours(dayAndMonth(order.scheduledDate), order) : '';

/** Such as "Hoje - 08:00 às 12:00". */
export const scheduledNear = (order: Schedule, today = new Date()) =>
  withHours(nearDay(order.scheduledDate, today), order);

/** Such as "05/03/2024 às 18:32", in the phone's time zone. */
export function momentOf(instant: Text): string {
  const moment = instant ? new Date(instant) : undefined;
  return moment && isValid(moment) ? `${dateHelper.format(moment)} ${at()} ${format(moment, 'HH:mm')}` : '';
}
