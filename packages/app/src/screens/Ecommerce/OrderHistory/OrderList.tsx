/*
 * Shows the loaded orders as a scrolling list with the active one as its header. Reaching the end
 * asks for the next page, and pulling down runs the refetch through the screen's `onRefresh`, so
 * this must be rendered inside a `Screen`.
 */
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { useScreen } from '~/components/frame/Screen/ScreenProvider';
import { List } from '~/components/kit/List/List';
import type { ListedOrder } from '~/graphql/orders/orders';
import { space } from '~/theme/tokens';
import { ActiveOrder } from './ActiveOrder';
import { Order } from './Order';
import type { useOrderHistory } from './useOrderHistory';

type OrderListProps = ReturnType<typeof useOrderHistory> & { onOpen: (order: ListedOrder) => void };

export function OrderList({ orderActive, orderList, onOpen, ...pages }: OrderListProps) {
  const { refreshing, onRefresh } = useScreen();
  // A further page moves the end: with 10 rows `last` is 9, with 20 it is 19. `renderItem` then
  // changes too, so that row 9 stops being drawn as the last.
  const last = orderList.length - 1;
  const renderItem = useCallback(
    ({ item, index }: { item: ListedOrder; index: number }) => (
      <Order order={item} isFirst={index === 0} isLast={index === last} onOpen={onOpen} />
    ),
    [last, onOpen],
  );
  return (
    <List
      data={orderList}
      renderItem={renderItem}
      keyExtractor={({ id }) => id}
      header={orderActive && <ActiveOrder order={orderActive} onOpen={onOpen} />}
      isLoadingMore={pages.isLoadingMore}
      hasMoreFailed={pages.hasMoreFailed}
      onEndReached={() => void pages.onFetchMore()}
      onRefresh={() => onRefresh(() => void pages.onRefetch())}
      isRefreshing={refreshing}
      contentContainerStyle={styles.content}
      testID="orders"
    />
  );
}

const styles = StyleSheet.create({ content: { padding: space.t4 } });
