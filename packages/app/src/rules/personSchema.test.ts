/*
 * Checks the form's schemas by changing one field of a valid person or company and comparing the
 * first fault reported. The schemas for a shop's person and for a club differ in what may be
 * empty, and the company's has its own limits. Birth dates are computed from the current day, so
 * the age limits are tested to the day whenever the tests run.
 */
import { subDays, subYears } from 'date-fns';
import * as v from 'valibot';
import { dateHelper } from '~/utils/dates';
import {
  clubNaturalValidationSchema as club,
  legalValidationSchema as company,
  naturalValidationSchema as person,
} from './personSchema';

const maria = {
  cpf: '529.982.247-25',
  completeName: 'Maria Oliveira',
  birthDate: '12/04/1988',
  email: 'maria@exemplo.com.br',
  phoneNumber: '(19) 99155-0101',
  gender: 'F',
};
const bakery = {
  cnpj: '11.222.333/0001-81',
  socialReason: 'Padaria Ipê Ltda',
  stateRegistration: '',
  email: 'compras@padariaipe.com.br',
  telephone: '',
  cell: '(19) 99155-0404',
};

/**
 * Undefined when the values are valid. Only the first issue counts, so a changed field should
 * break one rule at a time.
 */
const faultOf = (schema: v.GenericSchema, values: object) => v.safeParse(schema, values).issues?.[0].message;
/**
 * Shortens a message that contains "validation." to the part after it; other messages stay whole.
 */
const faultIn = (message?: string) => message?.split('validation.')[1] ?? message;

/**
 * `days` is subtracted too, so -1 means a day later: `yearsAgo(18, -1)` is someone who turns 18
 * tomorrow, and `yearsAgo(0, -1)` is a birth date in the future.
 */
const yearsAgo = (years: number, days = 0) => dateHelper.format(subDays(subYears(new Date(), years), days));
const emailOf = (length: number) => `${'a'.repeat(length - 12)}@exemplo.com`;

// The long name has 6 + 95 = 101 characters, one too many. "Maria" with trailing spaces is still
// one word, while two spaces between two words do no harm.
test.each([
  [{}, undefined],
  [{ cpf: '' }, 'cpf_required'],
  [{ cpf: '529.982' }, 'O CPF deve conter 11 caracteres.'],
  [{ completeName: '' }, 'complete_name_required'],
  [{ completeName: 'Maria 2' }, 'complete_name_no_numbers'],
  [{ completeName: 'Maria  ' }, 'complete_name_min_words'],
  [{ completeName: 'M O' }, 'complete_name_min_words'],
  [{ completeName: 'Maria  Oliveira' }, undefined],
  [{ completeName: `Maria ${'o'.repeat(95)}` }, 'Máximo de 100 caracteres'],
  [{ birthDate: '' }, 'birth_date_invalid'],
  [{ birthDate: '12/04/88' }, 'birth_date_invalid'],
  [{ birthDate: '31/02/1988' }, 'birth_date_invalid'],
  [{ birthDate: yearsAgo(0, -1) }, 'birth_date_invalid'],
  [{ birthDate: yearsAgo(18, -1) }, 'birth_date_min'],
  [{ birthDate: yearsAgo(18) }, undefined],
  [{ birthDate: yearsAgo(106) }, 'birth_date_max'],
  [{ email: emailOf(70) }, undefined],
  [{ email: emailOf(71) }, 'Máximo de 70 caracteres'],
  [{ email: 'maria@exemplo' }, 'email_invalid'],
  [{ phoneNumber: '(19) 3255-0140' }, 'phone_number_invalid'],
  [{ gender: undefined }, 'gender_required'],
])('a person with %j is told %s', (change, fault) => {
  expect(faultIn(faultOf(person, { ...maria, ...change }))).toBe(fault);
});

test('a club requires less data, but checks what is filled in', () => {
  // Empty fields pass in a club, but the birth date becomes null while the phone stays an empty
  // string.
  const silent = { ...maria, birthDate: '', phoneNumber: '', gender: undefined };
  expect(v.parse(club, silent)).toMatchObject({ birthDate: null, phoneNumber: '' });
  expect(faultOf(club, { ...maria, birthDate: yearsAgo(12) })).toMatch('birth_date_min');
  expect(faultOf(club, { ...maria, phoneNumber: '(19) 9' })).toMatch('phone_number_invalid');
});

// The landline may be empty but not a digit short; the cell phone is required and can't be a
// landline number.
test.each([
  [{}, undefined],
  [{ cnpj: '11.222' }, 'O tamanho mínimo do CNPJ é 14 caracteres.'],
  [{ socialReason: 'Ipê' }, 'social_reason_min_length'],
  [{ stateRegistration: '1' }, 'Mínimo de 2 caracteres'],
  [{ stateRegistration: '1'.repeat(15) }, 'Máximo de 14 caracteres'],
  [{ email: emailOf(76) }, 'Máximo de 75 caracteres'],
  [{ telephone: '(19) 3255-014' }, 'O tamanho mínimo do número é 10 caracteres.'],
  [{ cell: '' }, 'cell_required'],
  [{ cell: '(19) 3255-0140' }, 'phone_number_invalid'],
])('a company with %j is told %s', (change, fault) => {
  expect(faultIn(faultOf(company, { ...bakery, ...change }))).toBe(fault);
});

test('a state registration becomes its digits, or null', () => {
  // `legalProfileDataParser` passes this value on unchanged, so the schema has to produce the
  // null.
  expect(v.parse(company, bakery).stateRegistration).toBeNull();
  expect(v.parse(company, { ...bakery, stateRegistration: '110.42' }).stateRegistration).toBe('11042');
});
