/*
 * Connects the address list to the sheet around it and leaves the data and the actions to the
 * hook.
 */
import { View } from 'react-native';
import { AddressList } from '../AddressList/AddressList';
import { ContentSheet } from '~/components/kit/BottomSheet/ContentSheet';
import { useAddressBottomSheet, type AddressBottomSheetProps } from './useAddressBottomSheet';

/** Lets a customer pick one of their addresses, or add another. */
export function AddressBottomSheet(props: AddressBottomSheetProps) {
  const { isOpen, onClose, current } = props;
  // The list gets the hook's `onChange`, not the one from the props. The hook's version saves the
  // address if `saveOnCache` is set, calls the caller's function and closes the sheet.
  const { list, isFetched, showAddNew, onAddNew, onChange } = useAddressBottomSheet(props);
  return (
    <ContentSheet open={isOpen} onClose={onClose} title="screen.cart.select_address">
      <View testID="accessibility.component.address_bottom_sheet.container">
        <AddressList
          type="bottomSheet"
          data={list}
          isFetched={isFetched}
          showAddNew={showAddNew}
          onAddNew={onAddNew}
          onPress={onChange}
          currentAddressId={current?.id}
          halfScreenHeigth
        />
      </View>
    </ContentSheet>
  );
}
