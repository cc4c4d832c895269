import { useState } from 'react';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { forgetCards } from '~/contexts/session/purchaseCards';
import { textsIn } from '~/i18n/textsIn';
import { translate } from '~/i18n/translate';
import type { Cart } from '~/rules/product';
import { purchaseChanges } from './purchaseChanges';

const texts = textsIn('screen.checkout.summary');

/** Keeps the purchase as the customer has read it, because another device may change it while the summary is open. */
export function useReadPurchase(shown: Cart | undefined) {
  const { showSnackbar } = useSnackBar();
  const [read, setRead] = useState(shown);
  if (!read && shown) setRead(shown);

  return {
    read,
    /** Returns whether the purchase has changed. If so, the customer is told, and the new purchase counts as read. */
    reportChanges(current: Cart): boolean {
      const changes = read ? purchaseChanges(read, current) : [];
      if (!changes.length) return false;
      setRead(current);
      if (changes.includes('payment')) forgetCards(); // the entered card isn't meant for the new payment
      const parts = changes.map((part) => translate(texts(`parts.${part}`))).join(', ');
      showSnackbar(translate(texts('purchase_changed'), { parts }), 'warning');
      return true;
    },
  };
}
