/**
 * Writes an amount in Brazilian style unless the options say otherwise. The number is rounded
 * without its sign, its whole part is grouped, and symbol, sign and decimals are put around it.
 */
interface CurrencyOptions {
  decimal?: number;
  groupSeparator?: string;
  decimalSeparator?: string;
  currencySymbol?: string;
}

/** Separates thousands: "1234567" becomes "1.234.567". */
export const groupThousands = (digits: string, separator: string) =>
  digits.replace(/\B(?=(?:\d{3})+$)/g, () => separator);

export function currency(
  amount?: number | string | null,
  { decimal = 2, groupSeparator, decimalSeparator, currencySymbol = 'R$' }: CurrencyOptions = {},
): string {
  const number = Number(amount);
  // Missing or unreadable amounts become NaN above and are shown as zero.
  const value = Number.isFinite(number) ? number : 0;
  // With `decimal` 0 there is no point to split at, so `cents` is undefined and the decimal
  // separator is left out too.
  const [whole, cents] = Math.abs(value).toFixed(decimal).split('.');

  const symbol = currencySymbol && `${currencySymbol} `;
  const sign = value < 0 ? '-' : '';
  const decimals = cents ? (decimalSeparator || ',') + cents : '';
  return symbol + sign + groupThousands(whole, groupSeparator || '.') + decimals;
}
