import { useEffect, useState } from 'react';
import { useApp } from '~/contexts/app/AppProvider';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { loadCode } from '~/utils/loadCode';
import type { TermsConditionsBottomSheet } from './TermsConditionsBottomSheet';

const load = async () => (await import('./TermsConditionsBottomSheet')).TermsConditionsBottomSheet;

/** Blocks the app until the customer has accepted the current terms: first the shop's, then the club's. */
export function TermsToAccept() {
  const { hasClubTermsToAccept, hasEcommerceTermsToAccept, consumerData } = useConsumer();
  const { loyaltyTerms } = useApp();
  const [Sheet, setSheet] = useState<typeof TermsConditionsBottomSheet>();

  const isAsked = hasClubTermsToAccept || hasEcommerceTermsToAccept;
  useEffect(() => {
    if (isAsked) return loadCode(load, (loaded) => setSheet(() => loaded));
  }, [isAsked]);

  if (!Sheet || !isAsked) return null;
  const origin = hasEcommerceTermsToAccept ? 'ecommerce' : 'club';
  const terms = hasEcommerceTermsToAccept ? loyaltyTerms?.ecommerceTerms : loyaltyTerms?.loyaltyTerms;
  // the key starts a new sheet for each customer, kind of terms and version
  return <Sheet key={`${consumerData?.id} ${origin} ${terms?.version}`} hasTermsToAccept origin={origin} />;
}
