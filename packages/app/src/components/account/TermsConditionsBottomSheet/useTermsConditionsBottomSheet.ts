import { useRef, useState } from 'react';
import { errorMessage } from '~/client/errorMessage';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useApp } from '~/contexts/app/AppProvider';
import { useConsumer } from '~/contexts/session/ConsumerProvider';

type TermsOrigin = 'club' | 'ecommerce';

export interface TermsConditionsBottomSheetProps {
  /** Opens the sheet whenever it turns true. */
  hasTermsToAccept: boolean;
  origin: TermsOrigin;
  /** False if the terms are only to be read. */
  agreementRequired?: boolean;
  /** Runs when the customer agrees, in place of recording the agreement. */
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
  const { showSnackbar, hideSnackbar } = useSnackBar();
  // the customer accepts the terms that they have read, even if the retailer has published new ones in the meantime
  const [published, setPublished] = useState(loyaltyTerms);
  if (!published && loyaltyTerms) setPublished(loyaltyTerms);
  // A sheet reports only after its animation that it has closed. By then it may have been opened again, because the
  // agreement couldn't be recorded.
  const [opening, setOpening] = useState(hasTermsToAccept ? 1 : 0);
  const [closedOpening, setClosedOpening] = useState(0);
  const isOpen = opening !== closedOpening;
  const open = () => setOpening((count) => count + 1);
  const [isRead, setRead] = useState(false);
  const wasOpenedAgain = useRef(false);

  const [wasAsked, setAsked] = useState(hasTermsToAccept);
  if (wasAsked !== hasTermsToAccept) {
    setAsked(hasTermsToAccept);
    if (hasTermsToAccept) open();
  }

  const terms = origin === 'club' ? published?.loyaltyTerms : published?.ecommerceTerms;
  const record = origin === 'club' ? onAcceptClubTerms : onAcceptEcommerceTerms;

  /**
   * Records the agreement. If that fails, the sheet opens once more. After a second failure the customer may go on
   * shopping; the next start of the app asks them again.
   */
  async function accept(version: string) {
    hideSnackbar();
    try {
      await record(version);
    } catch (error) {
      if (wasOpenedAgain.current) return;
      wasOpenedAgain.current = true;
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
    canAccept: isRead || !agreementRequired,
    onEndReached: () => setRead(true),
    onAccept() {
      if (action) action();
      else if (agreementRequired && terms?.version) void accept(terms.version);
      close();
    },
    close,
  };
}
