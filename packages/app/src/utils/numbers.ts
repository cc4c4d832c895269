/*
 * Writes counts, money and coupon totals, each with its own separators, sharing only the grouping
 * of thousands with `currency`.
 */
import { groupThousands } from './currency';

/** "1234567.5" becomes "1.234.567,5". */
export function formatNumber(value: number): string {
  // For a whole number `fraction` is an empty list, so the join adds no comma.
  const [whole, ...fraction] = String(value).split('.');
  return [groupThousands(whole, '.'), ...fraction].join(',');
}

export function formatMoney(amount: number | string, prefix = 'R$ '): string {
  const [whole, cents] = Number(amount).toFixed(2).split('.');
  return `${prefix}${groupThousands(whole, ',')}.${cents}`;
}

/**
 * Three decimals and no grouping: 1234.5 gives "1234,500" for pt-BR.
 */
export const formatGreenCouponTotal = (total: number, locale: string): string =>
  total.toFixed(3).replace('.', locale === 'pt-BR' ? ',' : '.');
