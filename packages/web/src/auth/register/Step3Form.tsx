/*
 * Draws the last sign-up step on top of `passwordForm`, which belongs to the registration in
 * `WebAuthProvider`. The password fields and the checkbox write into that one form, and Enter goes
 * on through the same `onNext` as the button in `RegisterSteps`. The checkbox appears only once
 * the terms are there, so nobody can agree to terms that couldn't be shown; until then a retry
 * takes its place.
 */
import { useController } from 'react-hook-form';
import { NewPasswordFields } from '~/components/account/NewPassword/NewPasswordFields';
import { PasswordRules } from '~/components/account/NewPassword/PasswordRules';
import { Checkbox } from '~/components/kit/Checkbox/Checkbox';
import { Container } from '~/components/kit/Container/Container';
import { TryAgain } from '~/components/kit/NegativeScreen/TryAgain';
import { Spinner } from '~/components/kit/Spinner/Spinner';
import { Text, textOf } from '~/components/kit/Text/Text';
import { useApp } from '~/contexts/app/AppProvider';
import { useOneAtATime } from '~/hooks/useOneAtATime';
import { textsIn } from '~/i18n/textsIn';
import { translate } from '~/i18n/translate';
import { useWebAuth } from '../WebAuthProvider';
import { TermsBox } from './TermsBox';

const texts = textsIn('component.web.forms.auth.register.step3');

/** Asks for a password and for the agreement to the terms. */
export function Step3Form() {
  const { passwordForm, onNext } = useWebAuth().registration;
  const { control, setValue } = passwordForm;
  // Only `undefined` means that the terms are still missing; any other value shows the box and the
  // checkbox.
  const areTermsMissing = useApp().loyaltyTerms === undefined;
  // The shop's field stands for both agreements: its value drives the checkbox and its error the
  // message below.
  const { field, fieldState } = useController({ control, name: 'agreeToTermsEcommerce' });

  /** One checkbox accepts the terms of the club and of the shop. */
  function toggleAcceptTerms() {
    const accepts = !field.value;
    // Set first and without validation, so that both values already agree when the next line
    // validates. From `false`, one press makes both `true`; the next press makes both `false`
    // again.
    setValue('agreeToTermsClub', accepts);
    // Setting a value in code neither validates the field nor marks it as touched unless asked to,
    // so both are requested here.
    setValue('agreeToTermsEcommerce', accepts, { shouldValidate: true, shouldTouch: true });
  }

  return (
    <>
      <NewPasswordFields
        form={passwordForm}
        first={{
          name: 'password',
          label: texts('password_field.label'),
          placeholder: translate(texts('password_field.placeholder')),
          testID: 'registerStep3InputPasswordForm',
        }}
        second={{
          name: 'passwordConfirmation',
          label: texts('confirm_password_field.label'),
          placeholder: translate(texts('confirm_password_field.placeholder')),
          testID: 'registerStep3InputConfirmPasswordForm',
        }}
        onSubmit={onNext}
      />
      <PasswordRules />
      <h2>{textOf(texts('loyalty_terms.title'))}</h2>
      {areTermsMissing ? (
        <MissingTerms />
      ) : (
        <>
          <TermsBox />
          <Checkbox
            control={control}
            name="agreeToTermsEcommerce"
            label={texts('accept_terms_field.label')}
            testID="registerStep3CheckboxAcceptTermsForm"
            onPress={toggleAcceptTerms}
          />
        </>
      )}
      <Container aria-live="polite">
        {fieldState.error && (
          <Text fontWeight="500" color="danger.color" mt="t1">
            {texts('accept_terms_field.validation.required')}
          </Text>
        )}
      </Container>
    </>
  );
}

/** Takes the place of the checkbox while the terms couldn't be loaded. */
function MissingTerms() {
  const { askForTerms } = useApp();
  // A failed request is only logged; the spinner then gives way to the retry button. If the
  // context offers no `askForTerms`, the whole chain is skipped and nothing is thrown.
  const [tryAgain, isAsking] = useOneAtATime(async () => void (await askForTerms?.().catch(console.warn)));
  return isAsking ? <Spinner size="large" /> : <TryAgain onPress={() => void tryAgain()} />;
}
