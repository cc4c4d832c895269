import { addMonths } from 'date-fns/addMonths';
import { addYears } from 'date-fns/addYears';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { format as formatDate } from 'date-fns/format';
import { isSameMonth } from 'date-fns/isSameMonth';
import { isToday as isDateToday } from 'date-fns/isToday';
import { isValid } from 'date-fns/isValid';
import { lastDayOfMonth } from 'date-fns/lastDayOfMonth';
import { enUS } from 'date-fns/locale/en-US';
import { ptBR } from 'date-fns/locale/pt-BR';
import { parse } from 'date-fns/parse';
import { translate } from '~/i18n/translate';

const serverPattern = 'yyyy-MM-dd';
const screenPattern = 'dd/MM/yyyy';

const localeDate = translate('lang') === 'pt' ? ptBR : enUS;

export { currentLanguage } from './currentLanguage';

/**
 * Reads a calendar day from the server as midnight on this phone. Its time and time zone are ignored; otherwise some
 * phones would show the day before.
 */
const parseDate = (text: string, pattern = serverPattern) => parse(text.split('T')[0], pattern, new Date());

const isToday = (text: string, pattern?: string) => isDateToday(parseDate(text, pattern));

/** An invalid date gives an empty text. */
const format = (date: Date, pattern = screenPattern) =>
  isValid(date) ? formatDate(date, pattern, { locale: localeDate }) : '';

export const dateHelper = {
  parseDate,
  isToday,
  format,
  addMonths,
  addYears,
  isEqualMonthYear: isSameMonth,
  firstDay: (date: Date) => format(date, 'yyyy-MM-01'),
  lastDay: (date: Date) => format(lastDayOfMonth(date), serverPattern),
  differenceInDays: differenceInCalendarDays,

  weekday(text: string, pattern?: string): string {
    const date = parseDate(text, pattern);
    if (!isValid(date)) return '';
    return isDateToday(date) ? translate('date.today') : translate(`weekdays.${date.getDay()}`);
  },

  /** A moment from the server, in the phone's time zone. */
  formatInstant: (instant: string | null | undefined, pattern?: string) =>
    instant ? format(new Date(instant), pattern) : '',

  convert: (text: string | null | undefined, from = serverPattern, to = screenPattern) =>
    text ? format(parseDate(text, from), to) : '',
};
