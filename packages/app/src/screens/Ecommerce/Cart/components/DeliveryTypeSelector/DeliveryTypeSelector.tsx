/*
 * Offers the delivery types that the company's stores have, each with its own content. A shimmer
 * takes the card's place until the company is known, and without a type to offer nothing is drawn.
 */
import { Card } from '~/components/kit/Card/Card';
import { Selector } from '~/components/kit/Selector/Selector';
import { useCart } from '~/contexts/cart/CartProvider';
import type { CartDeliveryType } from '~/graphql/enums';
import { Delivery } from './Delivery';
import { useDeliveryTypeSelector } from './DeliveryTypeSelectorProvider';
import { DeliveryTypeShimmer } from './DeliveryTypeShimmer';
import { Pickup } from './Pickup';

/**
 * These elements are shared by every render, which works because they take no props and read their
 * data from the context.
 */
const types = {
  DELIVERY: { title: 'screen.cart.delivery', element: <Delivery /> },
  PICK_UP: { title: 'screen.cart.pickup', element: <Pickup /> },
};

/** The card where the customer chooses between delivery and picking up, and the address or store for it. */
export function DeliveryTypeSelector() {
  const { loadingDeliveryTypes, hasDelivery, hasPickUp, deliveryType, onChangeDeliveryType } =
    useDeliveryTypeSelector();
  const { isCartLoading, loadingSaveDeliveryType } = useCart();
  if (loadingDeliveryTypes) return <DeliveryTypeShimmer />;

  // The selector works with positions in this list. If only picking up is offered, PICK_UP has
  // index 0, so both directions must go through the same list.
  const offered: CartDeliveryType[] = [];
  if (hasDelivery) offered.push('DELIVERY');
  if (hasPickUp) offered.push('PICK_UP');
  if (!offered.length) return null;
  return (
    <Card>
      <Selector
        options={offered.map((type) => types[type])}
        selectedIndex={offered.indexOf(deliveryType)}
        onChange={(index) => onChangeDeliveryType(offered[index])}
        loading={isCartLoading || loadingSaveDeliveryType}
      />
    </Card>
  );
}
