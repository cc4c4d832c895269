/*
 * Shows the whole purchase for a last check and starts the order. The provider around the screen
 * holds the summary's state, and its key is the last customer, so another customer gets fresh
 * state instead of the previous one's. The cards and sheets read that state from the context
 * themselves; the screen passes on just the cart, the progress of the order and the action that
 * confirms it.
 */
import { useRef } from 'react';
import type { ScrollView } from 'react-native';
import { Intersect } from '~/components/frame/Screen/Intersect';
import { TryAgain } from '~/components/kit/NegativeScreen/TryAgain';
import { ItemsList } from '~/components/order/ItemsList/ItemsList';
import { useCart } from '~/contexts/cart/CartProvider';
import { useLastCustomer } from '~/contexts/session/useLastCustomer';
import { channel } from '~/platform/channel';
import { CheckoutTotalizer } from '../CheckoutTotalizer';
import { StepFooter } from '../StepFooter';
import { StepScreen } from '../StepScreen';
import { CartSummaryProvider, useCartSummary } from './CartSummaryProvider';
import { InfoUserDelivery } from './components/InfoUserDelivery';
import { InvoiceData } from './components/InvoiceData';
import { RemarkCard } from './components/RemarkCard';
import { SummarySheets } from './components/SummarySheets';

/** The checkout's last step, where the customer checks everything and orders. */
export const CartSummary = () => (
  <CartSummaryProvider key={useLastCustomer()}>
    <CartSummaryScreen />
  </CartSummaryProvider>
);

/**
 * Without a cart there are two cases. While it loads, the list shows its loading state and the
 * button is disabled; once loading has ended without a cart, a retry replaces the whole content.
 */
function CartSummaryScreen() {
  const { cart, isConfirmingOrder, onConfirmOrder } = useCartSummary();
  const { isCartLoading, refetchCart } = useCart();
  // Shared by the step's scroll view and the web footer, which needs it to refer to the same
  // content.
  const content = useRef<ScrollView>(null);
  return (
    <StepScreen
      question="screen.checkout.summary.subtitle"
      sheets={<SummarySheets />}
      scrollViewRef={content}
      // in the app, customers read the whole summary on their way to the button
      Footer={
        channel === 'web' && <StepFooter content={content} total={cart?.checkOutTotalValueWithShipping} />
      }
    >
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
          <Intersect />
        </>
      )}
    </StepScreen>
  );
}
