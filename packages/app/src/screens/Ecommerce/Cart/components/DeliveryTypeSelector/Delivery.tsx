/*
 * Shows the customer's saved address in the delivery card, and a press opens the address sheet
 * through the shared selector state.
 */
import { AddressButton } from '~/components/address/AddressButton/AddressButton';
import { useDeliveryTypeSelector } from './DeliveryTypeSelectorProvider';

export function Delivery() {
  const { currentAddress, onOpenAddressSheet } = useDeliveryTypeSelector();
  return (
    <AddressButton
      address={currentAddress}
      subtitle="screen.cart.delivery_at"
      placeholder="screen.cart.select_address"
      onPress={onOpenAddressSheet}
    />
  );
}
