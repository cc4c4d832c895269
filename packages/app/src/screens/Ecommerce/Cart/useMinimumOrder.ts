import { useEffect } from 'react';
import type { Cart } from '~/rules/product';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useCartDeliveryTypesQuery } from '~/graphql/cart/cartDeliveryTypes';
import { minimumOrderWarning } from '~/rules/minimumOrder';

/** Milliseconds until a store that couldn't be asked is asked again. */
const askAgainDelay = 10_000;

/** Whether the store hands the cart over in the way that the customer chose. */
export function useMinimumOrder() {
  const { isLoggedIn, favoriteStore, favoriteDeliveryType, addressData } = useConsumer();
  const addressId = favoriteDeliveryType === 'DELIVERY' ? addressData?.id : undefined;
  const { data, previousData, loading, error, refetch } = useCartDeliveryTypesQuery({
    variables: { storeId: favoriteStore?.id ?? '', addressId },
    skip: !isLoggedIn || !favoriteStore,
  });
  // without an answer the store seems to offer nothing, and the cart can't go on
  useEffect(() => {
    if (!error) return;
    const timer = setTimeout(() => void refetch().catch(ignore), askAgainDelay);
    return () => clearTimeout(timer);
  }, [error, refetch]);

  // the last answer holds until the next has come
  const offered = (data ?? (loading ? previousData : undefined))?.cartDeliveryTypes?.deliveryTypes;
  return {
    isAsking: loading,
    warningOf: (cart?: Cart) => minimumOrderWarning(offered, favoriteDeliveryType, cart?.cartTotalValue),
  };
}

const ignore = () => {}; // the query's `error` tells of the failure
