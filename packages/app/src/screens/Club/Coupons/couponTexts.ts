import { isValid } from 'date-fns/isValid';
import { translate } from '~/i18n/translate';
import { currency } from '~/utils/currency';
import { dateHelper } from '~/utils/dates';

/** A coupon's discount, and the smallest purchase for it. */
interface CouponValue {
  value: number;
  minimumValue: number;
}

/** "R$ 30", but "R$ 12,50" */
const shortAmount = (amount: number) => currency(amount, { decimal: Number.isInteger(amount) ? 0 : 2 });

/** "**R$ 30** para pedidos acima de R$ 250" */
export const worthOf = ({ value, minimumValue }: CouponValue) =>
  translate('screen.coupons_wallet.card.description', {
    value: shortAmount(value),
    minOrder: shortAmount(minimumValue),
  });

/** "31/03/25 às 23:59", in the phone's time zone or in another one. */
export function shortMoment(instant?: string | null, timeZone?: string): string {
  const moment = instant ? new Date(instant) : undefined;
  if (!moment || !isValid(moment)) return '';
  const day = moment.toLocaleDateString('pt-BR', {
    timeZone,
    day: '2-digit',
    month: '2-digit',
    year: '2-digit',
  });
  const time = moment.toLocaleTimeString('pt-BR', { timeZone, hour: '2-digit', minute: '2-digit' });
  return `${day} ${translate('screen.order_history.at')} ${time}`;
}

export const expiryOf = ({ expiresAt }: { expiresAt: string }) =>
  translate('screen.coupon_details.expiration', { dateTime: shortMoment(expiresAt, 'America/Sao_Paulo') });

const shortDay = (text: string) => dateHelper.convert(text, undefined, 'dd/MM/yy');

/** The days as the gateway writes them, whatever the phone's time zone. */
export const periodOf = (coupon: { validityStartsAt: string; expiresAt: string }) =>
  translate('screen.coupons_wallet.card.details.validity', {
    start: shortDay(coupon.validityStartsAt),
    finish: shortDay(coupon.expiresAt),
  });
