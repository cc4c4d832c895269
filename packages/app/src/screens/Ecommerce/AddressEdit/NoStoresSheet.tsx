/*
 * Offers the ways out when a saved address has no store. It holds no state: the hook behind the
 * form decides when it opens and what its buttons do, and the company's data decides whether
 * picking up is offered.
 */
import { ContentSheet } from '~/components/kit/BottomSheet/ContentSheet';
import { Button } from '~/components/kit/Button/Button';
import { Container } from '~/components/kit/Container/Container';
import { Text } from '~/components/kit/Text/Text';
import { useApp } from '~/contexts/app/AppProvider';
import type { AddressEdit } from './useAddressEdit';

/**
 * Taken from the hook's own type, so a renamed or changed action shows up here as a type error.
 */
type NoStoresSheetProps = Pick<
  AddressEdit,
  'showNoStoresSheet' | 'onCloseNoStoresSheet' | 'onFillAnother' | 'onPickup'
>;

/** Says that no store delivers to the address, and offers to enter another one or to pick the order up. */
export function NoStoresSheet({
  showNoStoresSheet,
  onCloseNoStoresSheet,
  onFillAnother,
  onPickup,
}: NoStoresSheetProps) {
  const { company } = useApp();
  // Counts as no pick-up while the company is missing. The button is then left out, and the text's
  // key ends in no_stores_message_no_pickup, so the message doesn't promise a choice that isn't
  // there.
  const hasPickUp = company?.hasStoresWithPickUp ?? false;
  return (
    <ContentSheet
      open={showNoStoresSheet}
      onClose={onCloseNoStoresSheet}
      title="screen.address_form.no_stores_title"
    >
      <Text fontSize="md" color="gray.600">
        {`screen.address_form.no_stores_message${hasPickUp ? '' : '_no_pickup'}`}
      </Text>
      <Container mt="t6" gap="t3">
        <Button size="lg" testID="fill_another_address" onPress={onFillAnother}>
          screen.address_form.fill_another_address
        </Button>
        {hasPickUp && (
          <Button size="lg" variant="cancel" testID="select_store_pickup" onPress={onPickup}>
            screen.address_form.select_store_pickup
          </Button>
        )}
      </Container>
    </ContentSheet>
  );
}
