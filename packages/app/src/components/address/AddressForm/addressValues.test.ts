/*
 * Checks the plain functions around the address form, without rendering anything. `record` is an
 * address as stored and `filled` is the same address as form values, so most cases compare one
 * with the other or change a single field. The schema, the handed-over JSON, the geocoding text
 * and the rule for moved addresses are covered in turn.
 */
import * as v from 'valibot';
import { AddressFormSchema } from './AddressFormSchema';
import { addressDefaultValues, addressParser, movesAddress } from './addressValues';
import { formatAddress, formatAddressGraphql } from './geocodingText';
import { handedValues } from './handedValues';

const record = {
  id: '7',
  postalCode: '13101200',
  street: 'Rua A',
  neighborhood: 'Centro',
  number: '10',
  complement: null,
  type: 'WORK',
  city: { id: '3509502', name: 'Campinas', state: { federativeUnit: 'SP' } },
  coordinates: { lat: -22.9, lng: -47 },
  main: true,
} as const;

/**
 * Differs from `record` where the parser does its work: the postal code is masked, the null
 * complement is an empty text, and the city is spread over three fields.
 */
const filled = {
  postalCode: '13101-200',
  street: 'Rua A',
  neighborhood: 'Centro',
  number: '10',
  complement: '',
  type: 'WORK',
  cityName: 'Campinas',
  cityId: '3509502',
  federativeUnit: 'SP',
} as const;

test('a stored address fills the form', () => {
  expect(addressParser(record)).toEqual(filled);
  expect(addressParser({ ...record, city: null })).toMatchObject({
    cityName: '',
    cityId: '',
    federativeUnit: '',
  });
  expect(addressParser(null)).toBeUndefined();
});

test('an address that another screen has found fills the form too, without its id', () => {
  // The numeric city id must come out as text, and `title` must be dropped as a key that the
  // schema doesn't know.
  const { id: _, ...found } = { ...record, city: { ...record.city, id: 3509502 }, title: 'Rua A' };
  // The type is "HOME" although the record says "WORK", because a handed address's type isn't
  // read.
  expect(handedValues(JSON.stringify({ ...found, id: '3509502' }))).toEqual({
    ...filled,
    type: 'HOME',
    complement: '',
    coordinates: record.coordinates,
    latitude: -22.9,
    longitude: -47,
  });
  expect(handedValues('{"city":{"name":"Campinas"},"postalCode":"13101"}')).toMatchObject({
    postalCode: '13101',
    federativeUnit: '',
    coordinates: undefined,
  });
  // The first text fails in `JSON.parse`; the other two parse, but lack the object with a `city`
  // that the schema demands.
  for (const broken of ['{', '{}', 'null']) expect(() => handedValues(broken)).toThrow(/JSON|Invalid/);
});

test.each([
  [{ postalCode: '' }, 'Informe o cep.'],
  [{ postalCode: '13101-20' }, 'CEP inválido.'],
  [{ cityName: '' }, 'Informe a cidade.'],
  [{ neighborhood: '' }, 'Informe o bairro.'],
  [{ street: '' }, 'Informe a rua ou avenida.'],
  [{ number: '' }, 'Informe o número.'],
  [{ number: '12345678' }, 'Máximo de 7 caracteres'],
  [{ type: undefined }, 'Informe o tipo de endereço.'],
  [{ cityId: '', complement: '' }, undefined],
])('%j is answered with %s', (change, message) => {
  // `issues` is undefined for valid values, which is what the last row expects: city code and
  // complement may be empty.
  const { issues } = v.safeParse(AddressFormSchema, { ...filled, ...change });
  expect(issues?.[0].message).toBe(message);
});

test('the map service looks an address up by one line of text', () => {
  const line = 'Rua A, NUMERO 10, BAIRRO Centro, CIDADE Campinas - ESTADO SP';
  expect(formatAddress(filled)).toBe(line);
  expect(formatAddressGraphql(record)).toBe(line);
  // An empty number takes its ", NUMERO" label along, so no bare label remains in the line.
  expect(formatAddress({ ...filled, number: '' })).toBe('Rua A, BAIRRO Centro, CIDADE Campinas - ESTADO SP');
  expect(formatAddress(addressDefaultValues)).toBe('');
});

// The keys stand for the form's dirty fields. Complement and type leave the building where it is,
// so the point on the map stays valid.
test.each([
  ['street', true],
  ['number', true],
  ['postalCode', true],
  ['complement', false],
  ['type', false],
])('a change of %s moves the address: %s', (field, moves) => {
  expect(movesAddress({ [field]: true })).toBe(moves);
});
