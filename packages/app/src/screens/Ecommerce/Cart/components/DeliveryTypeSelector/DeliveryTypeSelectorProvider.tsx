/*
 * Holds which delivery type the card shows and which of its sheets is open, and passes the
 * customer's choices on to the session. Once company and cart are loaded, an effect stores the
 * shown type if it differs from the chosen one. The components below the provider read everything
 * through the hook.
 */
import { createContext, useContext, useEffect, useEffectEvent, type PropsWithChildren } from 'react';
import { useApp } from '~/contexts/app/AppProvider';
import { useCart } from '~/contexts/cart/CartProvider';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import type { CartDeliveryType } from '~/graphql/enums';
import type { Store } from '~/graphql/stores/storeFragment';
import { useSteadyValue } from '~/hooks/useSteadyValue';
import { useOpenSheet } from '~/components/kit/BottomSheet/useOpenSheet';

function useDeliveryTypeSelectorValue() {
  const { company } = useApp();
  const { cartData } = useCart();
  const { savedAddress, favoriteStore, favoriteDeliveryType, ...session } = useConsumer();
  // One value names the open sheet, so the address and store sheets can't both count as open.
  const { openSheet, open, close } = useOpenSheet<'address' | 'store'>();

  const hasDelivery = company?.hasStoresWithDelivery ?? false;
  const hasPickUp = company?.hasStoresWithPickUp ?? false;
  // With both types on offer, null gives DELIVERY. With picking up alone, even a chosen DELIVERY
  // gives PICK_UP. With neither the result is DELIVERY, but then the card isn't drawn.
  const shownFor = (chosen: CartDeliveryType | null): CartDeliveryType =>
    hasPickUp && (chosen === 'PICK_UP' || !hasDelivery) ? 'PICK_UP' : 'DELIVERY';

  // saves the delivery type that the card shows for a customer who has never chosen one
  const chooseShown = useEffectEvent(() => {
    // The cart's type goes before the session's. A cart with PICK_UP where only delivery is
    // offered makes DELIVERY the shown type, and that is saved.
    const chosen = cartData?.deliveryType ?? favoriteDeliveryType;
    const shown = shownFor(chosen);
    if (shown !== chosen) session.handleChangeFavoriteDeliveryType(shown);
  });
  // Before the company is loaded both flags are false, and shownFor would turn a chosen PICK_UP
  // into DELIVERY.
  const isReady = Boolean(company && cartData);
  useEffect(() => {
    if (isReady) chooseShown();
  }, [isReady]);

  return {
    loadingDeliveryTypes: !company,
    hasDelivery,
    hasPickUp,
    deliveryType: shownFor(favoriteDeliveryType),
    onChangeDeliveryType(type: CartDeliveryType) {
      session.handleChangeFavoriteDeliveryType(type);
      // The type has been passed on by now, so closing the address sheet doesn't take the choice
      // back.
      if (type === 'DELIVERY' && !savedAddress) open('address');
    },

    currentAddress: savedAddress,
    isAddressSheetOpen: openSheet === 'address',
    onOpenAddressSheet: () => open('address'),
    onCloseAddressSheet: () => close('address'),

    currentStore: favoriteStore,
    isStoreSheetOpen: openSheet === 'store',
    onOpenStoreSheet: () => open('store'),
    onCloseStoreSheet: () => close('store'),
    onChangeStore: (store: Store) => session.handleChangeFavoriteStore(store),
  };
}

const DeliveryTypeSelectorContext = createContext({} as ReturnType<typeof useDeliveryTypeSelectorValue>);

export const useDeliveryTypeSelector = () => useContext(DeliveryTypeSelectorContext);

/** The state of the delivery type's card. The choice itself is stored in the session, and the cart follows it. */
export const DeliveryTypeSelectorProvider = ({ children }: PropsWithChildren) => (
  <DeliveryTypeSelectorContext value={useSteadyValue(useDeliveryTypeSelectorValue())}>
    {children}
  </DeliveryTypeSelectorContext>
);
