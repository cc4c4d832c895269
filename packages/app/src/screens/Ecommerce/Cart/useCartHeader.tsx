/*
 * Reads the open state of the sheets that can lie over the cart and ties it to the header and to
 * going back. The hook returns nothing: its two effects are the back handler, which closes one
 * layer at a time, and the header's right-hand menu, which hands emptying the cart over to the
 * cart screen's context.
 */
import { useLayoutEffect } from 'react';
import { useGoBack } from '~/components/kit/BackButton/useGoBack';
import { useBottomSheet } from '~/components/kit/BottomSheetProvider/BottomSheetProvider';
import { DropdownButton } from '~/components/kit/DropdownButton/DropdownButton';
import { useCart } from '~/contexts/cart/CartProvider';
import { useNavigation } from '~/navigation/library';
import { useDeliveryTypeSelector } from './components/DeliveryTypeSelector/DeliveryTypeSelectorProvider';
import { useCartScreen } from './context';

/** The header's menu, and a way back that first closes what is open over the cart. */
export function useCartHeader() {
  const navigation = useNavigation();
  const hasItems = Boolean(useCart().cartData?.cartItems.length);
  const { isBottomSheetOpen, handleCloseBottomSheet } = useBottomSheet();
  const delivery = useDeliveryTypeSelector();
  const cart = useCartScreen();
  const { handleShowEmptyCartBottomSheet } = cart;

  useGoBack(() => {
    // The order decides what closes first. With the remark sheet and the general bottom sheet both
    // open, the first way back closes the remark sheet, the second the bottom sheet, and the third
    // leaves the screen.
    const layers: [isOpen: boolean, close: () => void][] = [
      [cart.showMapViewSheet, cart.onCloseMapViewSheet],
      [cart.showMissingItem, cart.onCloseMissingItem],
      [cart.showRemarkSheet, cart.onCloseRemarkSheet],
      [cart.showCouponSheet, cart.onCloseCouponSheet],
      [delivery.isStoreSheetOpen, delivery.onCloseStoreSheet],
      [delivery.isAddressSheetOpen, delivery.onCloseAddressSheet],
      [isBottomSheetOpen, handleCloseBottomSheet],
      [true, navigation.goBack],
    ];
    // The last entry is always open, so a call is found even when no sheet is.
    layers.find(([isOpen]) => isOpen)?.[1]();
  });

  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () =>
        hasItems && (
          <DropdownButton
            isHeader
            colorInactive="client.primary.color"
            menuOptions={[{ label: 'screen.cart.empty_cart', onClick: handleShowEmptyCartBottomSheet }]}
          />
        ),
    });
  }, [navigation, hasItems, handleShowEmptyCartBottomSheet]);
}
