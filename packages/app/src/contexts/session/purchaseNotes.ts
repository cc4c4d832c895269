import { tabStorage } from '~/platform/tabStorage';
import { isRecordOf, isText, readJson } from '~/utils/readJson';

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

const readStored = (): PurchaseNotes | undefined => readJson(tabStorage.read(key), isRecordOf(isText));

export function readPurchaseNotes(customer: string | undefined): PurchaseNotes {
  const notes = readStored();
  return notes && notes.customer === customer ? notes : { customer };
}

/** The id of the customer whose notes this tab holds. */
export const whoseNotes = () => readStored()?.customer;

export const writePurchaseNotes = (notes: PurchaseNotes) => void tabStorage.write(key, JSON.stringify(notes));
