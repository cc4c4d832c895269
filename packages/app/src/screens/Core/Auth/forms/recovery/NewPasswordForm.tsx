import { useGoBack } from '~/components/kit/BackButton/useGoBack';
import { Button } from '~/components/kit/Button/Button';
import { Container } from '~/components/kit/Container/Container';
import { PasswordField } from '~/components/kit/PasswordField/PasswordField';
import { Text } from '~/components/kit/Text/Text';
import { translate } from '~/i18n/translate';
import { useAuth } from '../../AuthProvider';
import { RecoveryTitle } from './RecoveryTitle';
import { useNewPasswordForm } from './useNewPasswordForm';

const texts = 'common.password_forms';
const spoken = 'accessibility.component.new_password';

/** Takes the new password twice, and logs the customer in with it. */
export function NewPasswordForm() {
  const { checkedUser, selectedRecoveryChannel, onChangeActiveForm } = useAuth();
  const { newPasswordForm, onSubmit, isChangingPassword, isChanged } = useNewPasswordForm();
  const { control, formState, setFocus, trigger } = newPasswordForm;
  const { isDirty, isValid, dirtyFields } = formState;

  const hasConfirmedChannel = checkedUser?.type !== 'EMAIL' || selectedRecoveryChannel !== 'email';
  useGoBack(() =>
    onChangeActiveForm(hasConfirmedChannel ? 'passwordRecoveryConfirmMethodForm' : 'confirmTokenForm'),
  );

  return (
    <>
      <RecoveryTitle mb="t4">screen.auth.new_password_form.title</RecoveryTitle>
      <PasswordField
        control={control}
        name="newPassword"
        editable={!isChanged}
        label={`${texts}.new_password.label`}
        placeholder={translate(`${texts}.new_password.placeholder`)}
        autoComplete="new-password"
        autoFocus
        returnKeyType="next"
        accessibilityLabel={`${spoken}.input`}
        testID="newPasswordFormInput"
        onChangeText={() => dirtyFields.confirmPassword && trigger('confirmPassword')}
        onSubmitEditing={() => setFocus('confirmPassword')}
      />
      <PasswordField
        control={control}
        name="confirmPassword"
        editable={!isChanged}
        label={`${texts}.confirm_password.label`}
        placeholder={translate(`${texts}.confirm_password.placeholder`)}
        autoComplete="new-password"
        returnKeyType="done"
        accessibilityLabel={`${spoken}.input_again`}
        testID="enterAgainNewPasswordFormInput"
        onSubmitEditing={onSubmit}
      />
      <Rules />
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

function Rules() {
  const rules = translate(`${texts}.new_password.rules`).split(';');
  return (
    <Container mb="t5" gap="t1">
      {rules.map((rule, index) => (
        <Text key={rule} raw>
          <Text raw fontWeight="700">
            •
          </Text>
          {` ${rule.trim()}${index < rules.length - 1 ? ';' : ''}`}
        </Text>
      ))}
    </Container>
  );
}
