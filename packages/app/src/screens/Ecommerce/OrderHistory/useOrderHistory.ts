import { useMemo } from 'react';
import { usePagination } from '~/client/usePagination';
import { useOrdersQuery, type ListedOrder } from '~/graphql/orders/orders';
import { useOnReturn } from '~/hooks/useOnReturn';

const pageSize = 10;

/** The customer's orders, page by page; the newest stands apart while it is under way. */
export function useOrderHistory() {
  const queryResponse = useOrdersQuery({ variables: { page: 1, pageSize } });
  const { data, ...pages } = usePagination({ queryResponse, pageSize });

  const orders = useMemo(() => {
    const results = data?.orders?.results.filter((order) => order !== null) ?? [];
    // an order placed since the first page came moves the last one of a page on to the next
    return [...new Map(results.map((order): [string, ListedOrder] => [order.id, order])).values()];
  }, [data]);
  const orderActive = orders[0]?.active ? orders[0] : undefined;
  useOnReturn(Boolean(orderActive?.pendingPayment), () => void pages.onRefetch());

  return {
    ...pages,
    orderActive,
    orderList: useMemo(() => (orderActive ? orders.slice(1) : orders), [orders, orderActive]),
  };
}
