/*
 * Builds the placeholders that stand in for screens while their code loads. withCards and onWhite
 * each wrap some content in a Screen and return a component, which is the form that lazyScreen
 * takes. The shapes line, field and tiles are building blocks for the entries.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { Screen } from '~/components/frame/Screen/Screen';
import { Card } from '~/components/kit/Card/Card';
import { Shimmer, type Shape } from '~/components/kit/Shimmer/Shimmer';
import { ShimmerList } from '~/components/kit/ShimmerList/ShimmerList';
import { ShimmerCartItem } from '~/components/order/ItemsList/ShimmerCartItems';
import { space } from '~/theme/tokens';
import { CartShimmer } from './Ecommerce/Cart/CartShimmer';
import { DeliveryTypeShimmer } from './Ecommerce/Cart/components/DeliveryTypeSelector/DeliveryTypeShimmer';
import { ShimmerPaymentMethod } from './Ecommerce/Checkout/PaymentMethod/components/ShimmerPaymentMethod';
import { ShimmerScheduleList } from './Ecommerce/Checkout/ScheduleDate/components/ShimmerScheduleList';
import { OrdersShimmer } from './Ecommerce/OrderHistory/OrdersShimmer';

const statusBar = { bgStatusBar: 'client.primary.backgroundColor' } as const;

/**
 * Returns a component, not an element. The cards are created once, when the module loads, and the
 * same element is used for each render, so they can't depend on props.
 */
const withCards = (cards: ReactElement) => () => (
  <Screen {...statusBar} ScrollViewProps={{ contentContainerStyle: styles.cards }}>
    {cards}
  </Screen>
);

/**
 * Sets no padding or gap of its own, unlike withCards, so spacing between boxes has to come from
 * the shape.
 */
const onWhite = (content: ReactElement) => () => (
  <Screen {...statusBar} backgroundColor="white">
    {content}
  </Screen>
);

const line = (width: number): Shape => ({ width, height: 20, alignSelf: 'center' });
/**
 * A short bar above a box of full width, like a label with its input. The form entry repeats it
 * four times.
 */
const field: Shape = {
  gap: space.t2,
  parts: [
    { width: 120, height: 20 },
    { width: '100%', height: 44 },
  ],
};
/**
 * The numbers 1 and 2 only give the count of tiles. Both have flex 1, so they share equally the
 * width that the gap leaves.
 */
const tiles: Shape = {
  flexDirection: 'row',
  gap: space.t2,
  parts: [1, 2].map(() => ({ flex: 1, height: 84 })),
};

/** What screens show until their code has loaded. Most then show the same boxes until their data has. */
export const placeholders = {
  cart: withCards(
    <View>
      <DeliveryTypeShimmer />
      <CartShimmer />
    </View>,
  ),
  schedule: withCards(
    <>
      <Shimmer shape={line(180)} />
      <ShimmerScheduleList />
    </>,
  ),
  payment: withCards(<ShimmerPaymentMethod />),
  summary: withCards(
    <>
      <Shimmer shape={line(260)} />
      <Card>
        <ShimmerCartItem />
        <ShimmerCartItem />
      </Card>
    </>,
  ),
  orders: withCards(<OrdersShimmer />),
  greenCoupon: onWhite(
    <Shimmer shape={{ gap: space.t4, parts: [line(260), tiles, tiles, { width: '100%', height: 148 }] }} />,
  ),
  form: onWhite(<Shimmer shape={{ gap: space.t8, parts: [field, field, field, field] }} />),
  rows: onWhite(<ShimmerList />),
};

/**
 * Though withCards is called further up, this can stand last: only the component it returns reads
 * styles, and that runs at render time. Reading styles in withCards itself would throw while the
 * module loads.
 */
const styles = StyleSheet.create({ cards: { padding: space.t4, gap: space.t3 } });
