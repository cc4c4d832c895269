/*
 * Pins down how amounts, counts and totals are written, including unusable input, rounding and
 * separators.
 */
import { currency } from './currency';
import { formatGreenCouponTotal, formatMoney, formatNumber } from './numbers';

// 0.125 is exact in binary and rounds up, but 1.005 is stored slightly below its name and rounds
// down. The sign is taken before rounding, hence "-0,00". Empty separators fall back to the
// defaults, whereas an empty symbol also removes its space.
test.each([
  [1234.5, {}, 'R$ 1.234,50'],
  [1234567.891, {}, 'R$ 1.234.567,89'],
  [123456, {}, 'R$ 123.456,00'],
  [undefined, {}, 'R$ 0,00'],
  ['grátis', {}, 'R$ 0,00'],
  ['12.5', {}, 'R$ 12,50'],
  [-1234.5, {}, 'R$ -1.234,50'],
  [-0.001, {}, 'R$ -0,00'],
  [999.995, {}, 'R$ 1.000,00'],
  [0.125, {}, 'R$ 0,13'],
  [1.005, {}, 'R$ 1,00'],
  [2.5, { decimal: 0 }, 'R$ 3'],
  [12.345, { decimal: 3 }, 'R$ 12,345'],
  [1234.5, { currencySymbol: '' }, '1.234,50'],
  [1234.5, { groupSeparator: '', decimalSeparator: '' }, 'R$ 1.234,50'],
])('%p with %p is written %p', (amount, options, text) => {
  expect(currency(amount, options)).toBe(text);
});

test('counts and totals', () => {
  expect([1234567, 999, -1234, 1234.5, 0.12345].map(formatNumber)).toEqual([
    '1.234.567',
    '999',
    '-1.234',
    '1.234,5',
    '0,12345',
  ]);
  // Unlike `currency`, this groups with commas and puts a point before the cents.
  expect(formatMoney(1234.5)).toBe('R$ 1,234.50');
  expect(formatGreenCouponTotal(1234.5, 'pt-BR')).toBe('1234,500');
  expect(formatGreenCouponTotal(12.3456, 'en-US')).toBe('12.346');
});
