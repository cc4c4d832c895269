import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useCart } from '~/contexts/cart/CartProvider';
import { space } from '~/theme/tokens';

/** Ends a page's content, so that the last of it can be scrolled out from under the floating cart. */
export function CartGap() {
  const { hasProductsInCart } = useCart();
  const { bottom } = useSafeAreaInsets();
  return hasProductsInCart ? <View style={{ height: space.t16 + bottom }} /> : null;
}
