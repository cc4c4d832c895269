/*
 * Renders the step in which the customer enters the code: the receiver, the code field and a
 * button that requests another code. The hook beside it holds the form state and sends the
 * requests, while the channel, the receiver and the remaining wait come from the auth context. An
 * accepted code leads on to the new password; a refused one stays here with an error on the field.
 */
import { useGoBack } from '~/components/kit/BackButton/useGoBack';
import { Button } from '~/components/kit/Button/Button';
import { ConfirmationCode } from '~/components/kit/ConfirmationCode/ConfirmationCode';
import { Text } from '~/components/kit/Text/Text';
import { textsIn } from '~/i18n/textsIn';
import { translate } from '~/i18n/translate';
import { useAuth } from '../../AuthProvider';
import { CommonHelpInfo } from './CommonHelpInfo';
import { useConfirmTokenForm } from './useConfirmTokenForm';
import { useRecoverySteps } from './useRecoverySteps';

const texts = textsIn('screen.auth.confirm_token_form');

/** Asks for the code that was sent to the customer. The last digit submits it. */
export function ConfirmTokenForm() {
  const { selectedRecoveryChannel: channel, passwordRecoveryInfo, recoveryRetryAfter } = useAuth();
  const { recoveryTokenForm, onFilled, onResendCode, isResendingCode, isValidatingCode } =
    useConfirmTokenForm();
  // Back passes over the form that confirmed the address or number and returns to the choice of
  // channel, or to the form before the recovery if there was no choice.
  useGoBack(useRecoverySteps().backToChoice);

  // no line ends within a phone number
  const receiver = passwordRecoveryInfo[channel]?.replaceAll(' ', '\u00a0');
  // Each channel has its own wait, so a countdown for SMS doesn't block a resend by e-mail. At 0
  // the button is enabled and the number gives way to an empty string; trim() then removes the
  // blank that stood before it.
  const seconds = recoveryRetryAfter[channel];
  return (
    <>
      {receiver && (
        <Text
          role="heading"
          fontSize="md"
          textAlign="center"
          mt="t1"
          mx="t3"
          i18nProps={{ [channel]: receiver }}
        >
          {texts(`${channel}.title`)}
        </Text>
      )}
      <Text fontWeight="500" textAlign="center" mt="t4" mb="t3">
        {texts('subtitle')}
      </Text>
      <ConfirmationCode
        control={recoveryTokenForm.control}
        name="token"
        loading={isValidatingCode}
        onFilled={onFilled}
      />
      <Button
        mt="t4"
        disabled={seconds > 0}
        loading={isResendingCode}
        testID="confirmRecoveryTokenButton"
        onPress={onResendCode}
      >
        {translate(texts('button_label'), { time: seconds || '' }).trim()}
      </Button>
      <CommonHelpInfo />
    </>
  );
}
