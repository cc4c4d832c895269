/*
 * Error classes that tell the location services' failures apart. A check for `PostalCodeError`
 * also matches `UnknownPostalCodeError`, so test for the narrower one first.
 */
import { translate } from '~/i18n/translate';
import { AppError } from '~/utils/AppError';

export class LocationPermissionError extends AppError {
  constructor() {
    super(translate('errors.location_permission'));
  }
}

export class PostalCodeError extends AppError {}
/** The postal code doesn't exist. */
export class UnknownPostalCodeError extends PostalCodeError {}
export class PlaceError extends AppError {}
export class ReverseGeocodingError extends AppError {}
