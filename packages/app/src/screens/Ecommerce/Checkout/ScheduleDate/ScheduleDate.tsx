import { useEffect, useRef } from 'react';
import { StyleSheet, type ScrollView } from 'react-native';
import { CartFooter } from '~/components/cart/CartFooter/CartFooter';
import { EScreens } from '~/components/cart/FlowObservations/EScreens';
import { FlowObservations } from '~/components/cart/FlowObservations/FlowObservations';
import { Intersect } from '~/components/frame/Screen/Intersect';
import { Screen } from '~/components/frame/Screen/Screen';
import { useScreen } from '~/components/frame/Screen/ScreenProvider';
import { Text } from '~/components/kit/Text/Text';
import { TryAgain } from '~/components/kit/NegativeScreen/TryAgain';
import { useReducedMotion } from '~/hooks/useReducedMotion';
import { space } from '~/theme/tokens';
import { useCheckout } from '../CheckoutProvider';
import { CheckoutTotalizer } from '../CheckoutTotalizer';
import { FreightTypeSelector } from './components/FreightTypeSelector';
import { ReceiverName } from './components/ReceiverName';
import { ReceiverNameSheet } from './components/ReceiverNameSheet';
import { ScheduleList } from './components/ScheduleList';
import { ShimmerScheduleList } from './components/ShimmerScheduleList';
import { ReceiverNameSheetProvider } from './ReceiverNameSheetProvider';
import { ScheduleDateProvider, useScheduleDate } from './ScheduleDateProvider';

/** The first step after the cart: how, when and to whom the order is handed over. */
export const ScheduleDate = () => (
  <ScheduleDateProvider>
    <ReceiverNameSheetProvider>
      <ScheduleDateScreen />
      <ReceiverNameSheet />
    </ReceiverNameSheetProvider>
  </ScheduleDateProvider>
);

function ScheduleDateScreen() {
  const { isDelivery, isLoading, tryAgain, canAdvance, onSaveCartDeliverySchedule } = useScheduleDate();
  const content = useRef<ScrollView>(null);
  const isStill = useReducedMotion();
  // also when the slots are asked for anew, for a customer who was at the end of the page
  useEffect(() => {
    if (isLoading) content.current?.scrollTo({ y: 0, animated: false });
  }, [isLoading]);
  return (
    <Screen
      bgStatusBar="client.primary.backgroundColor"
      backgroundColor="backgroundDefault"
      scrollViewRef={content}
      ScrollViewProps={{ contentContainerStyle: styles.content }}
      Footer={<Footer onPress={() => content.current?.scrollToEnd({ animated: !isStill })} />}
    >
      <Text role="heading" fontSize="md" textAlign="center">
        {`screen.checkout.schedule_date.title_${isDelivery ? 'delivery' : 'pickup'}`}
      </Text>
      {isLoading ? (
        <ShimmerScheduleList />
      ) : tryAgain ? (
        <TryAgain onPress={() => void tryAgain()} />
      ) : (
        <>
          <FreightTypeSelector />
          <ScheduleList />
        </>
      )}
      <ReceiverName />
      <Intersect>
        <CheckoutTotalizer disabled={!canAdvance} advanceAction={onSaveCartDeliverySchedule} />
      </Intersect>
      <FlowObservations
        screenObservation={isDelivery ? EScreens.STEP_TIME_DELIVERY : EScreens.STEP_TIME_PICK_UP}
      />
    </Screen>
  );
}

/** Leads down to the totals while they are out of sight. */
function Footer({ onPress }: { onPress: () => void }) {
  const { total } = useCheckout();
  const { isIntersecting } = useScreen();
  return <CartFooter show={!isIntersecting} total={total} onPress={onPress} />;
}

const styles = StyleSheet.create({ content: { padding: space.t4, gap: space.t3 } });
