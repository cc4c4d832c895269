import { randomUUID } from 'node:crypto';
import type { Account } from '../account';
import { addDays } from '../clock';
import type { Consumer } from '../consumer';

/** What a shop may keep of a card. */
interface SavedCard {
  id: string;
  brand: string;
  lastDigits: string;
  /** "MM/yyyy". */
  expirationDate: string;
}

export interface TypedCard {
  cardNumber: string;
  expiryMonth: number;
  expiryYear: number;
  securityCode: string;
}

const inYears = (now: Date, years: number) => {
  const date = addDays(now, years * 365);
  return `${String(date.getUTCMonth() + 1).padStart(2, '0')}/${date.getUTCFullYear()}`;
};

/** One customer comes with two cards, the second of them expired. */
const sampleCards = ({ now }: Account, { id }: Consumer): SavedCard[] =>
  id === 'maria'
    ? [
        { id: 'card-1', brand: 'Mastercard', lastDigits: '4821', expirationDate: inYears(now(), 3) },
        { id: 'card-2', brand: 'Visa', lastDigits: '0937', expirationDate: inYears(now(), -1) },
      ]
    : [];

export const cardsOf = (account: Account, consumer: Consumer) => account.recordOf(consumer, sampleCards);

const brands: [start: RegExp, brand: string][] = [
  [/^4/, 'Visa'],
  [/^(5[1-5]|2[2-7])/, 'Mastercard'],
  [/^3[47]/, 'American Express'],
  [/^(30|36|38)/, 'Diners'],
  [/^(6062|3841)/, 'Hipercard'],
  [/^(5067|6363|6504|6516)/, 'Elo'],
];

function passesCheckDigit(digits: string): boolean {
  const sum = [...digits].reverse().reduce((total, digit, index) => {
    const value = Number(digit) * (index % 2 ? 2 : 1);
    return total + (value > 9 ? value - 9 : value);
  }, 0);
  return sum % 10 === 0;
}

/** The bank that stands behind the sample cards refuses numbers that end in 0002 and the security code 999. */
export function refusalOf(
  { now }: Account,
  { cardNumber, expiryMonth, expiryYear, securityCode }: TypedCard,
): string | null {
  const digits = cardNumber.replace(/\D/g, '');
  if (!passesCheckDigit(digits)) return 'Confira o número do cartão';
  if (Date.UTC(expiryYear, expiryMonth, 1) <= now().getTime()) return 'Este cartão já venceu';
  if (digits.endsWith('0002') || securityCode === '999') return 'O banco recusou este cartão';
  return null;
}

export const describeCard = ({ cardNumber, expiryMonth, expiryYear }: TypedCard): SavedCard => {
  const digits = cardNumber.replace(/\D/g, '');
  return {
    id: randomUUID(),
    brand: brands.find(([start]) => start.test(digits))?.[1] ?? 'Cartão',
    lastDigits: digits.slice(-4),
    expirationDate: `${String(expiryMonth).padStart(2, '0')}/${expiryYear}`,
  };
};
