/*
 * Draws the registration as a single scrolling screen and picks its body by the current step. The
 * forms and the rules for moving between steps come from useRegister; this component wires them to
 * the step indicator, the step's fields, a shared button and the map in the footer. The button,
 * the document step and the password step get the same onNext, which submits the form of the step
 * on show.
 */
import { useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { ConsumerFields } from '~/components/account/ConsumerForm/ConsumerFields';
import { AddressFields } from '~/components/address/AddressForm/AddressFields';
import { Screen } from '~/components/frame/Screen/Screen';
import { useGoBack } from '~/components/kit/BackButton/useGoBack';
import { Button } from '~/components/kit/Button/Button';
import { Container } from '~/components/kit/Container/Container';
import { MapView } from '~/components/kit/MapView/MapView';
import { StepIndicator } from '~/components/kit/StepIndicator/StepIndicator';
import { translate } from '~/i18n/translate';
import { useNavigator } from '~/navigation/useNavigator';
import { space } from '~/theme/tokens';
import { DocumentFormComponent } from './DocumentFormComponent';
import { RegisterPasswordForm } from './RegisterPasswordForm';
import { useRegister } from './useRegister';

/** Registers a new customer, step by step. */
export function RegisterScreen() {
  const { params, back, navigateHome } = useNavigator<'register'>();
  const { step, position, onNext, onBack, addressStep, ...register } = useRegister({
    username: params?.username,
    onLeave: back,
    onCreated: navigateHome,
  });
  // From the second step on, going back shows the step before, so the screen stays. At position 0
  // it leaves, unless the map is open and gets closed first.
  useGoBack(onBack, { staysOnScreen: position > 0 });

  const scrollView = useRef<ScrollView>(null);
  // The steps share one scroll view, so without this a new step would open at the offset where the
  // last one was left.
  useEffect(() => scrollView.current?.scrollTo({ y: 0, animated: false }), [position]);

  // Index 0 in stickyHeaderIndices means the container with the step indicator, so that has to
  // stay the first child.
  return (
    <Screen
      backgroundColor="white"
      bgStatusBar="client.primary.backgroundColor"
      scrollViewRef={scrollView}
      ScrollViewProps={{ stickyHeaderIndices: [0], contentContainerStyle: { paddingTop: 0 } }}
      Footer={
        <MapView
          coords={addressStep.mapStart}
          isOpen={addressStep.isMapOpen}
          onClose={addressStep.closeMap}
          onConfirm={addressStep.onConfirmPoint}
        />
      }
    >
      <Container bg="white" py="t4" mx={-space.t5} px="t5">
        <StepIndicator
          aria-label={translate('screen.register.title')}
          currentPosition={position}
          stepCount={register.stepCount}
        />
      </Container>
      {step === 'document' && <DocumentFormComponent form={register.documentForm} onNext={onNext} />}
      {step === 'consumer' && <ConsumerFields form={register.consumerForm} scrollViewRef={scrollView} />}
      {step === 'address' && <AddressFields form={addressStep.form} titleSize="2xl" />}
      {step === 'password' && (
        <RegisterPasswordForm
          form={register.passwordForm}
          hasBiometric={register.hasBiometric}
          onNext={onNext}
        />
      )}
      <Button mt="t2" disabled={!register.canGoOn} loading={register.isBusy} onPress={onNext}>
        {`screen.register.button_${register.isLast ? 'finish' : 'next'}`}
      </Button>
    </Screen>
  );
}
