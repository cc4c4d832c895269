/*
 * Turns a point into an address in two steps: the map service gives the address parts, then the
 * postal code found there is looked up to get the municipality code. A failure in either step is
 * logged and rejects the whole lookup with `ReverseGeocodingError`.
 */
import { translate } from '~/i18n/translate';
import type { FoundAddress } from '../types';
import { ReverseGeocodingError } from './errors';
import { geocode, mapsKey } from './maps';
import type { GeocodingResult } from './types';
import { ViaCepPostalCodeService } from './ViaCepPostalCodeService';

export class GoogleReverseGeocodingService {
  async getAddress(lat: number, lng: number): Promise<FoundAddress> {
    try {
      const address = toAddress(await geocode(mapsKey(), { location: { lat, lng } }));
      // Without a postal code this stays an empty text and the second request is skipped.
      const cityId =
        address.postalCode && (await new ViaCepPostalCodeService().getAddress(address.postalCode)).id;
      // The coordinates are the point asked for, not the position of the match.
      return { ...address, id: cityId, city: { ...address.city, id: cityId }, coordinates: { lat, lng } };
    } catch (error) {
      console.warn(error);
      throw new ReverseGeocodingError(translate('errors.unexpected'));
    }
  }
}

function toAddress({ address_components: components }: GeocodingResult): FoundAddress {
  // The order of `components` decides, not that of `types`: the first component with any of the
  // types wins.
  const find = (...types: string[]) =>
    components.find((component) => types.some((type) => component.types.includes(type)));
  const name = (...types: string[]) => find(...types)?.long_name ?? '';

  const postalCode = name('postal_code');
  const state = find('administrative_area_level_1')?.short_name ?? '';
  return {
    id: '',
    street: name('route', 'street_address'),
    number: name('street_number'),
    // in some regions the service only knows a postal code's first digits
    postalCode: postalCode && postalCode.padEnd(8, '0'),
    neighborhood: name('neighborhood', 'sublocality', 'sublocality_level_1'),
    city: {
      id: '',
      name: name('locality', 'administrative_area_level_2'),
      state: { name: state, federativeUnit: state },
    },
    complement: '',
    coordinates: null,
    main: false,
    type: 'HOME',
  };
}
