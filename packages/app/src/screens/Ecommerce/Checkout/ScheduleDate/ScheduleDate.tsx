import { useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { CartFooter } from '~/components/cart/CartFooter/CartFooter';
import { EScreens } from '~/components/cart/FlowObservations/EScreens';
import { FlowObservations } from '~/components/cart/FlowObservations/FlowObservations';
import { Intersect } from '~/components/frame/Screen/Intersect';
import { useScreen } from '~/components/frame/Screen/ScreenProvider';
import { TryAgain } from '~/components/kit/NegativeScreen/TryAgain';
import { useLastCustomer } from '~/contexts/session/useLastCustomer';
import { useReducedMotion } from '~/hooks/useReducedMotion';
import { useCheckout } from '../CheckoutProvider';
import { CheckoutTotalizer } from '../CheckoutTotalizer';
import { StepScreen } from '../StepScreen';
import { FreightTypeSelector } from './components/FreightTypeSelector';
import { ReceiverName } from './components/ReceiverName';
import { ReceiverNameSheet } from './components/ReceiverNameSheet';
import { ScheduleList } from './components/ScheduleList';
import { ShimmerScheduleList } from './components/ShimmerScheduleList';
import { ReceiverNameSheetProvider } from './ReceiverNameSheetProvider';
import { ScheduleDateProvider, useScheduleDate } from './ScheduleDateProvider';

/** The checkout's first step, where the customer chooses the freight, the time and the receiver. */
export const ScheduleDate = () => (
  <ScheduleDateProvider key={useLastCustomer()}>
    <ReceiverNameSheetProvider>
      <ScheduleDateScreen />
      <ReceiverNameSheet />
    </ReceiverNameSheetProvider>
  </ScheduleDateProvider>
);

function ScheduleDateScreen() {
  const { isDelivery, isLoading, tryAgain, canAdvance, isSaving, onSaveCartDeliverySchedule } =
    useScheduleDate();
  const content = useRef<ScrollView>(null);
  const isStill = useReducedMotion();
  // when the hours load again, the customer may be at the end of the page and wouldn't see them
  useEffect(() => {
    if (isLoading) content.current?.scrollTo({ y: 0, animated: false });
  }, [isLoading]);

  function schedules() {
    if (isLoading) return <ShimmerScheduleList />;
    if (tryAgain) return <TryAgain onPress={tryAgain} />;
    return (
      <>
        <FreightTypeSelector />
        <ScheduleList />
      </>
    );
  }

  return (
    <StepScreen
      question={`screen.checkout.schedule_date.title_${isDelivery ? 'delivery' : 'pickup'}`}
      scrollViewRef={content}
      Footer={<Footer onPress={() => content.current?.scrollToEnd({ animated: !isStill })} />}
    >
      {schedules()}
      <ReceiverName />
      <Intersect>
        <CheckoutTotalizer
          disabled={!canAdvance}
          isLoading={isSaving}
          advanceAction={onSaveCartDeliverySchedule}
        />
      </Intersect>
      <FlowObservations
        screenObservation={isDelivery ? EScreens.STEP_TIME_DELIVERY : EScreens.STEP_TIME_PICK_UP}
      />
    </StepScreen>
  );
}

/** Shows the total while the list of totals is out of view. A press scrolls down to it. */
function Footer({ onPress }: { onPress: () => void }) {
  const { total } = useCheckout();
  const { isIntersecting } = useScreen();
  return <CartFooter show={!isIntersecting} total={total} onPress={onPress} />;
}
