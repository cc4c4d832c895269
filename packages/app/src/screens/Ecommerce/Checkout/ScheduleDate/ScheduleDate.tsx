/*
 * Builds the schedule step from its providers and its screen. The outer provider holds the choices
 * and saves them, the sheet provider inside it holds the name form, and the screen reads from the
 * outer one. Its key is the last customer, so a change of customer remounts the whole step and
 * discards its local state and form.
 */
import { useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { EScreens } from '~/components/cart/FlowObservations/EScreens';
import { FlowObservations } from '~/components/cart/FlowObservations/FlowObservations';
import { Intersect } from '~/components/frame/Screen/Intersect';
import { TryAgain } from '~/components/kit/NegativeScreen/TryAgain';
import { useLastCustomer } from '~/contexts/session/useLastCustomer';
import { translate } from '~/i18n/translate';
import { useCheckout } from '../CheckoutProvider';
import { CheckoutTotalizer } from '../CheckoutTotalizer';
import { StepFooter } from '../StepFooter';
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
    </ReceiverNameSheetProvider>
  </ScheduleDateProvider>
);

/**
 * Separate from ScheduleDate because useScheduleDate and useCheckout read contexts that
 * ScheduleDateProvider supplies, so they must be called beneath it.
 */
function ScheduleDateScreen() {
  const { isDelivery, isLoading, tryAgain, canAdvance, lacksHours, isSaving, onSaveCartDeliverySchedule } =
    useScheduleDate();
  // Shared by the screen, which attaches it to the scroll view, by the footer and by the effect
  // below.
  const content = useRef<ScrollView>(null);
  const { total } = useCheckout();
  // when the hours load again, the customer may be at the end of the page and wouldn't see them
  useEffect(() => {
    if (isLoading) content.current?.scrollTo({ y: 0, animated: false });
  }, [isLoading]);

  // The placeholder replaces the whole content while loading, which includes the removal of
  // invalid items. If loading has failed, only the freight and hours give way to the retry button;
  // the receiver and the totals remain, with the button to advance disabled as long as canAdvance
  // is false.
  return (
    <StepScreen
      question={`screen.checkout.schedule_date.title_${isDelivery ? 'delivery' : 'pickup'}`}
      sheets={<ReceiverNameSheet />}
      scrollViewRef={content}
      Footer={<StepFooter content={content} total={total} />}
    >
      {isLoading ? (
        <ShimmerScheduleList />
      ) : (
        <>
          {tryAgain ? (
            <TryAgain onPress={tryAgain} />
          ) : (
            <>
              <FreightTypeSelector />
              <ScheduleList />
            </>
          )}
          <ReceiverName />
          <Intersect>
            <CheckoutTotalizer
              disabled={!canAdvance}
              warningText={lacksHours ? translate('screen.checkout.schedule_date.schedule_missing') : null}
              isLoading={isSaving}
              advanceAction={onSaveCartDeliverySchedule}
            />
          </Intersect>
          <FlowObservations
            screenObservation={isDelivery ? EScreens.STEP_TIME_DELIVERY : EScreens.STEP_TIME_PICK_UP}
          />
        </>
      )}
    </StepScreen>
  );
}
