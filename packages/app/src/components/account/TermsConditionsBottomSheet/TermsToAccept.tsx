import { useEffect, useState } from 'react';
import { useApp } from '~/contexts/app/AppProvider';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { loadCode } from '~/utils/loadCode';
import type { TermsConditionsBottomSheet } from './TermsConditionsBottomSheet';

const load = async () => (await import('./TermsConditionsBottomSheet')).TermsConditionsBottomSheet;

/** Holds a customer up until they have accepted what is in force: the shop's terms first, then the club's. */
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
  // one sheet asks one customer for one version, and once
  return <Sheet key={`${consumerData?.id} ${origin} ${terms?.version}`} hasTermsToAccept origin={origin} />;
}
