import { useEffect, useEffectEvent } from 'react';
import type { Cart } from '~/rules/product';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useCartDeliveryTypesQuery } from '~/graphql/cart/cartDeliveryTypes';
import { translate } from '~/i18n/translate';
import { minimumOrderWarning } from '~/rules/minimumOrder';

/** Milliseconds until a failed request is sent again. */
const retryDelay = 10_000;

/** Loads the store's delivery types, to warn a customer whose cart doesn't reach the minimum of the chosen one. */
export function useMinimumOrder() {
  const { isLoggedIn, favoriteStore, favoriteDeliveryType, savedAddress } = useConsumer();
  const addressId = favoriteDeliveryType === 'DELIVERY' ? savedAddress?.id : undefined;
  const { data, loading, error, refetch } = useCartDeliveryTypesQuery({
    variables: { storeId: favoriteStore?.id ?? '', addressId },
    skip: !isLoggedIn || !favoriteStore,
  });
  const reload = () => void refetch().catch(ignore);
  const reloadLater = useEffectEvent(reload);
  // without an answer the checkout can't be opened
  useEffect(() => {
    if (!error) return;
    const timer = setTimeout(reloadLater, retryDelay);
    return () => clearTimeout(timer);
  }, [error]);

  const hasFailed = Boolean(error) && !data && !loading;
  return {
    isLoading: loading,
    hasFailed,
    reload,
    /** Nothing while the delivery types are loading: only an answer can tell what the store doesn't offer. */
    warningOf(cart?: Cart) {
      if (hasFailed) return translate('screen.cart.delivery_types_failed');
      const offered = data && (data.cartDeliveryTypes?.deliveryTypes ?? []);
      return offered && minimumOrderWarning(offered, favoriteDeliveryType, cart?.cartTotalValue);
    },
  };
}

const ignore = () => {}; // `error` has the failure
