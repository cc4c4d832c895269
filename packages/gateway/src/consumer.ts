/*
 * Describes the shape of a customer's data, with the addresses and push messages nested in the
 * customer. There is no behaviour here: `sampleConsumers` builds such objects and
 * `Control.deliver` adds to them.
 */
import type { City, Place } from './data/stores';

export interface Address {
  id: string;
  postalCode: string;
  street: string;
  neighborhood: string;
  number: string;
  complement: string | null;
  type: 'HOME' | 'WORK' | 'OTHER';
  city: City;
  coordinates: Place | null;
  /**
   * The sample data sets this on the first address only.
   */
  main: boolean;
}

export interface PushMessage {
  id: string;
  title: string;
  body: string;
  read: boolean;
  createdAt: string;
  action: { __typename: 'ActionViewOrder'; orderId: string } | null;
}

export interface Consumer {
  id: string;
  name: string;
  email: string | null;
  documentNo: string;
  birthDate: string | null;
  gender: 'F' | 'M' | 'U';
  personType: 'NATURAL' | 'LEGAL';
  phone: string | null;
  landline: string | null;
  stateRegistration: string | null;
  lastAcceptedTermsVersion: string | null;
  lastEcommerceAcceptedTermsVersion: string | null;
  addresses: Address[];
  /** Null if the account was opened in a shop and has no password yet. */
  password: string | null;
  deletionRequested: boolean;
  pushTokens: Set<string>;
  /**
   * Newest first, because `Control.deliver` puts each new message at the front.
   */
  messages: PushMessage[];
}
