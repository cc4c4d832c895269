import { useState } from 'react';
import { useCart } from '~/contexts/cart/CartProvider';
import { lateComponent } from '~/hooks/lateComponent';

const ProductChanges = lateComponent(async () => (await import('./ProductChanges')).ProductChanges);

/** Opens above any screen when the cart's products have changed. The sheet itself is loaded only then. */
export function ProductChangesSheet() {
  const { cartData } = useCart();
  const [isNeeded, setNeeded] = useState(false);
  if (!isNeeded && cartData?.changedCartItems?.length) setNeeded(true);
  return isNeeded ? <ProductChanges /> : null;
}
