/*
 * Loads the order that the route's `id` names and loads it again on request or, while it is active
 * or awaits payment, on return to the app. Going back leads to the tab in `next` if the route has
 * one.
 */
import { useGoBack } from '~/components/kit/BackButton/useGoBack';
import { useSeenOrder } from '~/components/order/useSeenOrder';
import { useOrderDetailsQuery } from '~/graphql/orders/orderDetails';
import { useOnReturnToApp } from '~/hooks/useOnReturnToApp';
import { useNavigator } from '~/navigation/useNavigator';

export function useOrderDetails() {
  const { params: { id = '', next } = {}, navigate, back } = useNavigator<'order_details'>();
  const { data, previousData, loading, refetch } = useOrderDetailsQuery({
    variables: { orderId: id },
    skip: !id,
  });
  const order = data?.order ?? previousData?.order; // it stays when a later answer lacks it
  useSeenOrder(order?.id);
  const onRefresh = () => void refetch().catch(() => {}); // the screen shows that the order is missing

  useOnReturnToApp(Boolean(order?.active || order?.pendingPayment), onRefresh);
  useGoBack(() => {
    if (next) navigate('tab_menu', { screen: `tab_${next.replace(/^\//, '')}` });
    else back();
  });

  // A reload keeps the order in view, so `isLoading` is true only without one. An empty `id`
  // doesn't count as a failure.
  return { order, isLoading: loading && !order, hasFailed: Boolean(id) && !loading && !order, onRefresh };
}

export type PlacedOrder = NonNullable<ReturnType<typeof useOrderDetails>['order']>;
