import { useCart } from '~/contexts/cart/CartProvider';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { usePickupScheduleQuery } from '~/graphql/checkout/cartPickUpSchedule';
import { useDeliveryScheduleQuery } from '~/graphql/checkout/deliverySchedule';
import { deliverySchedules, pickUpSchedule } from './schedules';

/** Loads the freights and hours for the current cart and the chosen delivery type. */
export function useSchedules() {
  const { cartData, isCartLoading, refetchCart } = useCart();
  const { isLoggedIn, favoriteStore, favoriteDeliveryType, addressData } = useConsumer();
  const storeId = favoriteStore?.id ?? '';
  const isReady = isLoggedIn && Boolean(favoriteStore && cartData?.cartItems.length);
  // a customer who opens this step by its address may never have chosen
  const isDelivery = favoriteDeliveryType === 'DELIVERY';

  const delivery = useDeliveryScheduleQuery({
    variables: { storeId, addressId: addressData?.id ?? '' },
    skip: !isReady || !isDelivery,
  });
  const pickUp = usePickupScheduleQuery({
    variables: { storeId },
    skip: !isReady || isDelivery,
  });
  const { loading, error, refetch } = isDelivery ? delivery : pickUp;
  const deliveries = delivery.data?.cartDeliverySchedule;
  const dates = pickUp.data?.cartPickUpSchedule;

  const schedules = isDelivery
    ? deliveries && deliverySchedules(deliveries, cartData?.cartTotalValue ?? 0)
    : dates && [pickUpSchedule(dates)];
  const reload = () => void refetch().catch(() => {}); // `error` has the failure
  const hasNoCart = isLoggedIn && !cartData && !isCartLoading;
  return {
    isDelivery,
    schedules: schedules ?? [],
    pickupOnlyProducts: (isDelivery && deliveries?.pickupOnlyProducts) || none,
    isLoading: loading || (!schedules && !error && !hasNoCart),
    reload,
    /** Set when something couldn't be loaded. */
    tryAgain: hasNoCart ? () => void refetchCart() : error && reload,
  };
}

const none: never[] = [];
