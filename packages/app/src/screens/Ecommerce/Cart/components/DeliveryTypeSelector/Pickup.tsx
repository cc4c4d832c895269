/*
 * Shows the store where the order is picked up, or a request to select one, and opens the store
 * sheet on a press.
 */
import { PlaceButton } from '~/components/address/AddressButton/PlaceButton';
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { Text } from '~/components/kit/Text/Text';
import { useDeliveryTypeSelector } from './DeliveryTypeSelectorProvider';

/**
 * A store "Centro" in "Santos" reads "Centro - Santos". Without a city the empty part is filtered
 * out, so no dash is left behind.
 */
export function Pickup() {
  const { currentStore, onOpenStoreSheet } = useDeliveryTypeSelector();
  return (
    <PlaceButton
      icon={<AwesomeIcon icon="store" size="xl" />}
      subtitle="screen.cart.pickup_at"
      accessibilityLabel={null}
      testID="pickupStore"
      onPress={onOpenStoreSheet}
    >
      <Text fontSize="md" fontWeight="600">
        {currentStore
          ? [currentStore.name, currentStore.address?.city?.name].filter(Boolean).join(' - ')
          : 'screen.cart.select_store'}
      </Text>
    </PlaceButton>
  );
}
