/*
 * Holds the state of the cart screen and offers it through one context: which sheet is open, the
 * item it is about, the coupon form, the minimum order warning and the steps towards the checkout.
 * useCartScreenValue joins the results of several hooks into a single object, and the smaller
 * hooks get callbacks to open and close their sheets instead of keeping flags of their own. On
 * mount, useFreshCart fetches the store and then the cart, and the screen uses its result to tell
 * loading from failure.
 */
import { useEffect, useEffectEvent, useState, type PropsWithChildren } from 'react';
import { useBottomSheet } from '~/components/kit/BottomSheetProvider/BottomSheetProvider';
import { useCart } from '~/contexts/cart/CartProvider';
import type { CartItem } from '~/rules/product';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useNavigator } from '~/navigation/useNavigator';
import { useSteadyValue } from '~/hooks/useSteadyValue';
import { CartScreenContext, type CartScreenValue } from './context';
import { useAdvance } from './useAdvance';
import { useCoupon } from './useCoupon';
import { useMinimumOrder } from './useMinimumOrder';
import { useOpenSheet } from '~/components/kit/BottomSheet/useOpenSheet';

/** Loads the store and the cart again when the screen opens. Returns whether the cart is there. */
function useFreshCart() {
  const { refetchFavoriteStore } = useConsumer();
  const { cartData, isCartLoading, refetchCart } = useCart();
  const [isFetched, setFetched] = useState(false);
  // The cart is fetched after the store's request has finished. As an effect event, the function
  // sees the latest refetch functions without being a dependency, so the effect below runs on
  // mount and not whenever one of them changes.
  const load = useEffectEvent(() => refetchFavoriteStore().then(refetchCart));
  useEffect(() => void load().then(() => setFetched(true)), []);
  // Having fetched is not enough: without cart data the result stays false while a request is
  // running. It becomes true with no data once loading has stopped, which is how NoItems knows
  // that it may show the error.
  return isFetched && (Boolean(cartData) || !isCartLoading);
}

function useCartScreenValue(): CartScreenValue {
  const { cartData, emptyCart } = useCart();
  const { showBottomSheetAction } = useBottomSheet();
  const { navigateHome } = useNavigator();
  // One value names the open sheet, so at most one of the flags derived from it is true. A new
  // sheet needs its name in this union and a flag below.
  const { openSheet, open, close } = useOpenSheet<
    'missingItem' | 'remark' | 'lists' | 'coupon' | 'map' | 'region'
  >();
  // The item as it was when its sheet was opened. currentItem looks up the same product in the
  // present cart first, so that a changed quantity shows in the open sheet, and falls back to this
  // copy if the product has left the cart.
  const [openedItem, setOpenedItem] = useState<CartItem>();
  const [listedModels, setListedModels] = useState<readonly string[]>([]);
  const [totalizerIsVisible, setTotalizerVisible] = useState(false);
  const { isLoading, warningOf, ...deliveryTypes } = useMinimumOrder();
  // isAdvancing is taken out because it is merged with isLoading into one loading flag below; the
  // rest is spread into the context as it is.
  const { isAdvancing, ...advance } = useAdvance({
    isEnough: (cart) => !warningOf(cart),
    openMap: () => open('map'),
    closeMap: () => close('map'),
    askForRegion: () => open('region'),
  });
  const coupon = useCoupon({
    isOpen: openSheet === 'coupon',
    open: () => open('coupon'),
    close: () => close('coupon'),
  });
  const isCartFetched = useFreshCart();

  // Takes the sheet first and returns the handler for an item. Both states are set in the same
  // press, so the sheet doesn't open with the previous item.
  const openFor = (sheet: 'missingItem' | 'remark') => (item: CartItem) => {
    setOpenedItem(item);
    open(sheet);
  };

  return {
    currentItem:
      cartData?.cartItems.find(({ product }) => product.id === openedItem?.product.id) ?? openedItem,
    showMissingItem: openSheet === 'missingItem',
    onOpenMissingItem: openFor('missingItem'),
    onCloseMissingItem: () => close('missingItem'),
    showRemarkSheet: openSheet === 'remark',
    onOpenRemarkSheet: openFor('remark'),
    onCloseRemarkSheet: () => close('remark'),

    listedModels,
    showLists: openSheet === 'lists',
    // Without an item, the whole cart is meant. Products without a modelId are dropped, because
    // flatMap adds nothing for an empty array: three products of which one has no modelId give two
    // ids.
    onOpenLists(item) {
      const items = item ? [item] : (cartData?.cartItems ?? []);
      setListedModels(items.flatMap(({ product }) => product.modelId ?? []));
      open('lists');
    },
    onCloseLists: () => close('lists'),

    showCouponSheet: openSheet === 'coupon',
    ...coupon,

    isCartFetched,
    // an empty cart has its own message
    minValueWarningText: cartData?.cartItems.length ? warningOf(cartData) : undefined,
    loadingMinValueWarningText: isLoading || isAdvancing,
    lacksDeliveryTypes: deliveryTypes.hasFailed,
    onReloadDeliveryTypes: deliveryTypes.reload,
    ...advance,
    showMapViewSheet: openSheet === 'map',
    onCloseMapViewSheet: () => close('map'),
    showRegionSheet: openSheet === 'region',
    onCloseRegionSheet: () => close('region'),

    totalizerIsVisible,
    onChangeTotalizerVisibility: setTotalizerVisible,
    onAddMoreItem: navigateHome,
    handleShowEmptyCartBottomSheet: () =>
      showBottomSheetAction({
        title: 'screen.cart.empty_cart_confirm_description',
        buttonTitle: 'component.button.clear',
        backgroundButton: 'secondary',
        // Runs when the customer confirms, not when the question appears. It goes home without
        // waiting for emptyCart.
        action() {
          emptyCart();
          navigateHome();
        },
      }),
  };
}

export const CartScreenProvider = ({ children }: PropsWithChildren) => (
  <CartScreenContext value={useSteadyValue(useCartScreenValue())}>{children}</CartScreenContext>
);
