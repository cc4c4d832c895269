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

/** The text with which the map service looks up the address in a form. */
export const formatAddress = ({ cityName, ...rest }: FormPart) => lineOf({ ...rest, city: cityName });

type AddressPart = Pick<DeliveryAddress, 'street' | 'number' | 'neighborhood' | 'city'>;

/** The same text for a stored address. */
export const formatAddressGraphql = ({ city, ...rest }: AddressPart) =>
  lineOf({ ...rest, city: city?.name, federativeUnit: city?.state.federativeUnit });
