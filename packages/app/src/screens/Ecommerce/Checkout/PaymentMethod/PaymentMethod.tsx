/*
 * Shows the ways to pay, which the provider loads and shares with the lists and the sheets through
 * usePaymentMethod. The provider is keyed by the last customer, so another customer starts with
 * fresh state and not with the former one's choice. Until the methods are there the screen shows a
 * placeholder, or a retry button if loading has failed.
 */
import { EScreens } from '~/components/cart/FlowObservations/EScreens';
import { FlowObservations } from '~/components/cart/FlowObservations/FlowObservations';
import { TryAgain } from '~/components/kit/NegativeScreen/TryAgain';
import { Selector } from '~/components/kit/Selector/Selector';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useLastCustomer } from '~/contexts/session/useLastCustomer';
import { StepScreen } from '../StepScreen';
import { OfflinePaymentList } from './components/OfflinePaymentList';
import { OnlinePaymentList } from './components/OnlinePaymentList';
import { PaymentSheets } from './components/PaymentSheets';
import { SavedCardList } from './components/SavedCardList';
import { ShimmerPaymentMethod } from './components/ShimmerPaymentMethod';
import { PaymentMethodProvider, usePaymentMethod } from './PaymentMethodProvider';

/**
 * Keyed by the customer's delivery type, so a new type needs an entry here.
 */
const notes = {
  PICK_UP: EScreens.PAYMENT_PICK_UP,
  DELIVERY: EScreens.PAYMENT_DELIVERY,
};

/**
 * Keyed by the provider's viewType.
 */
const titles = {
  all: 'screen.checkout.payment_method.title_payment',
  online: 'screen.checkout.payment_method.title_online_payment',
  offline: 'screen.checkout.payment_method.title_offline_payment',
  empty: 'screen.checkout.payment_method.title_empty',
};

/** The checkout's second step, where the customer chooses how to pay. */
export const PaymentMethod = () => (
  <PaymentMethodProvider key={useLastCustomer()}>
    <PaymentMethodScreen />
  </PaymentMethodProvider>
);

function PaymentMethodScreen() {
  const { isPaymentMethodFetched, tryAgain, viewType } = usePaymentMethod();
  const { favoriteDeliveryType } = useConsumer();
  // A retry on offer outweighs methods that were fetched before, so title and content agree.
  const isReady = isPaymentMethodFetched && !tryAgain;

  function content() {
    if (tryAgain) return <TryAgain onPress={tryAgain} />;
    return isReady ? <Methods /> : <ShimmerPaymentMethod />;
  }

  return (
    <StepScreen question={isReady ? titles[viewType] : undefined} sheets={<PaymentSheets />}>
      {content()}
      {favoriteDeliveryType && <FlowObservations screenObservation={notes[favoriteDeliveryType]} />}
    </StepScreen>
  );
}

function Methods() {
  const { viewType, tab, onChangePaymentMethod } = usePaymentMethod();
  // The tab counts only when both kinds are offered. With viewType "online", a tab left at 1 still
  // shows the online list, and with "empty" neither list appears. The indexes follow the order of
  // the Selector's options below.
  const isOnline = viewType === 'online' || (viewType === 'all' && tab === 0);
  const isOffline = viewType === 'offline' || (viewType === 'all' && tab === 1);
  return (
    <>
      {viewType === 'all' && (
        <Selector
          card
          selectedIndex={tab}
          onChange={onChangePaymentMethod}
          options={[
            { title: 'screen.checkout.payment_method.online' },
            { title: 'screen.checkout.payment_method.delivery' },
          ]}
        />
      )}
      {isOnline && (
        <>
          <SavedCardList />
          <OnlinePaymentList />
        </>
      )}
      {isOffline && <OfflinePaymentList />}
    </>
  );
}
