/*
 * Draws the cart as one list, with the delivery type above the products and the coupon and totals
 * below them, and mounts the sheets beside it. CartScreenRoot puts both inside two providers, so
 * CartScreen and CartSheets share state without handing props to each other: a press in the list
 * changes the context, and CartSheets reads from it which sheet is open. The providers carry the
 * departures value as their key, so when it changes React mounts them anew and their state starts
 * from the beginning. How far the list is from its end decides whether the fixed footer is shown.
 */
import { useCallback, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useReactiveState } from '~/client/useReactiveState';
import { selectedStoreIdReactiveVar } from '~/client/variables';
import { useRedirectToLogin } from '~/components/account/LoginGuards/useRedirectToLogin';
import { AddressBottomSheet } from '~/components/address/AddressBottomSheet/AddressBottomSheet';
import { CartFooter } from '~/components/cart/CartFooter/CartFooter';
import { EScreens } from '~/components/cart/FlowObservations/EScreens';
import { FlowObservations } from '~/components/cart/FlowObservations/FlowObservations';
import { List } from '~/components/kit/List/List';
import type { ListHandle } from '~/components/kit/List/types';
import { MapView } from '~/components/kit/MapView/MapView';
import { Screen } from '~/components/frame/Screen/Screen';
import { ShoppingListsBottomSheet } from '~/components/lists/ListChooser/ShoppingListsBottomSheet';
import { StoreBottomSheet } from '~/components/store/StoreBottomSheet/StoreBottomSheet';
import { useCart } from '~/contexts/cart/CartProvider';
import { useDepartures } from '~/contexts/session/useDepartures';
import type { CartItem } from '~/rules/product';
import { useReducedMotion } from '~/hooks/useReducedMotion';
import { channel } from '~/platform/channel';
import { space } from '~/theme/tokens';
import { CartScreenProvider } from './CartScreenProvider';
import { CartCouponCard } from './components/CartCouponCard/CartCouponCard';
import { CartCouponSheet } from './components/CartCouponSheet/CartCouponSheet';
import { CartItemRow } from './components/CartItemRow/CartItemRow';
import { CartRemarkSheet } from './components/CartRemarkSheet/CartRemarkSheet';
import { CartTotalizer } from './components/CartTotalizer/CartTotalizer';
import { DeliveryTypeSelector } from './components/DeliveryTypeSelector/DeliveryTypeSelector';
import {
  DeliveryTypeSelectorProvider,
  useDeliveryTypeSelector,
} from './components/DeliveryTypeSelector/DeliveryTypeSelectorProvider';
import { MissingItemSheet } from './components/MissingItemSheet/MissingItemSheet';
import { SelectRegionBottomSheet } from './components/SelectRegionBottomSheet/SelectRegionBottomSheet';
import { useCartScreen } from './context';
import { NoItems } from './NoItems';
import { useCartMenu } from './useCartMenu';

/** The customer's cart: its products, the delivery type, the coupon and the totals. */
export function CartScreenRoot() {
  useRedirectToLogin(); // below the key it would forget that it has opened the login
  return (
    <CartScreenProvider key={useDepartures()}>
      <DeliveryTypeSelectorProvider>
        <CartScreen />
        <CartSheets />
      </DeliveryTypeSelectorProvider>
    </CartScreenProvider>
  );
}

/** Closer than this to the list's end, the button below the totals is visible. Until the customer scrolls, only that counts. */
const belowButton = 80;
/**
 * The totals count as visible when the list is scrolled closer than this to its end. The storefront's windows can be low:
 * there the button below the totals has to be visible, too.
 */
const totalsHeight = channel === 'app' ? 350 : belowButton;
/**
 * One shared array stands in while there is no cart, so the list gets the same data reference on
 * each render. A literal [] inside the component would be a new array every time.
 */
const none: CartItem[] = [];

// created once, so that a press on a stepper doesn't redraw them
const header = <DeliveryTypeSelector />;
const empty = <NoItems />;
/**
 * These elements get no props from CartScreen. Whatever changes with the cart has to be read
 * inside the components, as CartCouponCard does through useCart.
 */
const footer = (
  <>
    <CartCouponCard />
    <CartTotalizer />
    <FlowObservations screenObservation={EScreens.CART} defaultObservation="screen.cart.footer_note" />
  </>
);
/**
 * Rows are keyed by product rather than by position, so a row keeps its state when one above it is
 * removed. This needs each product to be in the cart's items once.
 */
const keyOf = ({ product }: CartItem) => product.id;

function CartScreen() {
  const { cartData } = useCart();
  const [storeId] = useReactiveState(selectedStoreIdReactiveVar);
  // The list's distance to its end is turned into this flag, and CartFooter shows while the flag
  // is false. In the app, 200 from the end counts as not visible before the first scroll (200 is
  // not below 80), so the footer shows; after a scroll 200 is below 350 and the footer goes. In
  // other channels both limits are 80.
  const { isCartFetched, totalizerIsVisible, onChangeTotalizerVisibility } = useCartScreen();
  // Lets a press on the footer scroll down to the totals. The handle is null until the list is
  // mounted, hence the optional call.
  const list = useRef<ListHandle>(null);
  // With reduced motion the list jumps to its end instead of gliding there.
  const isStill = useReducedMotion();
  useCartMenu();

  const items = cartData?.cartItems ?? none;
  // This is -1 for an empty cart, which matches no row.
  const last = items.length - 1;
  // The function changes only with the last index, not with the items. Going from three products
  // to two moves last from 2 to 1, so the rows are rendered again and the second one learns that
  // it is now the last; a new quantity alone leaves the function as it was.
  const renderItem = useCallback(
    ({ item, index }: { item: CartItem; index: number }) => (
      <CartItemRow item={item} isFirst={index === 0} isLast={index === last} />
    ),
    [last],
  );

  return (
    <Screen
      noScroll
      noScrollContentPadding="t0"
      bgStatusBar="client.primary.backgroundColor"
      Footer={
        <CartFooter
          show={!totalizerIsVisible}
          total={cartData?.subTotal}
          onPress={() => list.current?.scrollToEnd({ animated: !isStill })}
        />
      }
    >
      <List
        ref={list}
        data={items}
        renderItem={renderItem}
        keyExtractor={keyOf}
        header={header}
        empty={empty}
        // it would jump when the rows replace their placeholder
        footer={storeId && (cartData || isCartFetched) ? footer : null}
        onDistanceToEnd={(distance, hasScrolled) =>
          onChangeTotalizerVisibility(distance < (hasScrolled ? totalsHeight : belowButton))
        }
        contentContainerStyle={styles.content}
        testID="cart"
      />
    </Screen>
  );
}

/**
 * Sheets are mounted all the time and told by a flag whether they are open. Those for the address
 * and the store follow the delivery type's context, the others that of the cart screen. Sheets
 * without props here, such as CartCouponSheet, read their flag themselves.
 */
function CartSheets() {
  const delivery = useDeliveryTypeSelector();
  const { showMapViewSheet, coordinates, onCloseMapViewSheet, onConfirmMapViewSheet, ...lists } =
    useCartScreen();
  return (
    <>
      <AddressBottomSheet
        saveOnCache
        isOpen={delivery.isAddressSheetOpen}
        current={delivery.currentAddress}
        onClose={delivery.onCloseAddressSheet}
      />
      <StoreBottomSheet
        isOpen={delivery.isStoreSheetOpen}
        onChange={delivery.onChangeStore}
        onClose={delivery.onCloseStoreSheet}
      />
      <CartCouponSheet />
      <MissingItemSheet />
      <CartRemarkSheet />
      <ShoppingListsBottomSheet
        modelIds={lists.listedModels}
        isOpen={lists.showLists}
        onClose={lists.onCloseLists}
      />
      <SelectRegionBottomSheet />
      <MapView
        isOpen={showMapViewSheet}
        coords={coordinates}
        onClose={onCloseMapViewSheet}
        onConfirm={onConfirmMapViewSheet}
      />
    </>
  );
}

const styles = StyleSheet.create({ content: { padding: space.t4 } });
