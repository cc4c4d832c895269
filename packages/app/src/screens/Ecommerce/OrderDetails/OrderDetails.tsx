/*
 * Shows a placed order to a logged-in customer and lets them buy it again. OrderDetails turns
 * guests away and mounts one PlacedOrder for each order id. PlacedOrder takes the order from
 * useOrderDetails and the steps of the reorder from useReorder, and hands them to the cards and
 * sheets. The button for the reorder stands below the products and in a bar at the foot; both call
 * the same `onAsk`.
 */
import { useState } from 'react';
import { NotLoggedInScreen } from '~/components/account/LoginGuards/NotLoggedInScreen';
import { FootBar } from '~/components/frame/FootBar/FootBar';
import { Intersect } from '~/components/frame/Screen/Intersect';
import { Screen } from '~/components/frame/Screen/Screen';
import { useScreen } from '~/components/frame/Screen/ScreenProvider';
import { ItemsList } from '~/components/order/ItemsList/ItemsList';
import { Button } from '~/components/kit/Button/Button';
import { TryAgain } from '~/components/kit/NegativeScreen/TryAgain';
import { Totalizer } from '~/components/kit/Totalizer/Totalizer';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useNavigator } from '~/navigation/useNavigator';
import { itemsValueOf, orderTotalsOf } from '~/rules/totalsOf';
import { space } from '~/theme/tokens';
import { OrderCouponSheet, ShippingSheet } from './components/CostSheets';
import { OrderDetailsHeader, OrderDetailsHeaderShimmer } from './components/OrderDetailsHeader';
import { PaymentInfo, ShimmerPaymentInfo } from './components/PaymentInfo';
import { ReorderSheets } from './components/ReorderSheets';
import { useOrderDetails } from './useOrderDetails';
import { useReorder } from './useReorder';

/** The details of an order, with a button to buy the same products again. */
export function OrderDetails() {
  // Both hooks run before the return for guests, because React needs the same hooks in the same
  // order at each render, also when the customer logs in while the screen is open.
  const { params } = useNavigator<'order_details'>();
  const { isLoggedIn } = useConsumer();
  if (!isLoggedIn) return <NotLoggedInScreen {...statusBar} />;
  // the route can be opened for another order while the screen is still mounted
  return <PlacedOrder key={params?.id} />;
}

/**
 * Lives for one order id. Its state starts afresh with the next id, so an explanation left open
 * for one order doesn't show up on another.
 */
function PlacedOrder() {
  const { order, isLoading, hasFailed, onRefresh } = useOrderDetails();
  const reorder = useReorder(order?.id);
  // One value serves both sheets, so at most one of them is open, and undefined closes both.
  const [explained, setExplained] = useState<'shipping' | 'coupon'>();
  const closeExplanation = () => setExplained(undefined);
  // without a subtotal, the list of products has no button to buy them again
  const keepsBar = Boolean(order) && !itemsValueOf(order);

  // The failure, the placeholders and the order are drawn independently, so an order that is
  // already there can stay below a button to try again. The payment card stands near the top while
  // the payment is pending, and after the products otherwise. The Intersect around the lower place
  // is there in both cases, since ReorderBar goes by it. If the bar stays, `aboveBar` adds room so
  // that it doesn't cover the end of the content.
  return (
    <>
      <Screen
        {...statusBar}
        refreshControlEnable
        onRefreshScrollView={onRefresh}
        ScrollViewProps={{ contentContainerStyle: [content, keepsBar && aboveBar] }}
        Footer={order && <ReorderBar stays={keepsBar} onPress={reorder.onAsk} />}
      >
        {hasFailed && <TryAgain onPress={onRefresh} />}
        {isLoading && (
          <>
            <OrderDetailsHeaderShimmer />
            <ShimmerPaymentInfo />
            <Totalizer totalizerInfo={{}} isLoading />
            <ItemsList isLoading itemsList={[]} />
            <ShimmerPaymentInfo />
          </>
        )}
        {order && (
          <>
            <OrderDetailsHeader order={order} />
            {order.pendingPayment && <PaymentInfo order={order} />}
            <Totalizer
              totalizerInfo={{
                totals: orderTotalsOf(order, {
                  // Opens the sheet that explains this line of the totals; the value matches the
                  // comparison at the sheets below.
                  shipping: () => setExplained('shipping'),
                  coupon: () => setExplained('coupon'),
                }),
                total: order.orderTotalValue,
              }}
            />
            <ItemsList itemsList={order.orderItems} itemsLimit={5} subTotal={itemsValueOf(order)}>
              <Button testID="rebuy_buton" onPress={reorder.onAsk}>
                {rebuy}
              </Button>
            </ItemsList>
            <Intersect>{!order.pendingPayment && <PaymentInfo order={order} />}</Intersect>
          </>
        )}
      </Screen>
      {order && (
        <>
          <ShippingSheet order={order} open={explained === 'shipping'} onClose={closeExplanation} />
          <OrderCouponSheet order={order} open={explained === 'coupon'} onClose={closeExplanation} />
        </>
      )}
      <ReorderSheets reorder={reorder} />
    </>
  );
}

/** Shows until the customer has scrolled to the same button below the products, or `stays` where there is none. */
const ReorderBar = ({ stays, onPress }: { stays: boolean; onPress: () => void }) => (
  <FootBar show={!useScreen().isIntersecting || stays}>
    <Button testID="rebuy_footer_buton" onPress={onPress}>
      {rebuy}
    </Button>
  </FootBar>
);

/**
 * Shared by the screen for guests and the one for orders. These constants can stand below the
 * components that use them, because they are read at render time, when the whole module has run.
 */
const statusBar = { bgStatusBar: 'client.primary.backgroundColor' } as const;
const rebuy = 'screen.order_history.reorder.rebuy_products';
/**
 * `flexGrow` lets a short page fill the height of the scroll view.
 */
const content = { flexGrow: 1, padding: space.t4, gap: space.t3 };
/**
 * Replaces the padding of `content` at the foot only; the other sides keep theirs.
 */
const aboveBar = { paddingBottom: space.t20 };
