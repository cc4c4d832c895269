/*
 * Shows the password step of the login: the field, a box for storing the login on phones that
 * support biometry, the link to the recovery and the button. The state of the fields and the
 * submission come from usePasswordForm, and moving between forms goes through useAuth. The
 * keyboard's key and the button call the same onSubmit, so both pass the same validation and the
 * same guard against a second login.
 */
import { useGoBack } from '~/components/kit/BackButton/useGoBack';
import { Button } from '~/components/kit/Button/Button';
import { Checkbox } from '~/components/kit/Checkbox/Checkbox';
import { PasswordField } from '~/components/kit/PasswordField/PasswordField';
import { Text } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import { textsIn } from '~/i18n/textsIn';
import { translate } from '~/i18n/translate';
import { useAuth } from '../../AuthProvider';
import { usePasswordForm } from './usePasswordForm';

/**
 * Gives translation keys and not finished texts; Text and Button translate the keys they receive.
 */
const texts = textsIn('screen.auth.password_form');
const spoken = textsIn('accessibility.screen.auth.components.password_form');

/** Asks for the customer's password. */
export function PasswordForm() {
  const { onChangeActiveForm } = useAuth();
  const { passwordForm, onSubmit, validatedUsername, isLoggingIn, hasBiometric } = usePasswordForm();
  // Back leads to the first form and not out of the login. The checked name stays in the provider,
  // so that form can fill it in again.
  useGoBack(() => onChangeActiveForm('usernameForm'));
  return (
    <>
      <Text fontSize="md" textAlign="center" mt="t1" mb="t5" i18nProps={{ username: validatedUsername }}>
        {texts('username_found_prefix')}
      </Text>
      <PasswordField
        control={passwordForm.control}
        name="password"
        label="common.password_forms.password.label"
        placeholder={translate('common.password_forms.password.placeholder')}
        autoComplete="current-password"
        autoFocus
        returnKeyType="done"
        accessibilityLabel={spoken('password_input')}
        testID="loginInputPasswordForm"
        onSubmitEditing={onSubmit}
      />
      {hasBiometric && (
        <Checkbox
          control={passwordForm.control}
          name="useBiometric"
          label="common.use_biometric"
          ContainerProps={{ mb: 't4' }}
        />
      )}
      <ForgotPassword />
      <Button
        disabled={!passwordForm.formState.isValid}
        loading={isLoggingIn}
        testID="loginButtonPasswordForm"
        onPress={onSubmit}
      >
        {texts('login_button')}
      </Button>
    </>
  );
}

/**
 * Has no navigation of its own: the request opens the form with the channels once they have
 * arrived. Until then isCheckingConsumer keeps the link busy.
 */
function ForgotPassword() {
  const { getPasswordRecoveryChannels, isCheckingConsumer } = useAuth();
  return (
    <Touchable
      alignSelf="flex-end"
      mb="t5"
      busy={isCheckingConsumer}
      accessibilityLabel={null}
      testID="forgotPasswordButton"
      onPress={getPasswordRecoveryChannels}
    >
      <Text fontSize="sm" textDecoration="underline">
        {texts('forgot_password_button')}
      </Text>
    </Touchable>
  );
}
