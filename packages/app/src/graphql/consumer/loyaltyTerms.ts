/*
 * Fetches the loyalty and the ecommerce terms in one request, each with its version, either on
 * render or on demand.
 */
import { graphql, lazyQueryHook, queryHook } from '../graphql';

export const LOYALTY_TERMS_QUERY = graphql(`
  query LoyaltyTerms {
    terms {
      loyaltyTerms {
        content
        version
      }
      ecommerceTerms {
        content
        version
      }
    }
  }
`);

export const useLoyaltyTermsQuery = queryHook(LOYALTY_TERMS_QUERY);
export const useLoyaltyTermsLazyQuery = lazyQueryHook(LOYALTY_TERMS_QUERY);
