import type { ConsumerAddressType } from '~/graphql/enums';
import { masks } from '~/utils/masks';

/** How many addresses one customer can save. */
export const maxAddresses = 10;

/** An address as the customer types it into the form. */
export interface TypedAddress {
  id?: string;
  /** Such as "13101-205". */
  postalCode: string;
  street: string;
  number: string;
  complement: string;
  neighborhood: string;
  cityId?: string;
  federativeUnit: string;
  type: ConsumerAddressType;
  coordinates?: { lat: number; lng: number } | null;
}

type Place = Partial<
  Record<'postalCode' | 'street' | 'number' | 'complement' | 'neighborhood', string | null>
>;

const placeOf = ({ postalCode, street, number, complement, neighborhood }: Place) =>
  [masks.onlyNumbers(postalCode ?? ''), street, number, complement, neighborhood].map((text) => text ?? '');

export const isSamePlace = (one: Place, other: Place) =>
  placeOf(one).every((text, index) => text === placeOf(other)[index]);

/** Converts an address from the form for the gateway. */
export const addressInput = (address: TypedAddress) => ({
  postalCode: masks.onlyNumbers(address.postalCode),
  street: address.street,
  number: address.number,
  complement: address.complement,
  neighborhood: address.neighborhood,
  cityId: address.cityId ?? '',
  federativeUnit: address.federativeUnit,
  type: address.type,
  coordinates: address.coordinates ?? null,
});
