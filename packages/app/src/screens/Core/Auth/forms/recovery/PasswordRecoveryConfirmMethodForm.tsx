/*
 * Renders the step that makes the customer prove knowledge of the account's e-mail address or
 * phone number before a code is sent. The selected channel decides the texts, the hint, the
 * keyboard and which field of the form is shown. Submitting goes through the hook, which requests
 * the code and moves on, or puts an error on the field. The link below the button switches to the
 * other channel, or to the store's contacts if there is none.
 */
import { useGoBack } from '~/components/kit/BackButton/useGoBack';
import { Button } from '~/components/kit/Button/Button';
import { Input } from '~/components/kit/Input/Input';
import { Text } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import { textsIn } from '~/i18n/textsIn';
import { translate } from '~/i18n/translate';
import { useAuth } from '../../AuthProvider';
import { CommonHelpInfo } from './CommonHelpInfo';
import { RecoveryTitle } from './RecoveryTitle';
import { usePasswordRecoveryConfirmMethodForm } from './usePasswordRecoveryConfirmMethodForm';
import { useRecoverySteps } from './useRecoverySteps';

const spoken = textsIn('accessibility.component.forget_password.recovery_methods');

/** Asks for the full e-mail address or phone number, of which a part is shown, and has the code sent there. */
export function PasswordRecoveryConfirmMethodForm() {
  const { selectedRecoveryChannel: channel, checkedUser } = useAuth();
  const { confirmChannelForm, onSubmit, isValidating, toggleConfirmRecoveryChannel } =
    usePasswordRecoveryConfirmMethodForm();
  // Both flags are read in each render so that react-hook-form reports changes of either; the
  // button stays disabled until something valid has been entered.
  const { isDirty, isValid } = confirmChannelForm.formState;
  // Without a choice of channels, going back to the choice would only skip forward to this form
  // again; backToChoice therefore leaves the recovery in that case.
  useGoBack(useRecoverySteps().backToChoice);

  const form = textsIn('screen.auth.password_recovery_confirm_method_form');
  // The channel is part of the text key: for 'sms', the title is looked up under
  // password_recovery_confirm_method_form.sms.title. The label of the button is shared by both
  // channels and so comes from the level above.
  const texts = textsIn(form(channel));
  const isEmail = channel === 'email';
  // The key on the input matters when the link switches the channel while this form stays open:
  // React then mounts a new input, so autoFocus works again and the phone mask isn't carried over
  // to the e-mail field.
  return (
    <>
      <RecoveryTitle>{texts('title')}</RecoveryTitle>
      <Text raw fontSize="md" fontWeight="700" textAlign="center" mt="t1" mb="t5">
        {isEmail ? checkedUser?.hashedConsumerEmail : checkedUser?.hashedConsumerPhone}
      </Text>
      <Input
        key={channel}
        control={confirmChannelForm.control}
        name={channel}
        label={texts('label')}
        placeholder={translate(texts('placeholder'))}
        {...(isEmail ? { autoComplete: 'email' } : { mask: 'PHONE', keyboardType: 'number-pad' })}
        autoFocus
        autoCapitalize="none"
        returnKeyType="go"
        accessibilityLabel={spoken('input')}
        testID="recoveyMethodInput"
        onSubmitEditing={onSubmit}
      />
      <Button
        disabled={!isDirty || !isValid}
        loading={isValidating}
        testID="recoveyMethodButton"
        onPress={onSubmit}
      >
        {form('button_label')}
      </Button>
      <Touchable
        alignSelf="center"
        mt="t4"
        busy={isValidating}
        accessibilityLabel={texts('action_link')}
        testID="recoveryMethodIncorrect"
        onPress={toggleConfirmRecoveryChannel}
      >
        <Text color="info.color" textAlign="center" textDecoration="underline">
          {texts('action_link')}
        </Text>
      </Touchable>
      <CommonHelpInfo />
    </>
  );
}
