/*
 * Decides what a customer sees in place of or around the order list. Without a login it is the
 * login screen; with one, `Orders` calls `useOrderHistory` and passes the result either to
 * `OrderList` or, as long as there are no orders, to `WhenLoaded` with a placeholder and an empty
 * message.
 */
import { useCallback } from 'react';
import { NotLoggedInScreen } from '~/components/account/LoginGuards/NotLoggedInScreen';
import { Screen } from '~/components/frame/Screen/Screen';
import { Button } from '~/components/kit/Button/Button';
import { Container } from '~/components/kit/Container/Container';
import { NegativeScreen } from '~/components/kit/NegativeScreen/NegativeScreen';
import { WhenLoaded } from '~/components/kit/WhenLoaded/WhenLoaded';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import type { ListedOrder } from '~/graphql/orders/orders';
import { useNavigator } from '~/navigation/useNavigator';
import { space } from '~/theme/tokens';
import { OrderList } from './OrderList';
import { OrdersShimmer } from './OrdersShimmer';
import { useOrderHistory } from './useOrderHistory';

const statusBar = { bgStatusBar: 'client.primary.backgroundColor' } as const;

/** The customer's orders in the shop, the newest first. */
export const OrderHistory = () =>
  // a logout unmounts `Orders`, so that the next customer sees nothing of the last one
  useConsumer().isLoggedIn ? <Orders /> : <NotLoggedInScreen {...statusBar} />;

function Orders() {
  const history = useOrderHistory();
  const { navigate } = useNavigator();
  // The rows are memoized, so a new function on each render would draw all of them again.
  const onOpen = useCallback(({ id }: ListedOrder) => navigate('order_details', { id }), [navigate]);

  // Both are checked because the active order is taken out of the list: a customer whose single
  // order is active has an empty `orderList`. This comes before loading and failure are looked at,
  // so orders that are already there stay in view. `noScroll` leaves the scrolling to the list.
  if (history.orderActive || history.orderList.length) {
    return (
      <Screen {...statusBar} noScroll noScrollContentPadding="t0">
        <OrderList {...history} onOpen={onOpen} />
      </Screen>
    );
  }
  // Having no orders proves nothing during loading or after a failure, so the shopping button
  // waits until neither applies.
  const isEmpty = !history.isLoading && !history.hasFailed;
  return (
    <Screen
      {...statusBar}
      ScrollViewProps={{ contentContainerStyle: { flexGrow: 1, padding: space.t4 } }}
      refreshControlEnable
      onRefreshScrollView={() => void history.onRefetch()}
      Footer={isEmpty && <GoShopping />}
    >
      <WhenLoaded {...history} placeholder={<OrdersShimmer />}>
        <NegativeScreen
          bg={null}
          iconProps={{ icon: 'bag-shopping', size: '8xl' }}
          title="screen.order_history.no_orders"
          subtitle="screen.order_history.no_orders_description"
        />
      </WhenLoaded>
    </Screen>
  );
}

function GoShopping() {
  const { navigate } = useNavigator();
  return (
    <Container bg="white" p="t4">
      <Button testID="redirect_to_home" onPress={() => navigate('tab_menu', { screen: 'tab_home' })}>
        screen.order_history.purchase
      </Button>
    </Container>
  );
}
