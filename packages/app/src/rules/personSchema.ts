/*
 * Checks the values of the registration forms with valibot and converts them on the way: a typed
 * birth date becomes a `Date`, and empty optional text becomes null. Small builders pair each
 * check with its message, and the schemas combine them. Order within a pipe matters: it decides
 * which message is reported first, and a transform runs only if the checks before it passed.
 */
import * as v from 'valibot';
import { EcommerceUserGender } from '~/graphql/enums';
import { textsIn } from '~/i18n/textsIn';
import { translate } from '~/i18n/translate';
import { dateHelper } from '~/utils/dates';
import { masks } from '~/utils/masks';
import { ageAt, oldestAge } from './age';

const texts = textsIn('screen.register');
const person = textsIn(texts('natural_person_validation'));
const company = textsIn(texts('legal_person_validation'));

const required = (message: string) => v.pipe(v.string(message), v.nonEmpty(message));
/**
 * Returns a function, so that the translation happens when a check fails and not while this module
 * loads.
 */
const withNumber = (message: string, parameters: Record<string, number>) => () =>
  translate(message, parameters);
const tooLong = (max: number) => withNumber(texts('max_characters'), { max });

/**
 * `filter(Boolean)` drops the empty strings that outer spaces produce, so "Ana " counts as one
 * word.
 */
const wordsOf = (name: string) => name.split(/\s+/).filter(Boolean);

/**
 * The fourth check counts characters without spaces: "Al Li" has 4 and fails, "Ana Li" has 5 and
 * passes. The maximum counts the spaces too.
 */
const completeName = v.pipe(
  required(person('complete_name_required')),
  v.check((name) => !/\d/.test(name), person('complete_name_no_numbers')),
  v.check((name) => wordsOf(name).length > 1, person('complete_name_min_words')),
  v.check((name) => wordsOf(name).join('').length > 4, person('complete_name_min_words')),
  v.maxLength(100, tooLong(100)),
);

const isWhole = (date: string) => /^\d{2}\/\d{2}\/\d{4}$/.test(date);
/**
 * Half-typed text becomes an invalid date instead of throwing, and `v.date` then rejects it with
 * the message for invalid dates.
 */
const readDate = (text: string) => (isWhole(text) ? dateHelper.parseDate(text, 'dd/MM/yyyy') : new Date(NaN));

/**
 * A future date fails the second check before the one for age 18, so it's reported as invalid
 * rather than as too young.
 */
const adultsBirthDate = v.pipe(
  v.date(person('birth_date_invalid')),
  v.check((date) => ageAt(date) <= oldestAge, person('birth_date_max')),
  v.check((date) => date.getTime() < Date.now() - 1000, person('birth_date_invalid')),
  v.check((date) => ageAt(date) >= 18, person('birth_date_min')),
);

const mobile = v.regex(masks.phoneNumber, person('phone_number_invalid'));

/**
 * The CPF's length includes its punctuation: 11 digits, two dots and a hyphen make 14. The club
 * schema spreads these entries, so a change to one that it doesn't override applies there too.
 */
export const naturalValidationSchema = v.object({
  cpf: v.pipe(required(person('cpf_required')), v.length(14, withNumber(person('cpf_length'), { min: 11 }))),
  completeName,
  birthDate: v.pipe(v.string(person('birth_date_required')), v.transform(readDate), adultsBirthDate),
  email: v.pipe(
    v.string(person('email_required')),
    v.maxLength(70, tooLong(70)),
    v.nonEmpty(person('email_required')),
    v.email(person('email_invalid')),
    v.regex(masks.emailRegex, person('email_invalid')),
  ),
  phoneNumber: v.pipe(required(person('phone_number_required')), mobile),
  gender: v.enum(EcommerceUserGender, person('gender_required')),
});

/** A club without a shop doesn't need birth date, phone and gender, so customers may leave them out. */
export const clubNaturalValidationSchema = v.object({
  ...naturalValidationSchema.entries,
  birthDate: v.pipe(
    v.string(),
    v.transform((text) => (text ? readDate(text) : null)),
    v.nullable(adultsBirthDate),
  ),
  phoneNumber: v.pipe(v.string(), mobile),
  gender: v.optional(v.enum(EcommerceUserGender)),
});

/**
 * 18 is the CNPJ's 14 digits with their punctuation. The limits of `stateRegistration` apply after
 * the transform, and null skips them.
 */
export const legalValidationSchema = v.object({
  cnpj: v.pipe(
    required(company('cnpj_required')),
    v.minLength(18, withNumber(company('cnpj_len'), { len: 14 })),
  ),
  stateRegistration: v.pipe(
    v.string(),
    v.transform((text) => (text ? masks.onlyNumbers(text) : null)),
    v.nullable(
      v.pipe(
        v.string(),
        v.minLength(2, withNumber(texts('min_characters'), { min: 2 })),
        v.maxLength(14, tooLong(14)),
      ),
    ),
  ),
  socialReason: v.pipe(
    required(company('social_reason_required')),
    v.minLength(5, company('social_reason_min_length')),
    v.maxLength(100, tooLong(100)),
  ),
  email: v.pipe(
    required(company('email_required')),
    v.email(company('email_invalid')),
    v.regex(masks.emailRegex, company('email_invalid')),
    v.maxLength(75, tooLong(75)),
  ),
  telephone: v.pipe(
    v.string(),
    v.check(
      (text) => !text || masks.onlyNumbers(text).length >= 10,
      withNumber(company('contact_length'), { len: 10 }),
    ),
  ),
  cell: v.pipe(required(company('cell_required')), mobile),
});

/**
 * Inferred from the looser schema, whose birth date may be null and gender undefined, so the
 * output of `naturalValidationSchema` fits as well.
 */
export type NaturalPerson = v.InferOutput<typeof clubNaturalValidationSchema>;
export type LegalPerson = v.InferOutput<typeof legalValidationSchema>;
/** The valid values of either form. */
export type Person = NaturalPerson | LegalPerson;
