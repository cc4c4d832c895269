/*
 * Ties a `LiveCart` to the login, the session and the chosen store: one effect opens it, and its
 * cleanup closes it before the next one opens. State hands the open cart to the caller, while a
 * ref keeps the last one beyond the cleanup. A second effect saves the delivery choice when it
 * changes.
 */
import { useEffect, useEffectEvent, useRef, useState, useSyncExternalStore } from 'react';
import { sessionCount } from '~/client/tokens';
import { hasShop } from '../app/appType';
import { useApp } from '../app/AppProvider';
import { useConsumer } from '../session/ConsumerProvider';
import { openLiveCart, type Tell } from './openLiveCart';
import { isDeliveryOutdated, saveDeliveryType } from './deliveryType';
import type { LiveCart } from './liveCart';
import { useOutsideChanges } from './useOutsideChanges';

function watchSession(onChange: () => void) {
  const watching = sessionCount.subscribe(onChange);
  return () => watching.unsubscribe();
}
const currentSession = () => sessionCount.value;

/** Opens a cart for each login and each chosen store, and closes the one before. */
export function useCustomersCart(tell: Tell): LiveCart | undefined {
  const { isLoggedIn, favoriteStore, favoriteDeliveryType, addressData } = useConsumer();
  const { configuration } = useApp();
  const hasCart = isLoggedIn && hasShop(configuration);
  // As a dependency of the effect below, a new session replaces the cart even if the store stays
  // the same.
  const session = useSyncExternalStore(watchSession, currentSession, currentSession);
  const [liveCart, setLiveCart] = useState<LiveCart>();
  const previous = useRef<LiveCart>(undefined);

  const id = favoriteStore?.id;
  const ecommerceId = favoriteStore?.ecommerceId;
  useEffect(() => {
    if (!hasCart || !id || !ecommerceId) return;
    // The cleanup has closed the previous cart and emptied the state by now, so only the ref can
    // still pass it on.
    const opened = openLiveCart({ id, ecommerceId }, tell, previous.current);
    previous.current = opened;
    setLiveCart(opened);
    return () => {
      opened.close();
      setLiveCart(undefined);
    };
  }, [hasCart, id, ecommerceId, session, tell]);

  // Reads the latest `liveCart` without depending on it, so opening a cart doesn't trigger a save
  // here.
  const saveNewChoice = useEffectEvent(() => {
    const cart = liveCart?.shown.cart;
    if (liveCart && cart && isDeliveryOutdated(cart))
      saveDeliveryType(liveCart).catch((error) =>
        console.warn('The way of delivery could not be saved', error),
      );
  });
  const addressId = addressData?.id;
  // Also runs on mount, but no cart is open then, so nothing is saved.
  useEffect(() => saveNewChoice(), [favoriteDeliveryType, addressId]);

  useOutsideChanges(liveCart);

  return liveCart;
}
