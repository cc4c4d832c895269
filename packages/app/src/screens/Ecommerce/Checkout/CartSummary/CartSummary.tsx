import { StyleSheet } from 'react-native';
import { Screen } from '~/components/frame/Screen/Screen';
import { TryAgain } from '~/components/kit/NegativeScreen/TryAgain';
import { Text } from '~/components/kit/Text/Text';
import { ItemsList } from '~/components/order/ItemsList/ItemsList';
import { useCart } from '~/contexts/cart/CartProvider';
import { space } from '~/theme/tokens';
import { CheckoutTotalizer } from '../CheckoutTotalizer';
import { CartSummaryProvider, useCartSummary } from './CartSummaryProvider';
import { InfoUserDelivery } from './components/InfoUserDelivery';
import { InvoiceData } from './components/InvoiceData';
import { RemarkCard } from './components/RemarkCard';
import { SummarySheets } from './components/SummarySheets';

/** The last step: the customer checks everything, and orders. */
export const CartSummary = () => (
  <CartSummaryProvider>
    <CartSummaryScreen />
    <SummarySheets />
  </CartSummaryProvider>
);

function CartSummaryScreen() {
  const { cart, isConfirmingOrder, onConfirmOrder } = useCartSummary();
  const { isCartLoading, refetchCart } = useCart();
  return (
    <Screen
      bgStatusBar="client.primary.backgroundColor"
      backgroundColor="backgroundDefault"
      ScrollViewProps={{ contentContainerStyle: styles.content }}
    >
      <Text role="heading" fontSize="md" textAlign="center">
        screen.checkout.summary.subtitle
      </Text>
      {!cart && !isCartLoading ? (
        <TryAgain onPress={() => void refetchCart()} />
      ) : (
        <>
          <InvoiceData />
          <ItemsList isLoading={!cart} itemsList={cart?.cartItems} itemsLimit={3} />
          <InfoUserDelivery />
          <RemarkCard />
          <CheckoutTotalizer
            cart={cart}
            showTotal
            disabled={!cart}
            isLoading={isConfirmingOrder}
            buttonLabel="screen.checkout.summary.totalizer.next"
            advanceAction={onConfirmOrder}
          />
        </>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({ content: { padding: space.t4, gap: space.t3 } });
