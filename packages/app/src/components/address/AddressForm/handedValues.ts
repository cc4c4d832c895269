import * as v from 'valibot';
import { masks } from '~/utils/masks';
import { pointValues, type AddressFormValues } from './addressValues';

const text = v.nullish(v.string(), '');

const HandedAddress = v.object({
  postalCode: text,
  street: text,
  number: text,
  complement: text,
  neighborhood: text,
  city: v.object({
    id: v.nullish(v.union([v.string(), v.number()]), ''),
    name: text,
    state: v.nullish(v.object({ federativeUnit: text })),
  }),
  coordinates: v.nullish(v.object({ lat: v.number(), lng: v.number() })),
});

/**
 * The form's values for an address that another screen has found and hands over as JSON. The address's `id` is dropped:
 * it names a place on the map, not one of the customer's addresses.
 */
export function handedValues(json: string): AddressFormValues {
  const { city, coordinates, ...address } = v.parse(HandedAddress, JSON.parse(json));
  return {
    ...address,
    postalCode: masks.cep(address.postalCode),
    cityName: city.name,
    cityId: String(city.id),
    federativeUnit: city.state?.federativeUnit ?? '',
    type: 'HOME',
    ...pointValues(coordinates),
  };
}
