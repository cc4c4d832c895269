/*
 * Holds the rules for a typed card and converts it between the form's texts and the `TypedCard`
 * that is sent. The rules in `fields` are shared by credit and debit, and a saved card picks two
 * of them. `cardOf` expects values that have passed these rules, and `valuesOf` turns its result
 * back into texts for the form.
 */
import { isValid } from 'date-fns/isValid';
import * as v from 'valibot';
import type { TypedCard } from '~/client/localState';
import { textsIn } from '~/i18n/textsIn';
import { ageAt, oldestAge } from '~/rules/age';
import { hasExpired, numberFault } from '~/rules/paymentCard';
import { dateHelper } from '~/utils/dates';
import { Validate } from '~/utils/validate';

const texts = textsIn('screen.checkout.payment_method.validation_card');

/** A required text. Each of its further `tests` has the message for a text that fails it. */
const required = (name: string, ...tests: [isRight: (text: string) => boolean, message: string][]) =>
  v.pipe(
    v.string(),
    v.rawCheck(({ dataset, addIssue }) => {
      // A value that isn't a string already has an issue from `v.string()`, and can't be tested as
      // text.
      if (!dataset.typed) return;
      const text = dataset.value;
      // An empty text gets the field's own message, and otherwise the first failed test decides.
      // The order of the tests matters: later ones run only on text that passed the earlier ones.
      const message = text ? tests.find(([isRight]) => !isRight(text))?.[1] : texts(name);
      if (message) addIssue({ message });
    }),
  );

/** Writes a name as banks do: in capitals, without accents or digits. */
export const holderName = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f\d]/g, '')
    .trim()
    .toUpperCase();

/**
 * Puts every year in this century: `05/26` gives month 5 and year 2026. Without a slash the year
 * is NaN, so the length is tested first.
 */
const expiryOf = (text: string) => {
  const [month, year] = text.split('/');
  return { expiryMonth: Number(month), expiryYear: Number(`20${year}`) };
};

/**
 * The range check catches a month such as the 13 in `13/30`, which is a number but no month.
 */
function isStillValid(text: string): boolean {
  const { expiryMonth, expiryYear } = expiryOf(text);
  return expiryMonth >= 1 && expiryMonth <= 12 && !hasExpired(expiryMonth, expiryYear);
}

const birthday = (text: string) => dateHelper.parseDate(text, 'dd/MM/yyyy');

/**
 * The length rejects `14/05`, `isValid` rejects `31/02/1990`, and the age limit rejects a mistyped
 * year such as 0197. The age is worked out only for a valid date.
 */
const isBirthday = (text: string) =>
  text.length === 10 && isValid(birthday(text)) && ageAt(birthday(text)) <= oldestAge;

/**
 * The name is counted in words after `holderName` has cleaned it, so `JOAO ` is one word and
 * fails, and a trailing digit doesn't pass for a surname. The birthday must be at least one day
 * before today.
 */
const fields = {
  card_number: required(
    'card_number',
    [(text) => numberFault(text) !== 'incomplete', texts('card_length')],
    [(text) => !numberFault(text), texts('card_validation')],
  ),
  name: required('name', [(text) => holderName(text).split(' ').length > 1, texts('name_words')]),
  expiration_date: required(
    'expiration_date',
    [(text) => text.length === 5, texts('expiration_date_length')],
    [isStillValid, texts('expiration_date_validation')],
  ),
  cvv: required('cvv', [(text) => /^\d{3,4}$/.test(text), texts('cvv_min')]),
  cpf: required('cpf', [Validate.cpfOrCnpj, 'screen.checkout.summary.validation.document_invalid']),
  birthday: required(
    'birthday',
    [isBirthday, texts('birthday_invalid')],
    [(text) => dateHelper.differenceInDays(birthday(text), new Date()) < 0, texts('birthday_geater_today')],
  ),
  installments: required('installments'),
};

/**
 * The debit form shows no picker for installments, so any string passes here. The shape stays that
 * of `CardValues`, which lets one form use either validation.
 */
export const debitValidation = v.object({ ...fields, installments: v.string(), saveCard: v.boolean() });
export const creditValidation = v.object({ ...fields, saveCard: v.boolean() });
export type CardValues = v.InferOutput<typeof creditValidation>;

/** The fields that the customer fills in again to pay with a saved card. */
export const SavedCardConfirmSchema = v.pick(creditValidation, ['cvv', 'installments']);

/**
 * The number and the document keep their spaces and dots. The birthday turns from `14/05/2026`
 * into `2026-05-14`, and the name into capitals, so `valuesOf` brings back the cleaned name, not
 * the typed one.
 */
export const cardOf = (values: CardValues): TypedCard => ({
  cardNumber: values.card_number,
  holderName: holderName(values.name),
  holderBirthDate: dateHelper.convert(values.birthday, 'dd/MM/yyyy', 'yyyy-MM-dd'),
  holderDocument: values.cpf,
  securityCode: values.cvv,
  ...expiryOf(values.expiration_date),
});

/** The form's values for a card that was typed before. */
export const valuesOf = (card: TypedCard): Omit<CardValues, 'installments' | 'saveCard'> => ({
  card_number: card.cardNumber,
  name: card.holderName,
  expiration_date: `${String(card.expiryMonth).padStart(2, '0')}/${String(card.expiryYear).slice(-2)}`,
  cvv: card.securityCode,
  cpf: card.holderDocument,
  birthday: dateHelper.convert(card.holderBirthDate),
});
