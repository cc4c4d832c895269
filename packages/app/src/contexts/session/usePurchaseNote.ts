import { useState } from 'react';
import { useConsumer } from './ConsumerProvider';
import { readPurchaseNotes, writePurchaseNotes, type PurchaseNotes } from './purchaseNotes';

/**
 * A state of the steps to an order, which begin anew with each customer. A browser's tab still knows it after a reload.
 */
export function usePurchaseNote(name: Exclude<keyof PurchaseNotes, 'customer'>) {
  const customer = useConsumer().consumerData?.id;
  const [note, show] = useState(() => readPurchaseNotes(customer)[name]);
  const setNote = (next?: string) => {
    writePurchaseNotes({ ...readPurchaseNotes(customer), [name]: next });
    show(next);
  };
  return [note, setNote] as const;
}
