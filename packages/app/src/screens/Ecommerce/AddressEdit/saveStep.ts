import type { AddressFormValues } from '~/components/address/AddressForm/addressValues';

interface Press {
  /** What the form holds. */
  typed: AddressFormValues;
  /** What it held when an earlier press saved it, after which the customer is still here. */
  saved?: AddressFormValues;
  /** The address has a record on the server: it is being edited, or the earlier press has created it. */
  hasRecord: boolean;
}

/** What a press on "save" has to do before the stores are asked, so that no address is created twice. */
export function saveStep({ typed, saved, hasRecord }: Press): 'nothing' | 'update' | 'create' {
  if (JSON.stringify(typed) === JSON.stringify(saved)) return 'nothing';
  return hasRecord ? 'update' : 'create';
}
