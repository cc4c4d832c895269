/*
 * Fetches a URL together with cookies; its variable is integration_type, whereas FetchCustomUrl
 * names its own integrationType.
 */
import { graphql, mutationHook } from '../graphql';

export const FETCH_CUSTOM_URL_WITH_COOKIES_MUTATION = graphql(`
  mutation FetchCustomUrlWithCookies($integration_type: CustomUrlType!) {
    fetchCustomUrlWithCookies(integration_type: $integration_type) {
      url
      cookies
    }
  }
`);

export const useFetchCustomUrlWithCookiesMutation = mutationHook(FETCH_CUSTOM_URL_WITH_COOKIES_MUTATION);
