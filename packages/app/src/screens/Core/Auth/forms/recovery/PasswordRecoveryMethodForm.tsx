/*
 * Lets the customer pick the channel for the code, or moves on by itself when there is nothing to
 * pick. The auth context tells which channels are possible, and the recovery steps select the
 * channel and open the next form. The same screen serves customers who forgot their password and
 * those who have none yet; only the texts differ. While it skips itself it renders nothing.
 */
import { useEffectEvent, useLayoutEffect } from 'react';
import { useGoBack } from '~/components/kit/BackButton/useGoBack';
import { Button } from '~/components/kit/Button/Button';
import { Container } from '~/components/kit/Container/Container';
import { Separator } from '~/components/kit/Separator/Separator';
import { Text } from '~/components/kit/Text/Text';
import { textsIn } from '~/i18n/textsIn';
import { translate } from '~/i18n/translate';
import { useAuth } from '../../AuthProvider';
import { RecoveryTitle } from './RecoveryTitle';
import { useRecoverySteps } from './useRecoverySteps';

const texts = textsIn('screen.auth.password_recovery_method_form');

/** Asks whether the code shall come by e-mail or SMS. Skips itself if only one of them is possible. */
export function PasswordRecoveryMethodForm() {
  const {
    checkedUser,
    availableRecoveryChannels,
    onChangeActiveForm,
    canRecoveryPasswordByEmail,
    canRecoveryPasswordBySms,
  } = useAuth();
  const { hasChoice, onRecoveryByEmail, onRecoveryBySms, leaveRecovery } = useRecoverySteps();
  useGoBack(leaveRecovery);

  // As an effect event it reads the latest flags and steps without making them dependencies, so
  // that new function identities from a render don't trigger another skip.
  const skip = useEffectEvent(() => {
    if (hasChoice) return;
    // If only a phone is possible, the first test fails and onRecoveryBySms selects 'sms' and
    // opens the form that asks for the number. With neither channel, the store's contacts are the
    // remaining way.
    if (canRecoveryPasswordByEmail) onRecoveryByEmail();
    else if (canRecoveryPasswordBySms) onRecoveryBySms();
    else onChangeActiveForm('storeContacts');
  });
  // A layout effect runs before the screen is painted, so the customer doesn't see this step flash
  // by. It runs again when the user or the available channels change, as the decision depends on
  // both.
  useLayoutEffect(() => skip(), [checkedUser, availableRecoveryChannels]);

  // Covers the render before the skip takes effect, and guarantees a user for the code below.
  if (!checkedUser || !hasChoice) return null;
  const isRegisterPassword = !checkedUser.consumerHasPassword;
  return (
    <>
      <RecoveryTitle>{texts(`${isRegisterPassword ? 'register' : 'forgot'}_password.title`)}</RecoveryTitle>
      {isRegisterPassword && (
        <Text fontSize="md" textAlign="center" mt="t2">
          {texts('register_password.subtitle')}
        </Text>
      )}
      <Container borderWidth={1} borderColor="gray.300" borderRadius={8} mt={24} py={16}>
        <Channel
          name="email"
          receiver={checkedUser.hashedConsumerEmail}
          testID="recoveryPasswordByEmail"
          onPress={onRecoveryByEmail}
        />
        <Separator my="t4" />
        <Channel
          name="sms"
          receiver={checkedUser.hashedConsumerPhone}
          testID="recoveryPasswordBySms"
          onPress={onRecoveryBySms}
        />
      </Container>
    </>
  );
}

/**
 * What one of the two choices needs in order to show its receiver and start its step.
 */
interface ChannelProps {
  /**
   * Also the first part of the text keys, as in email.label and email.button_label.
   */
  name: 'email' | 'sms';
  /** The e-mail address or phone number, partly hidden by the gateway. */
  receiver: string | null;
  testID: string;
  onPress: () => void;
}

/**
 * A null receiver leaves the bold part empty. Blanks within the receiver become non-breaking, so
 * that a phone number isn't split between two lines.
 */
const Channel = ({ name, receiver, testID, onPress }: ChannelProps) => (
  <Container px="t4" gap="t3">
    <Text raw textAlign="center">
      {translate(texts(`${name}.label`))}{' '}
      <Text raw fontWeight="700">
        {receiver?.replaceAll(' ', '\u00a0')}
      </Text>
    </Text>
    <Button testID={testID} onPress={onPress}>
      {texts(`${name}.button_label`)}
    </Button>
  </Container>
);
