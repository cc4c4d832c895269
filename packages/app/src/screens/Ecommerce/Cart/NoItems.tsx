/*
 * Decides what the list shows when it has no rows. The checks run from the most basic need to the
 * least: a store, a login, a loaded cart, and then a cart that is simply empty. Their order
 * matters, since each message takes for granted that the earlier needs are met.
 */
import { useEnableSales, useReactiveState } from '~/client/useReactiveState';
import { selectedStoreIdReactiveVar } from '~/client/variables';
import { RedirectToLogin } from '~/components/account/LoginGuards/RedirectToLogin';
import { Button } from '~/components/kit/Button/Button';
import { Card } from '~/components/kit/Card/Card';
import { NegativeScreen } from '~/components/kit/NegativeScreen/NegativeScreen';
import { TextButton } from '~/components/kit/NegativeScreen/TextButton';
import { MissingStore } from '~/components/store/MissingPlace/MissingStore';
import { useLiveCart } from '~/contexts/cart/CartContext';
import { useCart } from '~/contexts/cart/CartProvider';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { CartShimmer } from './CartShimmer';
import { useCartScreen } from './context';

/** Shown in place of the cart's products while they load, if they can't be loaded, and if there are none. */
export function NoItems() {
  // All hooks are called before the first return, as React needs the same calls on every render.
  const { isLoggedIn } = useConsumer();
  const { cartData, refetchCart } = useCart();
  const { isCartFetched, onAddMoreItem } = useCartScreen();
  const hasLiveCart = Boolean(useLiveCart());
  const [areSalesEnabled] = useEnableSales();
  const [storeId] = useReactiveState(selectedStoreIdReactiveVar);

  if (!storeId) return <MissingStore reason="screen.cart.missing_store" />;
  // a customer whose session has ended still has a cart
  if (!isLoggedIn)
    return (
      <Card mt="t3">
        <RedirectToLogin showInCard={false} />
      </Card>
    );
  // Missing data alone doesn't mean failure. The placeholder stays until there is a live cart and
  // the screen's own fetch is over; if there is still no data then, the error offers another try.
  if (!cartData) {
    if (!hasLiveCart || !isCartFetched) return <CartShimmer />;
    return (
      <NegativeScreen
        bg={null}
        iconProps={{ icon: 'cart-shopping', size: '5xl' }}
        title={areSalesEnabled ? 'screen.cart.error_get_cart' : 'errors.external_sales_blocked'}
        afterComponent={<Button onPress={() => void refetchCart()}>error.try_again</Button>}
      />
    );
  }
  // Here the cart has been loaded, so an empty list really means that it holds no products.
  return (
    <NegativeScreen
      bg={null}
      iconProps={{ icon: 'cart-shopping', size: '5xl' }}
      title="screen.cart.empty_list.title"
      subtitle="screen.cart.empty_list.subtitle"
      afterComponent={
        <TextButton role="link" testID="negativeScreenButton" onPress={onAddMoreItem}>
          screen.cart.empty_list.button
        </TextButton>
      }
    />
  );
}
