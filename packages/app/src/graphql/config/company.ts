import type { ResultOf } from 'gql.tada';
import { graphql, lazyQueryHook, queryHook } from '../graphql';

export const COMPANY_QUERY = graphql(`
  query Company {
    company {
      domain
      contactEmail
      numberOfActiveStores
      filterByGeoLocalization
      hasStoresWithDelivery
      hasStoresWithPickUp
      googleApiKey
      googleApiKeyWeb
      useGooglePlaces
      scriptAnalytics
      scriptFacebookPixel
      scriptChat
      logoMobile
      logo
      favicon
      linkAppAndroid
      linkAppIos
      facebookAddress
      twitterAddress
      youtubeAddress
      instagramAddress
      productObservationTag
      thresholdProductExpiration
      skipInitialStep
      phygitalDomain
    }
  }
`);

export type Company = NonNullable<ResultOf<typeof COMPANY_QUERY>['company']>;

export const useCompanyQuery = queryHook(COMPANY_QUERY);
export const useCompanyLazyQuery = lazyQueryHook(COMPANY_QUERY);
