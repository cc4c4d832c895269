import { View } from 'react-native';
import { useCart } from '../../contexts/cart/CartProvider';
import { space } from '../../theme/tokens';

/** Ends a page's content, so that the floating cart never covers the last of it. */
export const CartGap = () => (useCart().hasProductsInCart ? <View style={{ height: space.t10 }} /> : null);
