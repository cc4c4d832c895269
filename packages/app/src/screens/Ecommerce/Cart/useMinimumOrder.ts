import type { Cart } from '../../../contexts/cart/product';
import { useConsumer } from '../../../contexts/consumer/ConsumerProvider';
import { useCartDeliveryTypesQuery } from '../../../graphql/cart/cartDeliveryTypes';
import { minimumOrderWarning } from './minimumOrder';

/** Whether the store hands the cart over in the way that the customer chose. */
export function useMinimumOrder() {
  const { isLoggedIn, favoriteStore, favoriteDeliveryType, addressData } = useConsumer();
  const addressId = favoriteDeliveryType === 'DELIVERY' ? addressData?.id : undefined;
  const { data, previousData, loading } = useCartDeliveryTypesQuery({
    variables: { storeId: favoriteStore?.id ?? '', addressId },
    skip: !isLoggedIn || !favoriteStore,
  });
  // the last answer holds until the next has come
  const offered = (data ?? (loading ? previousData : undefined))?.cartDeliveryTypes?.deliveryTypes;
  return {
    isAsking: loading,
    warningOf: (cart?: Cart) => minimumOrderWarning(offered, favoriteDeliveryType, cart?.cartTotalValue),
  };
}
