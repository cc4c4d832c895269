import { createContext, useContext, useEffect, useEffectEvent, type PropsWithChildren } from 'react';
import type { DeliveryAddress } from '~/client/localState';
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
  const { addressData, favoriteStore, favoriteDeliveryType, ...session } = useConsumer();
  const { openSheet, open, close } = useOpenSheet<'address' | 'store'>();

  const hasDelivery = company?.hasStoresWithDelivery ?? false;
  const hasPickUp = company?.hasStoresWithPickUp ?? false;
  const shownFor = (chosen: CartDeliveryType | null): CartDeliveryType =>
    hasPickUp && (chosen === 'PICK_UP' || !hasDelivery) ? 'PICK_UP' : 'DELIVERY';

  // saves the delivery type that the card shows for a customer who has never chosen one
  const chooseShown = useEffectEvent(() => {
    const chosen = cartData?.deliveryType ?? favoriteDeliveryType;
    const shown = shownFor(chosen);
    if (shown !== chosen) session.handleChangeFavoriteDeliveryType(shown);
  });
  const isReady = Boolean(company && cartData);
  useEffect(() => {
    if (isReady) chooseShown();
  }, [isReady]);

  // An address that was typed before the login has no id yet, and nothing can be delivered to it. One with an id belongs
  // to a customer, and isn't shown once their session has ended.
  const currentAddress = session.isLoggedIn && addressData?.id ? addressData : null;

  return {
    loadingDeliveryTypes: !company,
    hasDelivery,
    hasPickUp,
    deliveryType: shownFor(favoriteDeliveryType),
    onChangeDeliveryType(type: CartDeliveryType) {
      session.handleChangeFavoriteDeliveryType(type);
      if (type === 'DELIVERY' && !currentAddress) open('address');
    },

    currentAddress,
    isAddressSheetOpen: openSheet === 'address',
    onOpenAddressSheet: () => open('address'),
    onCloseAddressSheet: () => close('address'),
    onChangeAddress: (address: DeliveryAddress) => void session.saveAddressCache(address),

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
