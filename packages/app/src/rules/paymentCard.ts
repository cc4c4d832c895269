import cardValidator from 'card-validator';
import type { CardBrand } from '~/resources/cardPictures';
import { masks } from '~/utils/masks';

/** The brands that there is a picture for, by the validator's own names. */
const brands: Partial<Record<string, CardBrand>> = {
  visa: 'visa',
  mastercard: 'mastercard',
  'diners-club': 'diners',
  elo: 'elo',
  'american-express': 'amex',
  hipercard: 'hipercard',
  discover: 'discover',
};

/** Digits of a card whose brand the rules don't know. */
const usualLengths = [15, 16, 17, 18, 19];

const typeOf = (number: string) => cardValidator.number(masks.onlyNumbers(number)).card;

/** As soon as the first digits tell it. */
export const brandOf = (number: string) => brands[typeOf(number)?.type ?? ''];

export function passesCheckDigit(digits: string): boolean {
  const sum = [...digits].reverse().reduce((total, digit, index) => {
    const value = Number(digit) * (index % 2 ? 2 : 1);
    return total + (value > 9 ? value - 9 : value);
  }, 0);
  return sum % 10 === 0;
}

/** What a card's number still lacks: more digits, or the right ones. */
export function numberFault(number: string): 'incomplete' | 'wrong' | undefined {
  const digits = masks.onlyNumbers(number);
  const lengths = typeOf(digits)?.lengths ?? usualLengths;
  if (!lengths.includes(digits.length)) return digits.length < Math.max(...lengths) ? 'incomplete' : 'wrong';
  return passesCheckDigit(digits) ? undefined : 'wrong';
}

/** A card holds until the end of its month. */
export const hasExpired = (month: number, year: number, now = new Date()) =>
  year * 12 + month < now.getFullYear() * 12 + now.getMonth() + 1;

/** "3x sem juros" */
export const installmentLabels = (most?: number | null) =>
  Array.from({ length: most ?? 0 }, (_, index) => `${index + 1}x sem juros`);

/** How many a label stands for; 1 where there was nothing to choose. */
export const installmentsOf = (label?: string | null) => Number(masks.onlyNumbers(label)) || 1;
