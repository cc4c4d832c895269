import { useEffect, useEffectEvent, useRef, useState, useSyncExternalStore } from 'react';
import { graphQLErrors } from '../../client/graphQLErrors';
import { session } from '../../client/session';
import { enableSalesReactiveVar } from '../../client/variables';
import { translate } from '../../i18n/translate';
import { hasShop } from '../app/appType';
import { useApp } from '../app/AppProvider';
import { useConsumer } from '../consumer/ConsumerProvider';
import type { CartContextValue } from './CartContext';
import { changeCoupon, isCouponLost } from './coupon';
import { adoptDeliveryType, isDeliveryOutdated, saveDeliveryType } from './deliveryType';
import { OpenCart } from './openCart';
import type { Cart } from './product';
import { cartRequests } from './requests';

const ignore = () => {};

function watchSession(onChange: () => void) {
  const watching = session.subscribe(onChange);
  return () => watching.unsubscribe();
}

const isClosedToApps = (error: unknown) =>
  graphQLErrors(error)[0]?.message === 'Request failed with status code 403';

/** The cart of whoever is logged in, at the store that they chose: a new one for each login and each store. */
export function useCustomersCart(tell: CartContextValue['tell']): OpenCart | undefined {
  const { isLoggedIn, consumerData, favoriteStore, favoriteDeliveryType, addressData } = useConsumer();
  const isShopOpen = hasShop(useApp().configuration);
  const stay = useSyncExternalStore(watchSession, () => session.value);
  const [open, setOpen] = useState<OpenCart>();
  const former = useRef<OpenCart>(undefined);

  const judged = useRef('');

  const onFetched = useEffectEvent((cart: Cart, isAtRest: boolean) => {
    adoptDeliveryType(cart);
    enableSalesReactiveVar(true);

    // once for each sum: the gateway may refuse to take the coupon off
    const { coupon, minimumCouponValue, cartTotalValue } = cart;
    const sum = [coupon, minimumCouponValue, cartTotalValue].join();
    if (!open || !isAtRest || judged.current === sum) return;
    judged.current = sum;
    if (isCouponLost(cart)) changeCoupon(open).catch(ignore);
  });
  const onFetchFailed = useEffectEvent((error: unknown, isQuiet: boolean) => {
    if (isClosedToApps(error) && favoriteStore?.externalSalesAllowed === false) {
      tell(translate('errors.external_sales_blocked'), 'warning');
      enableSalesReactiveVar(false);
    } else if (!isQuiet) tell(translate('screen.cart.error_get_cart'), 'danger');
  });

  const id = favoriteStore?.id;
  const ecommerceId = favoriteStore?.ecommerceId;
  const consumerId = consumerData?.id;
  useEffect(() => {
    if (!isLoggedIn || !isShopOpen || !id || !ecommerceId) return;
    const cart = new OpenCart(
      cartRequests({ id, ecommerceId }),
      { onFetched, onFetchFailed },
      former.current,
    );
    former.current = cart;
    setOpen(cart);
    return () => {
      cart.close();
      setOpen(undefined);
    };
  }, [isLoggedIn, isShopOpen, id, ecommerceId, consumerId, stay]);

  const addressId = addressData?.id;
  const followChoice = useEffectEvent(() => {
    const cart = open?.shown.cart;
    if (open && cart && isDeliveryOutdated(cart))
      saveDeliveryType(open).catch((error) => console.warn('The way of delivery could not be saved', error));
  });
  useEffect(() => followChoice(), [favoriteDeliveryType, addressId]);

  return open;
}
