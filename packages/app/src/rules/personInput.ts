/*
 * Turns validated form values into the data that is sent for a customer. The profile parsers cover
 * what a customer can change; the consumer parsers spread their result and add document, email,
 * password and first address. Fields after the spread override the profile's, so for a new person
 * an empty phone becomes null and a missing gender "U".
 */
import { dateHelper } from '~/utils/dates';
import { masks } from '~/utils/masks';
import { addressInput, type TypedAddress } from './addresses';
import type { LegalPerson, NaturalPerson } from './personSchema';

/**
 * Text without digits leaves an empty string, which `??` would let through; `||` turns it into
 * null.
 */
const digitsOrNull = (text?: string | null) => masks.onlyNumbers(text) || null;

/** Converts a date to "yyyy-MM-dd". The day stays the same in every time zone. */
export function birthDateParser(value?: Date | string | null): string | null {
  if (!value) return null;
  if (value instanceof Date) return dateHelper.format(value, 'yyyy-MM-dd');
  // A timestamp is cut at its T, so no time zone can move the day. Other text must be
  // "dd/MM/yyyy": "12/04/1988" gives "1988-04-12".
  return value.includes('T') ? value.split('T')[0] : dateHelper.convert(value, 'dd/MM/yyyy', 'yyyy-MM-dd');
}

/** Prepares the data of a customer who changes their profile. */
export const naturalProfileDataParser = (person: NaturalPerson) => ({
  name: person.completeName,
  phone: masks.onlyNumbers(person.phoneNumber),
  birthDate: birthDateParser(person.birthDate),
  gender: person.gender,
});

export const legalProfileDataParser = (company: LegalPerson) => ({
  name: company.socialReason,
  phone: masks.onlyNumbers(company.cell),
  landline: digitsOrNull(company.telephone),
  stateRegistration: company.stateRegistration,
  gender: 'U' as const,
});

type Place = { lat: number; lng: number };
type Password = { password: string };

/**
 * `coordinates` replaces the address's own position even when it is undefined.
 */
const firstAddress = (address: TypedAddress, coordinates?: Place) => ({
  ...addressInput({ ...address, coordinates }),
  // the address of a guest has an empty id
  ...(address.id && { id: address.id }),
  main: true,
});

/** Prepares the data of a new customer. */
export const naturalConsumerDataParser = (
  person: NaturalPerson,
  address: TypedAddress,
  { password }: Password,
  coordinates?: Place,
) => ({
  ...naturalProfileDataParser(person),
  personType: 'NATURAL' as const,
  documentNo: masks.onlyNumbers(person.cpf),
  email: person.email,
  phone: digitsOrNull(person.phoneNumber),
  landline: null,
  gender: person.gender ?? 'U',
  password,
  addresses: [firstAddress(address, coordinates)],
});

export const legalConsumerDataParser = (
  company: LegalPerson,
  address: TypedAddress,
  { password }: Password,
  coordinates?: Place,
) => ({
  ...legalProfileDataParser(company),
  personType: 'LEGAL' as const,
  documentNo: masks.onlyNumbers(company.cnpj),
  email: company.email,
  password,
  addresses: [firstAddress(address, coordinates)],
});
