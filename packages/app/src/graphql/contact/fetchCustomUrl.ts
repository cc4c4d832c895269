/*
 * Fetches a URL for an integration; the field has no subfields, so the result is the value itself.
 */
import { graphql, mutationHook } from '../graphql';

export const FETCH_CUSTOM_URL_MUTATION = graphql(`
  mutation FetchCustomUrl($integrationType: CustomUrlType!) {
    fetchCustomUrl(integration_type: $integrationType)
  }
`);

export const useFetchCustomUrlMutation = mutationHook(FETCH_CUSTOM_URL_MUTATION);
