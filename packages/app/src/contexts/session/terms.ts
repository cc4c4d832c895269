import type { ResultOf } from 'gql.tada';
import type { LOYALTY_TERMS_QUERY } from '~/graphql/consumer/loyaltyTerms';
import type { Consumer } from '~/graphql/consumer/me';

export type Terms = NonNullable<ResultOf<typeof LOYALTY_TERMS_QUERY>['terms']>;
type Accepted = Pick<Consumer, 'lastAcceptedTermsVersion' | 'lastEcommerceAcceptedTermsVersion'>;

/**
 * Which terms the customer has to accept now: those of the shop first, then those of the club. Terms without a version
 * aren't asked for, because no agreement to them can be recorded.
 */
export function termsToAccept(
  consumer: Accepted | null,
  terms: Terms | null | undefined,
): 'ecommerce' | 'club' | null {
  if (!consumer || !terms) return null;
  const { loyaltyTerms: club, ecommerceTerms: shop } = terms;
  if (shop?.version && shop.version !== consumer.lastEcommerceAcceptedTermsVersion) return 'ecommerce';
  if (club?.version && club.version !== consumer.lastAcceptedTermsVersion) return 'club';
  return null;
}
