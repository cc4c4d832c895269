/*
 * Sends an address input to the geocoding mutation and asks for the matched address with its ids
 * and coordinates. Failures, including those of single providers, are requested as part of the
 * result, so callers should read errors as well as address.
 */
import { graphql, mutationHook } from '../graphql';

export const APP_GEO_CODE_MUTATION = graphql(`
  mutation AppGeocode($appGeocodeInput: AppGeocodeInput!) {
    appGeocode(appGeocodeInput: $appGeocodeInput) {
      address {
        street
        streetId
        number
        neighborhood
        neighborhoodId
        city
        cityId
        state
        stateCode
        stateId
        country
        countryCode
        countryId
        postalCode
        lat
        lng
        formattedAddress
      }
      errors {
        errorType
        providerErrors {
          message
          providerName
        }
        message
      }
      metaInformation {
        origin
        providerName
      }
      hashId
    }
  }
`);

export const useGeoCodeMutation = mutationHook(APP_GEO_CODE_MUTATION);
