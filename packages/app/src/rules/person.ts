/*
 * Turns a customer's saved record into the values of one form that serves both people and
 * companies. The defaults of both kinds are laid down first, then the fields of the record's own
 * kind replace theirs, so the other kind's fields stay at their defaults.
 */
import type { EcommercePersonType, EcommerceUserGender } from '~/graphql/enums';
import { dateHelper } from '~/utils/dates';
import { masks } from '~/utils/masks';

interface NaturalPersonFormValues {
  /** With punctuation, like all documents and phone numbers in the form. */
  cpf: string;
  completeName: string;
  /** "dd/MM/yyyy" */
  birthDate: string;
  email: string;
  phoneNumber: string;
  /** May be missing for customers who signed up in a store. */
  gender?: EcommerceUserGender;
}

/** A company. */
interface LegalPersonFormValues {
  cnpj: string;
  socialReason: string;
  stateRegistration: string;
  email: string;
  telephone: string;
  cell: string;
}

/**
 * A company keeps the gender "U" from here, because only the branch for natural persons sets
 * another.
 */
const naturalPersonDefaultValues: NaturalPersonFormValues = {
  cpf: '',
  completeName: '',
  birthDate: '',
  email: '',
  phoneNumber: '',
  gender: 'U',
};

const legalPersonDefaultValues: LegalPersonFormValues = {
  cnpj: '',
  socialReason: '',
  stateRegistration: '',
  email: '',
  telephone: '',
  cell: '',
};

export type PersonFormValues = NaturalPersonFormValues & LegalPersonFormValues;

type Nullish<Fields> = { [Name in keyof Fields]?: Fields[Name] | null };

interface PersonRecord {
  personType: EcommercePersonType;
  documentNo: string;
  name: string;
  email: string;
  phone: string;
  /**
   * Read for companies only, where it fills `telephone` while `phone` fills `cell`.
   */
  landline: string;
  /** "yyyy-MM-dd" */
  birthDate: string;
  gender: EcommerceUserGender;
  stateRegistration: string;
}

/** Fills the form with the data that the retailer has about a customer. */
export function personValues(record: Nullish<PersonRecord>): PersonFormValues {
  const email = record.email ?? '';
  const values = { ...naturalPersonDefaultValues, ...legalPersonDefaultValues, email };
  // Any other type, null included, is treated as a natural person.
  if (record.personType === 'LEGAL') {
    return {
      ...values,
      cnpj: masks.cnpj(record.documentNo),
      socialReason: record.name ?? '',
      stateRegistration: record.stateRegistration ?? '',
      telephone: masks.phone(record.landline),
      cell: masks.phone(record.phone),
    };
  }
  // A missing gender is set to undefined and so replaces the default "U". This lets a schema that
  // requires a gender notice that there is none.
  return {
    ...values,
    cpf: masks.cpf(record.documentNo),
    completeName: record.name ?? '',
    birthDate: dateHelper.convert(record.birthDate),
    phoneNumber: masks.phone(record.phone),
    gender: record.gender ?? undefined,
  };
}
