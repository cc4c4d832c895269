import { useState } from 'react';
import { useApp } from '~/contexts/app/AppProvider';
import { useConsumer } from '~/contexts/session/ConsumerProvider';

export type TermsOrigin = 'club' | 'ecommerce';

export interface TermsConditionsBottomSheetProps {
  /** Opens the sheet whenever it turns true. */
  hasTermsToAccept: boolean;
  origin: TermsOrigin;
  /** Otherwise the terms are only shown. */
  agreementRequired?: boolean;
  /** Takes the agreement, which isn't recorded then. */
  action?: () => void;
  /** May be called twice for one closing. */
  onClose?: () => void;
}

export function useTermsConditionsBottomSheet({
  hasTermsToAccept,
  origin,
  agreementRequired = true,
  action,
  onClose = () => {},
}: TermsConditionsBottomSheetProps) {
  const { loyaltyTerms } = useApp();
  const { onAcceptClubTerms, onAcceptEcommerceTerms } = useConsumer();
  // the retailer may publish others meanwhile, and what is accepted is what was read
  const [published] = useState(loyaltyTerms);
  const [isOpen, setOpen] = useState(hasTermsToAccept);
  const [isRead, setRead] = useState(false);

  const [wasAsked, setAsked] = useState(hasTermsToAccept);
  if (wasAsked !== hasTermsToAccept) {
    setAsked(hasTermsToAccept);
    if (hasTermsToAccept) setOpen(true);
  }

  const terms = origin === 'club' ? published?.loyaltyTerms : published?.ecommerceTerms;
  const record = origin === 'club' ? onAcceptClubTerms : onAcceptEcommerceTerms;

  const close = () => {
    onClose();
    setOpen(false);
  };

  return {
    agreementTerms: terms?.content,
    isOpen,
    canAccept: isRead || !agreementRequired,
    onEndReached: () => setRead(true),
    onAccept() {
      if (action) action();
      else if (agreementRequired && terms) void record(terms.version);
      close();
    },
    close,
  };
}
