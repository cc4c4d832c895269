import type { DeliveryAddress } from '~/client/localState';
import type { AddressFormValues } from './addressValues';

type Line = Record<
  'street' | 'number' | 'neighborhood' | 'city' | 'federativeUnit',
  string | null | undefined
>;

const lineOf = ({ street, number, neighborhood, city, federativeUnit }: Line) =>
  [
    street,
    number && `, NUMERO ${number}`,
    neighborhood && `, BAIRRO ${neighborhood}`,
    city && `, CIDADE ${city}`,
    federativeUnit && ` - ESTADO ${federativeUnit}`,
  ]
    .filter(Boolean)
    .join('');

type FormPart = Pick<AddressFormValues, 'street' | 'number' | 'neighborhood' | 'cityName' | 'federativeUnit'>;

/** The one line by which the map service finds what a form holds. */
export const formatAddress = ({ cityName, ...rest }: FormPart) => lineOf({ ...rest, city: cityName });

type AddressPart = Pick<DeliveryAddress, 'street' | 'number' | 'neighborhood' | 'city'>;

/** The same line for an address record. */
export const formatAddressGraphql = ({ city, ...rest }: AddressPart) =>
  lineOf({ ...rest, city: city?.name, federativeUnit: city?.state.federativeUnit });
