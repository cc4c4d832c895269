/*
 * Turns an address text into coordinates through `geocode`; a missing key, a failed request or no
 * match is logged and becomes a `ReverseGeocodingError`.
 */
import { translate } from '~/i18n/translate';
import { ReverseGeocodingError } from './errors';
import { geocode } from './maps';

export class GoogleGeocodingService {
  async getLocation(address: string, mapsKey: string) {
    try {
      const { lat, lng } = (await geocode(mapsKey, { address })).geometry.location;
      return { lat, lng };
    } catch (error) {
      console.warn(error);
      throw new ReverseGeocodingError(translate('errors.unexpected'));
    }
  }
}
