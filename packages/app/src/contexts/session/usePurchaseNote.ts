import { useState } from 'react';
import { useConsumer } from './ConsumerProvider';
import { readPurchaseNotes, writePurchaseNotes, type PurchaseNotes } from './purchaseNotes';

/** A state in the steps of a purchase. A browser's tab keeps it over a reload, but only for the same customer. */
export function usePurchaseNote(name: Exclude<keyof PurchaseNotes, 'customer'>) {
  const customer = useConsumer().consumerData?.id;
  const [note, show] = useState(() => readPurchaseNotes(customer)[name]);
  const setNote = (next?: string) => {
    writePurchaseNotes({ ...readPurchaseNotes(customer), [name]: next });
    show(next);
  };
  return [note, setNote] as const;
}
