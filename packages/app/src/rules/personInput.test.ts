/*
 * Sends saved records through the whole form and back: `personValues` fills the form, a schema
 * validates it, and a parser builds the data to send. What comes out must equal what went in,
 * apart from the defaults for missing data. The time zone changes in one test, so it is set back
 * after each.
 */
import * as v from 'valibot';
import { moveTo } from '~/testing/timeZone';
import {
  birthDateParser,
  legalConsumerDataParser,
  legalProfileDataParser,
  naturalConsumerDataParser,
  naturalProfileDataParser,
} from './personInput';
import { personValues } from './person';
import { clubNaturalValidationSchema, legalValidationSchema } from './personSchema';

afterEach(() => moveTo());

const maria = {
  personType: 'NATURAL',
  documentNo: '52998224725',
  name: 'Maria Oliveira',
  email: 'maria@exemplo.com.br',
  phone: '19991550101',
  birthDate: '1988-04-12',
  gender: 'F',
} as const;
const bakery = {
  personType: 'LEGAL',
  documentNo: '11222333000181',
  name: 'Padaria Ipê Ltda',
  email: 'compras@padariaipe.com.br',
  phone: '19991550404',
  landline: '1932550404',
  stateRegistration: '110042490114',
} as const;

/**
 * `cityName` and `latitude` are not part of what is sent; the last test expects them to be gone.
 */
const address = {
  postalCode: '13101-205',
  street: 'Rua das Acácias',
  number: '248',
  complement: '',
  neighborhood: 'Jardim das Palmeiras',
  cityName: 'Campinas, SP',
  cityId: '3509502',
  federativeUnit: 'SP',
  type: 'HOME',
  latitude: 1,
} as const;
const place = { lat: -22.89, lng: -47.02 };
/**
 * The spaces at both ends must survive, as a password is sent exactly as typed.
 */
const password = { password: ' feira 123 ' };

/**
 * The club's schema is used because it accepts a person without birth date, phone or gender.
 */
const read = (record: object) => v.parse(clubNaturalValidationSchema, personValues(record));

// The zones lie on both sides of UTC, so a birth date that passed through UTC midnight would move
// by a day in at least one of them.
test.each(['America/Sao_Paulo', 'Asia/Tokyo', 'Pacific/Kiritimati'])(
  'a person’s saved data comes out of the form unchanged, in %s',
  (zone) => {
    moveTo(zone);
    const { phone, name, birthDate, gender } = maria;
    expect(naturalProfileDataParser(read(maria))).toEqual({ phone, name, birthDate, gender });
    expect(birthDateParser('12/04/1988')).toBe('1988-04-12');
  },
);

test('optional data of a person may be missing', () => {
  const { birthDate: _, phone: __, gender: ___, ...silent } = maria;
  expect(naturalProfileDataParser(read(silent))).toEqual({
    name: 'Maria Oliveira',
    phone: '',
    birthDate: null,
    gender: undefined,
  });
  // The same missing phone is an empty string in a changed profile but null for a new customer,
  // and the missing gender becomes "U" only here.
  expect(naturalConsumerDataParser(read(silent), address, password, place)).toMatchObject({
    phone: null,
    gender: 'U',
  });
});

test('a company’s saved data comes out of the form unchanged', () => {
  const readCompany = (record: object) => v.parse(legalValidationSchema, personValues(record));
  const { name, phone, landline, stateRegistration } = bakery;
  const profile = { name, phone, landline, stateRegistration, gender: 'U' };
  expect(legalProfileDataParser(readCompany(bakery))).toEqual(profile);
  expect(legalConsumerDataParser(readCompany(bakery), address, password, place)).toEqual({
    ...bakery,
    ...profile,
    ...password,
    addresses: [expect.anything()],
  });
  // A null turns into an empty field in the form and must come back as null, not as an empty
  // string.
  const silent = readCompany({ ...bakery, landline: null, stateRegistration: null });
  expect(legalProfileDataParser(silent)).toMatchObject({ landline: null, stateRegistration: null });
});

test('a new customer’s address is the main one, at the position that they confirmed', () => {
  const { cityName: _, latitude: __, ...sent } = address;
  const addressOf = (change: object) =>
    naturalConsumerDataParser(read(maria), { ...address, ...change }, password, place).addresses[0];
  // The confirmed place wins over the address's own 0, 0, and the empty id is left out.
  expect(addressOf({ id: '', coordinates: { lat: 0, lng: 0 } })).toEqual({
    ...sent,
    postalCode: '13101205',
    coordinates: place,
    main: true,
  });
  expect(addressOf({ id: '7' })).toMatchObject({ id: '7' });
});
