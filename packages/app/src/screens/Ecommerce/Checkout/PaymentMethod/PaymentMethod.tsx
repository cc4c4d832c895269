import { StyleSheet } from 'react-native';
import { EScreens } from '~/components/cart/FlowObservations/EScreens';
import { FlowObservations } from '~/components/cart/FlowObservations/FlowObservations';
import { Screen } from '~/components/frame/Screen/Screen';
import { TryAgain } from '~/components/kit/NegativeScreen/TryAgain';
import { Selector } from '~/components/kit/Selector/Selector';
import { Text } from '~/components/kit/Text/Text';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { space } from '~/theme/tokens';
import { OfflinePaymentList } from './components/OfflinePaymentList';
import { OnlinePaymentList } from './components/OnlinePaymentList';
import { PaymentSheets } from './components/PaymentSheets';
import { SavedCardList } from './components/SavedCardList';
import { ShimmerPaymentMethod } from './components/ShimmerPaymentMethod';
import { PaymentMethodProvider, usePaymentMethod } from './PaymentMethodProvider';

const notes = {
  PICK_UP: EScreens.PAYMENT_PICK_UP,
  DELIVERY: EScreens.PAYMENT_DELIVERY,
};

/** The second step: how the customer pays. */
export const PaymentMethod = () => (
  <PaymentMethodProvider>
    <PaymentMethodScreen />
    <PaymentSheets />
  </PaymentMethodProvider>
);

function PaymentMethodScreen() {
  const { isPaymentMethodFetched, tryAgain } = usePaymentMethod();
  const { favoriteDeliveryType } = useConsumer();
  return (
    <Screen
      bgStatusBar="client.primary.backgroundColor"
      backgroundColor="backgroundDefault"
      ScrollViewProps={{ contentContainerStyle: styles.content }}
    >
      {tryAgain ? (
        <TryAgain onPress={() => void tryAgain()} />
      ) : isPaymentMethodFetched ? (
        <Methods />
      ) : (
        <ShimmerPaymentMethod />
      )}
      {favoriteDeliveryType && <FlowObservations screenObservation={notes[favoriteDeliveryType]} />}
    </Screen>
  );
}

const titles = {
  all: 'screen.checkout.payment_method.title_payment',
  online: 'screen.checkout.payment_method.title_online_payment',
  offline: 'screen.checkout.payment_method.title_offline_payment',
  empty: 'screen.checkout.payment_method.title_empty',
};

function Methods() {
  const { viewType, tab, onChangePaymentMethod } = usePaymentMethod();
  const isOnline = viewType === 'online' || (viewType === 'all' && tab === 0);
  const isOffline = viewType === 'offline' || (viewType === 'all' && tab === 1);
  return (
    <>
      <Text role="heading" fontSize="md" textAlign="center">
        {titles[viewType]}
      </Text>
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

const styles = StyleSheet.create({ content: { padding: space.t4, gap: space.t3 } });
