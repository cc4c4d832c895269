/*
 * Checks which brand and fault a typed card number yields, when a card expires, and how
 * installment labels are made and read back.
 */
import { brandOf, hasExpired, installmentLabels, installmentsOf, numberFault } from './paymentCard';

// The check digit separates the first Visa rows: 4111 1111 1111 1111 adds up to 30, a multiple of
// 10, but to 31 with a final 2. With 15 digits the length already decides, before any sum is
// taken.
test.each([
  ['', undefined, 'incomplete'],
  ['41', 'visa', 'incomplete'],
  ['4111 1111 1111 1111', 'visa', undefined],
  ['4111 1111 1111 1112', 'visa', 'wrong'],
  ['4111 1111 1111 111', 'visa', 'incomplete'],
  ['5555 5555 5555 4444', 'mastercard', undefined],
  ['3782 8224 6310 005', 'amex', undefined],
  ['3056 9309 0259 04', 'diners', undefined],
  ['3056 9309 0259 05', 'diners', 'wrong'],
  ['6062 8288 8866 6688', 'hipercard', undefined],
  ['6362 9700 0045 7013', 'elo', undefined],
  ['6011 1111 1111 1117', 'discover', undefined],
  // a brand without a picture, and unknown brands
  ['3530 1113 3330 0000', undefined, undefined],
  ['9999 9999 9999 9995', undefined, undefined],
  ['9999 9999 9999 9996', undefined, 'wrong'],
])('%j is of brand %s: %s', (number, brand, fault) => {
  expect([brandOf(number), numberFault(number)]).toEqual([brand, fault]);
});

test('a card is valid until the end of its last month', () => {
  // A Date counts months from 0 and the card from 1, so this is the last minute of the card's own
  // February.
  expect(hasExpired(2, 2026, new Date(2026, 1, 28, 23, 59))).toBe(false);
  expect(hasExpired(2, 2026, new Date(2026, 2, 1))).toBe(true);
  expect(hasExpired(12, 2025, new Date(2026, 0, 1))).toBe(true);
  expect(hasExpired(1, 2027, new Date(2026, 11, 31))).toBe(false);
});

test('installments are chosen by their labels', () => {
  expect(installmentLabels(2)).toEqual(['1x sem juros', '2x sem juros']);
  expect(installmentLabels(null)).toEqual([]);
  expect(['3x sem juros', '', undefined].map(installmentsOf)).toEqual([3, 1, 1]);
});
