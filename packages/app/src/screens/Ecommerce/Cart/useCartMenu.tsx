/*
 * Puts a menu with two actions in the header of the cart screen while the cart has items. Both
 * actions come from the cart screen's context, and the effect sets the header again when one of
 * them or the presence of items changes.
 */
import { useLayoutEffect } from 'react';
import { DropdownButton } from '~/components/kit/DropdownButton/DropdownButton';
import { useCart } from '~/contexts/cart/CartProvider';
import { useNavigation } from '~/navigation/library';
import type { Color } from '~/theme/colors';
import { useCartScreen } from './context';

export function useCartMenu() {
  const navigation = useNavigation();
  const hasItems = Boolean(useCart().cartData?.cartItems.length);
  const { onOpenLists, handleShowEmptyCartBottomSheet } = useCartScreen();

  useLayoutEffect(() => {
    navigation.setOptions({
      // With an empty or unloaded cart this returns false, which renders nothing.
      headerRight: ({ tintColor }: { tintColor?: Color }) =>
        hasItems && (
          <DropdownButton
            isHeader
            colorInactive={tintColor}
            menuOptions={[
              { label: 'screen.cart.add_all_to_shop_list', onClick: () => onOpenLists() },
              { label: 'screen.cart.empty_cart', onClick: handleShowEmptyCartBottomSheet },
            ]}
          />
        ),
    });
  }, [navigation, hasItems, onOpenLists, handleShowEmptyCartBottomSheet]);
}
