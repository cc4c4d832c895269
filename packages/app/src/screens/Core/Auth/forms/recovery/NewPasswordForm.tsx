/*
 * Renders the last step of the recovery: two password fields, the password rules and one button
 * that both saves and logs in. The hook beside it owns the form, the requests and the flag that
 * tells whether the password has been changed. The auth context supplies the user and the channel,
 * from which this form works out where back leads.
 */
import { NewPasswordFields } from '~/components/account/NewPassword/NewPasswordFields';
import { PasswordRules } from '~/components/account/NewPassword/PasswordRules';
import { useGoBack } from '~/components/kit/BackButton/useGoBack';
import { Button } from '~/components/kit/Button/Button';
import { textsIn } from '~/i18n/textsIn';
import { translate } from '~/i18n/translate';
import { useAuth } from '../../AuthProvider';
import { RecoveryTitle } from './RecoveryTitle';
import { useNewPasswordForm } from './useNewPasswordForm';

const texts = textsIn('common.password_forms');
const spoken = textsIn('accessibility.component.new_password');

/** Asks for the new password twice, and logs the customer in with it. */
export function NewPasswordForm() {
  const { checkedUser, selectedRecoveryChannel, onChangeActiveForm } = useAuth();
  // Once isChanged is true both fields are locked, because a repeated submit then only logs in and
  // has to send the very password that was saved. The button remains usable for that repeat.
  const { newPasswordForm, onSubmit, isChangingPassword, isChanged } = useNewPasswordForm();
  // Both are read here on purpose: react-hook-form tracks which parts of formState a render reads,
  // and the condition on the button would skip isValid while the form is still untouched.
  const { isDirty, isValid } = newPasswordForm.formState;

  // Mirrors the shortcut in onRecoveryByEmail. For a user of type 'EMAIL' with the channel 'email'
  // this is false, as the address was never asked for, and back leads to the code. The same user
  // with the channel 'sms' has confirmed a number, so back leads to that form.
  const hasConfirmedChannel = checkedUser?.type !== 'EMAIL' || selectedRecoveryChannel !== 'email';
  useGoBack(() =>
    onChangeActiveForm(hasConfirmedChannel ? 'passwordRecoveryConfirmMethodForm' : 'confirmTokenForm'),
  );

  return (
    <>
      <RecoveryTitle mb="t4">screen.auth.new_password_form.title</RecoveryTitle>
      <NewPasswordFields
        form={newPasswordForm}
        first={{
          name: 'newPassword',
          editable: !isChanged,
          label: texts('new_password.label'),
          placeholder: translate(texts('new_password.placeholder')),
          autoFocus: true,
          accessibilityLabel: spoken('input'),
          testID: 'newPasswordFormInput',
        }}
        second={{
          name: 'confirmPassword',
          editable: !isChanged,
          label: texts('confirm_password.label'),
          placeholder: translate(texts('confirm_password.placeholder')),
          accessibilityLabel: spoken('input_again'),
          testID: 'enterAgainNewPasswordFormInput',
        }}
        onSubmit={onSubmit}
      />
      <PasswordRules />
      <Button
        disabled={!isDirty || !isValid}
        loading={isChangingPassword}
        testID="confirmNewPasswordFormButton"
        onPress={onSubmit}
      >
        screen.auth.new_password_form.button_label
      </Button>
    </>
  );
}
