/*
 * Shows the sign-up form for the current step, under an indicator of three positions. The state of
 * all steps lives in `registration`, which `WebAuthProvider` holds, so it outlasts this component
 * when the customer returns to the login name. One button serves every form: `canGoOn` enables it
 * and `onNext` decides what follows. While the map is open it takes the place of the form and that
 * button, and brings its own confirmation.
 */
import { useEffect, useRef } from 'react';
import { ConsumerFields } from '~/components/account/ConsumerForm/ConsumerFields';
import { AddressFields } from '~/components/address/AddressForm/AddressFields';
import { Button } from '~/components/kit/Button/Button';
import { StepIndicator } from '~/components/kit/StepIndicator/StepIndicator';
import { textOf } from '~/components/kit/Text/Text';
import { textsIn } from '~/i18n/textsIn';
import { Form } from '../Form';
import { useWebAuth } from '../WebAuthProvider';
import { ConfirmAddressMap } from './ConfirmAddressMap';
import { CpfOrCnpjForm } from './CpfOrCnpjForm';
import { Step3Form } from './Step3Form';

const texts = textsIn('component.web.forms.auth.register');

/** The step that the indicator shows for each form. Document and personal data are both part of the first step. */
const positions = { document: 0, consumer: 0, address: 1, password: 2 };

/** Leads a new customer to an account, in three steps. */
export function RegisterSteps() {
  const { registration, onChangeActiveAuthForm } = useWebAuth();
  const { step, addressStep, onNext } = registration;
  // The map belongs to the address step, so its flag counts only there and can't hide the form of
  // another step.
  const isMapOpen = step === 'address' && addressStep.isMapOpen;

  const top = useRef<HTMLDivElement>(null);
  // Forms differ in height, so a change could leave the customer in the middle of the next one.
  // With `nearest` the page stays put if the indicator is already in view. The map counts as a
  // change too, although `step` remains `address`.
  useEffect(() => void top.current?.scrollIntoView({ block: 'nearest' }), [step, isMapOpen]);

  // The way back to the login is offered at position 0 only, so for `document` and `consumer`, but
  // no longer for `address` (1) or `password` (2).
  return (
    <>
      <div ref={top} style={{ scrollMarginTop: 24 }}>
        <StepIndicator
          mb={32}
          aria-label={textOf(texts('title'))}
          currentPosition={positions[step]}
          stepCount={3}
          labels={[1, 2, 3].map((number) => textOf(texts(`step${number}.title`)))}
        />
      </div>
      {isMapOpen ? (
        <ConfirmAddressMap {...addressStep} />
      ) : (
        <Form>
          {step === 'document' && <CpfOrCnpjForm />}
          {step === 'consumer' && <ConsumerFields form={registration.consumerForm} showTitle={false} />}
          {step === 'address' && <AddressFields form={addressStep.form} titleSize={null} />}
          {step === 'password' && <Step3Form />}
          <Button mt="t5" disabled={!registration.canGoOn} loading={registration.isBusy} onPress={onNext}>
            {texts(`${registration.isLast ? 'step3' : 'step2'}.button.label`)}
          </Button>
        </Form>
      )}
      {positions[step] === 0 && (
        <p className="login-instead">
          {textOf(texts('step1.already_registration.label'))}{' '}
          <button
            type="button"
            data-testid="registerStep1ButtonAlreadyRegistration"
            onClick={() => onChangeActiveAuthForm('username')}
          >
            {textOf(texts('step1.already_registration.link'))}
          </button>
        </p>
      )}
    </>
  );
}
