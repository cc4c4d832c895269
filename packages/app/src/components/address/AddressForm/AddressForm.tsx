import { AddressFields } from './AddressFields';
import { AddressFormProvider, type AddressFormProps } from './AddressFormProvider';

/** The fields of an address, for a screen that says when they show and what becomes of their values. */
export const AddressForm = (props: AddressFormProps) => (
  <AddressFormProvider {...props}>
    <AddressFields />
  </AddressFormProvider>
);
