import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useCart } from '~/contexts/cart/CartProvider';
import { space } from '~/theme/tokens';

/** Empty space at the end of a page, so that the floating cart covers none of its content. */
export function CartGap() {
  const { hasProductsInCart } = useCart();
  const { bottom } = useSafeAreaInsets();
  return hasProductsInCart ? <View style={{ height: space.t16 + bottom }} /> : null;
}
