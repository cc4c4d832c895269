import { useLayoutEffect } from 'react';
import { DropdownButton } from '~/components/kit/DropdownButton/DropdownButton';
import { useCart } from '~/contexts/cart/CartProvider';
import { useNavigation } from '~/navigation/library';
import { useCartScreen } from './context';

export function useCartMenu() {
  const navigation = useNavigation();
  const hasItems = Boolean(useCart().cartData?.cartItems.length);
  const { handleShowEmptyCartBottomSheet } = useCartScreen();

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
