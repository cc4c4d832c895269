/*
 * Works out, without side effects, what still stands between the cart and its checkout; the first
 * unmet need wins.
 */
import type { DeliveryAddress } from '~/client/localState';
import type { Cart } from '~/rules/product';
import type { CartDeliveryType } from '~/graphql/enums';
import type { Store } from '~/graphql/stores/storeFragment';

interface Order {
  cart?: Pick<Cart, 'storeId' | 'cartTotalValue'>;
  store?: Pick<Store, 'ecommerceId' | 'logisticType'>;
  deliveryType: CartDeliveryType | null;
  address: Pick<DeliveryAddress, 'id' | 'coordinates'> | null;
}

/** Returns the next step that is needed to open the cart's checkout. */
export function advanceStep({ cart, store, deliveryType, address }: Order) {
  // Negated instead of written as <= 0, so that NaN is caught as well.
  if (!cart || !(cart.cartTotalValue > 0)) return 'fillCart';

  const isDelivered = deliveryType === 'DELIVERY';
  // An address with an empty id counts as none. A pick-up needs no address.
  if (isDelivered && !address?.id) return 'chooseAddress';
  // A missing store differs from any storeId, so it ends here too, and store is defined from here
  // on.
  if (cart.storeId !== store?.ecommerceId) return 'moveCart';

  // A latitude of 0 counts as unknown, just like missing coordinates. It matters only for
  // deliveries by a 'geo' store.
  const isPointKnown = Boolean(address?.coordinates?.lat);
  if (isDelivered && store.logisticType === 'geo' && !isPointKnown) return 'confirmPoint';
  return 'saveDelivery';
}
