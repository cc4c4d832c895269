import { useMemo } from 'react';
import { client } from '~/client/client';
import { usePagination } from '~/client/usePagination';
import { useSeenOrder } from '~/components/order/useSeenOrder';
import { ORDER_DETAILS_QUERY } from '~/graphql/orders/orderDetails';
import { useOrdersQuery, type ListedOrder } from '~/graphql/orders/orders';
import { useOnReturnToApp } from '~/hooks/useOnReturnToApp';

const pageSize = 10;

/** Loads an order again in its place: to load the list again would shorten it to its first page. */
const reload = ({ id }: ListedOrder) =>
  void client.query({ query: ORDER_DETAILS_QUERY, variables: { orderId: id } }).catch(() => {});

/** Loads the customer's orders page by page. While the newest one is active, it is returned apart from the list. */
export function useOrderHistory() {
  const queryResponse = useOrdersQuery({ variables: { page: 1, pageSize } });
  const { data, ...pages } = usePagination({ queryResponse, pageSize });
  useSeenOrder(data && 'unclear');

  const orders = useMemo(() => {
    const results = data?.orders?.results ?? [];
    // an order that was placed since the first page came shifts the others, so that one of them comes again
    return [...new Map(results.map((order): [string, ListedOrder] => [order.id, order])).values()];
  }, [data]);
  const orderActive = orders[0]?.active ? orders[0] : undefined;
  const inProgress = orders.filter(({ active }) => active);
  useOnReturnToApp(inProgress.length > 0, () => inProgress.forEach(reload));

  return {
    ...pages,
    orderActive,
    orderList: useMemo(() => (orderActive ? orders.slice(1) : orders), [orders, orderActive]),
  };
}
