import type { ConsumerAddressType } from '~/graphql/enums';
import { masks } from '~/utils/masks';

/** The most that a customer can save. */
export const mostAddresses = 10;

/** An address as its form holds it. */
export interface TypedAddress {
  id?: string;
  /** With its hyphen. */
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

/** What the gateway is told of an address. */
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
