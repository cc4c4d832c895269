/*
 * Shows the first step of the login: a field for the login name, a button that has it looked up
 * and, if the phone has a login stored, a second button for biometry. The input and both ways of
 * logging in come from useUsernameForm. They share one busy state, so while either is running both
 * buttons show it.
 */
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { useGoBack } from '~/components/kit/BackButton/useGoBack';
import { Button } from '~/components/kit/Button/Button';
import { Input } from '~/components/kit/Input/Input';
import { Separator } from '~/components/kit/Separator/Separator';
import { Text } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import { useNavigator } from '~/navigation/useNavigator';
import { textsIn } from '~/i18n/textsIn';
import { translate } from '~/i18n/translate';
import { radius } from '~/theme/tokens';
import { useAuth } from '../../AuthProvider';
import { useUsernameForm } from './useUsernameForm';

/**
 * Returns the key and not the text, which is why the placeholder below passes through translate.
 */
const texts = textsIn('screen.auth.username_form');
const spoken = textsIn('accessibility.screen.auth.components.username_form');

/** Asks for the CPF, CNPJ or e-mail with which the customer logs in. */
export function UsernameForm() {
  // Chooses between two messages: the key is login_message, or login_message_redirecting if the
  // login was opened with that parameter.
  const { redirecting } = useAuth();
  const { usernameForm, onSubmit, isValidating, hasBiometric, isFingerPrint, onLoginWithBiometric } =
    useUsernameForm();
  // This is the first step, so back leaves the login for the screen before it.
  useGoBack(useNavigator().back);
  return (
    <>
      <Text fontSize="md" textAlign="center" mt="t1" mx="t3" mb="t5">
        {texts(`login_message${redirecting ? '_redirecting' : ''}`)}
      </Text>
      <Input
        control={usernameForm.control}
        name="username"
        label={texts('username_label')}
        placeholder={translate(texts('username_placeholder'))}
        mask="USERNAME"
        autoCapitalize="none"
        returnKeyType="go"
        accessibilityLabel={spoken('username_input')}
        testID="loginInputUsernameForm"
        onSubmitEditing={onSubmit}
      />
      <Button
        disabled={!usernameForm.formState.isValid}
        loading={isValidating}
        testID="loginButtonUsernameForm"
        onPress={onSubmit}
      >
        {texts('button_label')}
      </Button>
      {hasBiometric && (
        <QuickLogin busy={isValidating} isFingerPrint={isFingerPrint} onPress={onLoginWithBiometric} />
      )}
    </>
  );
}

type QuickLoginProps = { busy: boolean; isFingerPrint: boolean; onPress: () => void };

/**
 * Repeats by hand the login that starts by itself when the form opens, for instance after a
 * cancelled prompt. Any biometry other than a fingerprint gets the face icon.
 */
function QuickLogin({ busy, isFingerPrint, onPress }: QuickLoginProps) {
  return (
    <>
      <Separator my="t5" />
      <Touchable
        flexDirection="row"
        alignItems="center"
        justifyContent="center"
        height={37}
        borderWidth={1}
        borderColor="gray.500"
        borderRadius={radius.control}
        busy={busy}
        accessibilityLabel="screen.auth.login_biometric"
        testID="loginBiometric"
        onPress={onPress}
      >
        {isFingerPrint ? (
          <AwesomeIcon icon="fingerprint" size="lg" />
        ) : (
          <AwesomeIcon icon="face-smile" type="regular" size="lg" />
        )}
        <Text fontSize="md" fontWeight="500" ml="t2">
          screen.auth.login_biometric
        </Text>
      </Touchable>
    </>
  );
}
