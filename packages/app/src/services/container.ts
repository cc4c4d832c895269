/*
 * Ties the service tokens to functions that build them. Importing this file builds no service:
 * `createContainer` runs a maker when its token is first resolved and keeps the result, so state
 * held in a service outlives the screens using it.
 */
import { createContainer } from './createContainer';
import { GoogleGeocodingService } from './location/GoogleGeocodingService';
import { GooglePlaceService } from './location/GooglePlaceService';
import { GoogleReverseGeocodingService } from './location/GoogleReverseGeocodingService';
import { LocationService } from './location/LocationService';
import { ViaCepPostalCodeService } from './location/ViaCepPostalCodeService';
import { Service } from './types';

export const container = createContainer({
  [Service.Location]: () => new LocationService(),
  [Service.PostalCode]: () => new ViaCepPostalCodeService(),
  [Service.Places]: () => new GooglePlaceService(),
  [Service.ReverseGeocoding]: () => new GoogleReverseGeocodingService(),
  [Service.Geocoding]: () => new GoogleGeocodingService(),
});
