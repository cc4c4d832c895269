/*
 * Shows the address whose menu was pressed, with one button to delete it and one to edit it. All
 * state and all decisions come from the addresses hook through the props, and the buttons only
 * call back into it. Neither button closes the sheet here, because the hook's handlers do that
 * themselves before they go on. When the address can't be deleted, the button stays visible but
 * disabled, and a text above it gives the reason.
 */
import { AddressItem } from '~/components/address/AddressItem/AddressItem';
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { ContentSheet } from '~/components/kit/BottomSheet/ContentSheet';
import { Button } from '~/components/kit/Button/Button';
import { Container } from '~/components/kit/Container/Container';
import { Separator } from '~/components/kit/Separator/Separator';
import { Text } from '~/components/kit/Text/Text';
import type { useMyAddresses } from './useMyAddresses';

/**
 * Picked from the hook's result, so the screen can spread that result into the sheet and the types
 * can't drift apart. `currentAddress` may be undefined, namely until a menu has been pressed for
 * the first time.
 */
type AddressConfirmSheetProps = Pick<
  ReturnType<typeof useMyAddresses>,
  | 'currentAddress'
  | 'isOpenConfirmSheet'
  | 'canDelete'
  | 'onCloseConfirmSheet'
  | 'onDeleteAddress'
  | 'onEditAddress'
>;

/** Offers to edit or to delete one of the customer's addresses. */
export const AddressConfirmSheet = ({ currentAddress, canDelete, ...sheet }: AddressConfirmSheetProps) => (
  <ContentSheet
    open={sheet.isOpenConfirmSheet}
    onClose={sheet.onCloseConfirmSheet}
    title="screen.my_addresses.confirm_sheet_title"
  >
    {currentAddress && <AddressItem data={currentAddress} type="icon" />}
    <Separator />
    {!canDelete && (
      <Text fontSize="xs" color="gray.600" mt="t4">
        screen.my_addresses.cannot_delete_address
      </Text>
    )}
    <Container flexDirection="row" gap="t2" mt="t4">
      <Button
        flex={1}
        variant="cancel"
        testID="delete"
        disabled={!canDelete}
        needsLook
        onPress={() => void sheet.onDeleteAddress()}
      >
        component.button.delete
      </Button>
      <Button
        flex={1}
        variant="primary"
        testID="edit"
        accessibilityLabel="component.button.edit"
        onPress={sheet.onEditAddress}
      >
        <Container flexDirection="row" alignItems="center" justifyContent="center" gap="t2">
          <AwesomeIcon icon="pen" size="sm" colorScheme="PRIMARY" />
          <Text colorScheme="PRIMARY" fontSize="md" fontWeight="600">
            component.button.edit
          </Text>
        </Container>
      </Button>
    </Container>
  </ContentSheet>
);
