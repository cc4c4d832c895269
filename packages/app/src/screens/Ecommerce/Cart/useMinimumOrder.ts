import { useEffect } from 'react';
import type { Cart } from '~/rules/product';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useCartDeliveryTypesQuery } from '~/graphql/cart/cartDeliveryTypes';
import { minimumOrderWarning } from '~/rules/minimumOrder';

/** Milliseconds until a failed request is sent again. */
const retryDelay = 10_000;

/** Loads the store's delivery types, to warn a customer whose cart doesn't reach the minimum of the chosen one. */
export function useMinimumOrder() {
  const { isLoggedIn, favoriteStore, favoriteDeliveryType, addressData } = useConsumer();
  const addressId = favoriteDeliveryType === 'DELIVERY' ? addressData?.id : undefined;
  const { data, previousData, loading, error, refetch } = useCartDeliveryTypesQuery({
    variables: { storeId: favoriteStore?.id ?? '', addressId },
    skip: !isLoggedIn || !favoriteStore,
  });
  // without an answer the store seems to offer no delivery type, and the checkout can't be opened
  useEffect(() => {
    if (!error) return;
    const timer = setTimeout(() => void refetch().catch(ignore), retryDelay);
    return () => clearTimeout(timer);
  }, [error, refetch]);

  // the last answer holds until the next has come
  const offered = (data ?? (loading ? previousData : undefined))?.cartDeliveryTypes?.deliveryTypes;
  return {
    isLoading: loading,
    warningOf: (cart?: Cart) => minimumOrderWarning(offered, favoriteDeliveryType, cart?.cartTotalValue),
  };
}

const ignore = () => {}; // `error` has the failure
