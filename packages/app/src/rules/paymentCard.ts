import cardValidator from 'card-validator';
import type { CardBrand } from '~/resources/cardPictures';
import { masks } from '~/utils/masks';

/** The brands with a picture, by their names in `card-validator`. */
const brands: Partial<Record<string, CardBrand>> = {
  visa: 'visa',
  mastercard: 'mastercard',
  'diners-club': 'diners',
  elo: 'elo',
  'american-express': 'amex',
  hipercard: 'hipercard',
  discover: 'discover',
};

/** How many digits a card of an unknown brand can have. */
const usualLengths = [15, 16, 17, 18, 19];

const typeOf = (number: string) => cardValidator.number(masks.onlyNumbers(number)).card;

/** The first digits are enough to know a card's brand. */
export const brandOf = (number: string) => brands[typeOf(number)?.type ?? ''];

export function passesCheckDigit(digits: string): boolean {
  const sum = [...digits].reverse().reduce((total, digit, index) => {
    const value = Number(digit) * (index % 2 ? 2 : 1);
    return total + (value > 9 ? value - 9 : value);
  }, 0);
  return sum % 10 === 0;
}

/** "incomplete" means that digits are missing, "wrong" that no card can have this number. */
export function numberFault(number: string): 'incomplete' | 'wrong' | undefined {
  const digits = masks.onlyNumbers(number);
  const lengths = typeOf(digits)?.lengths ?? usualLengths;
  if (!lengths.includes(digits.length)) return digits.length < Math.max(...lengths) ? 'incomplete' : 'wrong';
  return passesCheckDigit(digits) ? undefined : 'wrong';
}

/** A card is valid until the end of its month. */
export const hasExpired = (month: number, year: number, now = new Date()) =>
  year * 12 + month < now.getFullYear() * 12 + now.getMonth() + 1;

/** Such as "3x sem juros", for each number of installments up to `max`. */
export const installmentLabels = (max?: number | null) =>
  Array.from({ length: max ?? 0 }, (_, index) => `${index + 1}x sem juros`);

/** Reads the number of installments from its label. Without a label it is 1. */
export const installmentsOf = (label?: string | null) => Number(masks.onlyNumbers(label)) || 1;
