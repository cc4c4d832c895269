import { useGoBack } from '~/components/kit/BackButton/useGoBack';
import { useOrderDetailsQuery } from '~/graphql/orders/orderDetails';
import { useOnReturnToApp } from '~/hooks/useOnReturnToApp';
import { useNavigator } from '~/navigation/useNavigator';

export type OrderDetailsParams = {
  /** The order's id. */
  id: string;
  /** The tab that going back opens, "home" or "/home". Set after a purchase, whose steps must not open again. */
  next: string;
};

export function useOrderDetails() {
  const { params: { id = '', next } = {}, navigate, back } = useNavigator<OrderDetailsParams>();
  const { data, loading, error, refetch } = useOrderDetailsQuery({
    variables: { orderId: id },
    skip: !id,
  });
  const order = data?.order;
  const onRefresh = () => void refetch().catch(() => {}); // `error` has the failure

  useOnReturnToApp(Boolean(order?.pendingPayment), onRefresh);
  useGoBack(() => {
    if (next) navigate('tab_menu', { screen: `tab_${next.replace(/^\//, '')}` });
    else back();
  });

  return { order, isLoading: loading && !order, hasFailed: !order && Boolean(error), onRefresh };
}

export type PlacedOrder = NonNullable<ReturnType<typeof useOrderDetails>['order']>;
