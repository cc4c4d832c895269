import { tabStorage } from '~/platform/tabStorage';

const key = 'purchase';

/** What a customer has chosen and typed in the steps of the current purchase. */
export interface PurchaseNotes {
  customer?: string;
  freight?: string;
  slot?: string;
  receiver?: string;
  invoiceDocument?: string;
  /** The address's id. */
  invoiceAddress?: string;
  remark?: string;
}

export function readPurchaseNotes(customer: string | undefined): PurchaseNotes {
  try {
    const notes: PurchaseNotes = JSON.parse(tabStorage.read(key) ?? '{}');
    return notes.customer === customer ? notes : { customer };
  } catch {
    return { customer };
  }
}

export const writePurchaseNotes = (notes: PurchaseNotes) => void tabStorage.write(key, JSON.stringify(notes));
