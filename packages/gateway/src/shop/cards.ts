import { randomUUID } from 'node:crypto';
import type { CardBrand } from '~/resources/cardPictures';
import { brandOf, hasExpired, passesCheckDigit } from '~/rules/paymentCard';
import type { Account } from '../account';
import { addDays } from '../clock';
import type { Consumer } from '../consumer';
import { cardPicturePath } from '../pictures';

/** The part of a card that a shop may store. */
interface SavedCard {
  id: string;
  /** Unset if the card's number doesn't tell the brand. */
  brand?: CardBrand;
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

/** Maria has two cards. The second has expired. */
const sampleCards = ({ now }: Account, { id }: Consumer): SavedCard[] =>
  id === 'maria'
    ? [
        { id: 'card-1', brand: 'mastercard', lastDigits: '4821', expirationDate: inYears(now(), 3) },
        { id: 'card-2', brand: 'visa', lastDigits: '0937', expirationDate: inYears(now(), -1) },
      ]
    : [];

export const cardsOf = (account: Account, consumer: Consumer) => account.recordOf(consumer, sampleCards);

const brandNames: Record<CardBrand, string> = {
  visa: 'Visa',
  mastercard: 'Mastercard',
  diners: 'Diners',
  elo: 'Elo',
  amex: 'American Express',
  hipercard: 'Hipercard',
  discover: 'Discover',
};

export const showCard = ({ id, brand, lastDigits, expirationDate }: SavedCard) => ({
  id,
  brand: brand ? brandNames[brand] : 'Cartão',
  expirationDate,
  cardNumber: `**** **** **** ${lastDigits}`,
  image: brand ? cardPicturePath(brand) : '',
});

/** The sample bank doesn't answer for numbers that end in 0044. */
export const isBankSilent = ({ cardNumber }: TypedCard) => cardNumber.replace(/\D/g, '').endsWith('0044');

/** Why a card is refused, or null. The sample bank refuses numbers that end in 0002, and the security code 999. */
export function refusalOf(
  { now }: Account,
  { cardNumber, expiryMonth, expiryYear, securityCode }: TypedCard,
): string | null {
  const digits = cardNumber.replace(/\D/g, '');
  if (!passesCheckDigit(digits)) return 'Confira o número do cartão';
  if (hasExpired(expiryMonth, expiryYear, now())) return 'Este cartão já venceu';
  if (digits.endsWith('0002') || securityCode === '999') return 'O banco recusou este cartão';
  return null;
}

export const describeCard = ({ cardNumber, expiryMonth, expiryYear }: TypedCard): SavedCard => {
  const digits = cardNumber.replace(/\D/g, '');
  return {
    id: randomUUID(),
    brand: brandOf(digits),
    lastDigits: digits.slice(-4),
    expirationDate: `${String(expiryMonth).padStart(2, '0')}/${expiryYear}`,
  };
};
