/*
 * Company selection shared by the company and basic configs queries. Fields added here reach both,
 * while a field for one query can sit beside the spread, as skipInitialStep does.
 */
import { graphql } from '../graphql';

export const COMPANY_FRAGMENT = graphql(`
  fragment CompanyFragment on Company {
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
    phygitalDomain
  }
`);
