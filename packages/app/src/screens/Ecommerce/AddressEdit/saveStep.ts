import type { AddressFormValues } from '~/components/address/AddressForm/addressValues';

interface Press {
  /** The form's current values. */
  typed: AddressFormValues;
  /** The form's values that an earlier press has saved. */
  saved?: AddressFormValues;
  /** The gateway knows the address: it is being edited, or an earlier press has created it. */
  hasRecord: boolean;
}

/** Decides what a press on "save" has to do with the address, so that none is created twice. */
export function saveStep({ typed, saved, hasRecord }: Press): 'nothing' | 'update' | 'create' {
  if (JSON.stringify(typed) === JSON.stringify(saved)) return 'nothing';
  return hasRecord ? 'update' : 'create';
}
