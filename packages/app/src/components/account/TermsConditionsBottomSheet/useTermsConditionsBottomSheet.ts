import { useEffect, useRef, useState } from 'react';
import { errorMessage } from '~/client/errorMessage';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useApp } from '~/contexts/app/AppProvider';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { duration } from '~/theme/tokens';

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
  const { showSnackbar } = useSnackBar();
  // the retailer may publish others meanwhile, and what is accepted is what was read
  const [published, setPublished] = useState(loyaltyTerms);
  if (!published && loyaltyTerms) setPublished(loyaltyTerms);
  // a sheet tells late that it has closed: by then a refusal may have opened it again
  const [opening, setOpening] = useState(hasTermsToAccept ? 1 : 0);
  const [closedOpening, setClosedOpening] = useState(0);
  const isOpen = opening !== closedOpening;
  const open = () => setOpening((count) => count + 1);
  const [isRead, setRead] = useState(false);
  // a double tap on the terms before doesn't accept these
  const [isSeen, setSeen] = useState(false);
  useEffect(() => {
    if (!isOpen) return;
    const timer = setTimeout(() => setSeen(true), duration.secondTap);
    return () => clearTimeout(timer);
  }, [isOpen]);
  const wasAskedAgain = useRef(false);

  const [wasAsked, setAsked] = useState(hasTermsToAccept);
  if (wasAsked !== hasTermsToAccept) {
    setAsked(hasTermsToAccept);
    if (hasTermsToAccept) open();
  }

  const terms = origin === 'club' ? published?.loyaltyTerms : published?.ecommerceTerms;
  const record = origin === 'club' ? onAcceptClubTerms : onAcceptEcommerceTerms;

  /** A gateway that goes on refusing doesn't keep the customer from shopping: the next start asks again, too. */
  async function accept(version: string) {
    try {
      await record(version);
    } catch (error) {
      if (wasAskedAgain.current) return;
      wasAskedAgain.current = true;
      showSnackbar(errorMessage(error), 'danger');
      open();
    }
  }

  const close = () => {
    onClose();
    setClosedOpening(opening);
  };

  return {
    agreementTerms: terms?.content,
    isOpen,
    canAccept: (isRead && isSeen) || !agreementRequired,
    onEndReached: () => setRead(true),
    onAccept() {
      if (action) action();
      else if (agreementRequired && terms) void accept(terms.version);
      close();
    },
    close,
  };
}
