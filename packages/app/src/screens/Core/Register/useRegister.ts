/*
 * Runs the registration as a row of forms and decides what going on and going back do at each.
 * Going on validates the form of the step on show; the password step then submits the consumer and
 * address forms once more and creates the account from all the values. Waiting work holds the
 * function from watchStep, so that an answer that comes after the customer has left the step
 * neither moves the position nor shows a message through tell.
 */
import { valibotResolver } from '@hookform/resolvers/valibot';
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import type { AddressFormValues } from '~/components/address/AddressForm/addressValues';
import { useConsumerForm } from '~/components/account/ConsumerForm/useConsumerForm';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useApp } from '~/contexts/app/AppProvider';
import { hasClub, hasShop } from '~/contexts/app/appType';
import { useBiometric } from '~/hooks/useBiometric';
import { useFreshMessages } from '~/hooks/useFreshMessages';
import { translate } from '~/i18n/translate';
import { legalConsumerDataParser, naturalConsumerDataParser } from '~/rules/personInput';
import type { Person } from '~/rules/personSchema';
import { usernameType } from '~/rules/usernameType';
import { normalizeUsername } from '~/utils/text';
import { passwordDefaultValues, passwordValidation } from './registerPasswordSchema';
import { placeFailure, useAddressStep } from './useAddressStep';
import { useCreateAccount } from './useCreateAccount';
import { useDocumentForm } from './useDocumentForm';
import { useStepPosition } from './useStepPosition';

interface RegisterOptions {
  /** The new login name: an e-mail address, or the digits of a CPF or CNPJ. */
  username?: string;
  /** Runs when the customer goes back from the first step. */
  onLeave: () => void;
  onCreated: Parameters<typeof useCreateAccount>[0];
}

/**
 * The steps of the registration. All their forms live here, above the screen's frame, so that neither a step back nor
 * the offline notice loses what was typed.
 */
export function useRegister({ username = '', onLeave, onCreated }: RegisterOptions) {
  const { configuration } = useApp();
  const { showSnackbar } = useSnackBar();
  const { supportBiometric, saveCredential, deleteCredential } = useBiometric();
  const { logInIfCreated, createAccount } = useCreateAccount(onCreated);
  const { position, show, watchStep } = useStepPosition();

  const email = usernameType(username) === 'EMAIL' ? username : undefined;
  const [givenDocument, setGivenDocument] = useState('');
  // With an e-mail as user name the document stays empty until the document step is submitted.
  // Otherwise the user name is the document.
  const document = email === undefined ? username : givenDocument;

  const documentForm = useDocumentForm();
  const consumerForm = useConsumerForm({ document, email, emailIsDisabled: email !== undefined });
  const addressStep = useAddressStep();
  const passwordForm = useForm({
    resolver: valibotResolver(
      passwordValidation({ club: hasClub(configuration), ecommerce: hasShop(configuration) }),
    ),
    mode: 'all',
    criteriaMode: 'all',
    defaultValues: passwordDefaultValues,
  });

  // react-hook-form tells a component only about the parts of formState it reads, so reading them
  // here keeps the button up to date.
  const { isValid: isPasswordValid, isSubmitting: isFinishing } = passwordForm.formState;

  // The order of these keys is the order of the steps.
  const stepForms = {
    document: documentForm,
    consumer: consumerForm,
    address: addressStep.form,
    password: { isValid: isPasswordValid, isSubmitting: isFinishing },
  };
  type Step = keyof typeof stepForms;
  const [first, ...others] = Object.keys(stepForms) as Step[];
  // An e-mail gives four steps: document, consumer, address, password. With a CPF or CNPJ the
  // first is dropped and position 0 is the consumer step.
  const steps = email === undefined ? others : [first, ...others];
  const step = steps[position];
  const { isValid, isSubmitting } = stepForms[step];

  /** Stores the login for fingerprint or face, if wanted. Returns false if the customer has refused the prompt. */
  async function remember(password: string, isWanted: boolean): Promise<boolean> {
    // True means that the registration may go on, not that something was stored.
    if (!supportBiometric) return true;
    if (isWanted) {
      const credential = { username: email ?? normalizeUsername(document), password };
      return saveCredential(credential, translate('component.biometric.register'));
    }
    // Without the customer's wish, a login stored earlier is removed as well.
    await deleteCredential();
    return true;
  }

  const accountOf = (person: Person, address: AddressFormValues, password: string) => {
    // Both parsers take the same arguments after the person, in this order.
    const rest = [address, { password }, addressStep.pointOf(address)] as const;
    return 'cnpj' in person
      ? legalConsumerDataParser(person, ...rest)
      : naturalConsumerDataParser(person, ...rest);
  };

  const onNext = useFreshMessages(async () => {
    // The step's own fields can call onNext too, without the button that shows it is busy.
    if (isSubmitting) return;
    // Taken before anything is awaited, so that it stands for the visit in which the customer
    // pressed.
    const isAwaited = watchStep();
    const goOn = () => {
      // Can run long after the press: on the address step it may wait until the customer confirms
      // the point on the map. The position is the one at the press, so step 1 leads to 2 and a
      // second call can't skip a step.
      if (isAwaited()) show(position + 1);
    };
    const tell = (text: string) => {
      if (isAwaited()) showSnackbar(translate(text), 'danger');
    };
    const tellInvalid = () => tell('errors.invalid_form');

    // handleSubmit only wraps the functions here. Just the one for the current step is called, at
    // the end.
    const submit: Record<Step, () => Promise<unknown>> = {
      document: documentForm.handleSubmit((typed) => {
        // Stored along with the move, so that the consumer form knows the document when its step
        // shows.
        if (isAwaited()) setGivenDocument(typed);
        goOn();
      }),
      consumer: consumerForm.handleSubmit(goOn, tellInvalid),
      address: addressStep.form.handleSubmit((address) =>
        addressStep.confirmPlace(address, isAwaited, goOn).catch(() => tell(placeFailure)),
      ),
      password: passwordForm.handleSubmit(async ({ password, useBiometric: isWanted }) => {
        // Comes before the account is created, so a refused prompt leaves the customer on this
        // step with nothing sent.
        if (!(await remember(password, isWanted))) return;
        // After an attempt whose answer got lost, the account may exist under this name. Then this
        // logs in and no second one is requested.
        if (await logInIfCreated(normalizeUsername(document), password)) return;
        // read only now, because the customer may have changed the forms meanwhile
        const create = (person: Person) =>
          addressStep.form.handleSubmit((address) =>
            isAwaited() ? createAccount(accountOf(person, address, password)) : undefined,
          )();
        // Validates the consumer form again, then create does the same with the address, and only
        // if both pass is the account requested.
        await consumerForm.handleSubmit(create, () => {
          // somebody else has taken the e-mail meanwhile
          tellInvalid();
          // Looked up by name because the index differs: 1 after a document step, 0 without one.
          if (isAwaited()) show(steps.indexOf('consumer'));
        })();
      }),
    };
    await submit[step]();
  });

  return {
    step,
    position,
    stepCount: steps.length,
    isLast: position === steps.length - 1,
    canGoOn: isValid,
    isBusy: isSubmitting,
    onNext,
    /** Goes to the first step. The forms keep what was typed. */
    start: () => show(0),
    // An open map is closed first, so one press doesn't both close it and leave the address step.
    onBack() {
      if (addressStep.isMapOpen) addressStep.closeMap();
      else if (position > 0) show(position - 1);
      else onLeave();
    },

    documentForm,
    consumerForm,
    addressStep,
    passwordForm,
    hasBiometric: Boolean(supportBiometric),
  };
}
