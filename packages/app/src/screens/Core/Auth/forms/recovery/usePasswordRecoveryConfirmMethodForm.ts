/*
 * Checks the typed contact by asking the gateway to send a code to it, so there is no separate
 * request for the check. The schema follows the selected channel, and the submit picks the
 * matching request from the auth context. Success moves on to the code form. A contact that
 * doesn't belong to the account becomes an error on the field, while other failures are only
 * reported, so that the customer can send the same text again.
 */
import { valibotResolver } from '@hookform/resolvers/valibot';
import { useForm } from 'react-hook-form';
import { exceptionNames, graphQLErrors } from '~/client/graphQLErrors';
import { useOneAtATime } from '~/hooks/useOneAtATime';
import { useAuth } from '../../AuthProvider';
import { confirmChannelSchema } from './confirmChannelSchema';
import { useRecoverySteps } from './useRecoverySteps';

/** Whether the gateway refused because the address or number doesn't belong to the account. */
const isWrongContact = (error: unknown) =>
  exceptionNames(error).includes('ConsumerNotFoundError') ||
  graphQLErrors(error).some(({ message }) => message === 'Consumer not found');

export function usePasswordRecoveryConfirmMethodForm() {
  const {
    selectedRecoveryChannel: channel,
    onChangeActiveForm,
    goOn,
    tellFailure,
    requestCodeByEmail,
    requestCodeBySms,
    canRecoveryPasswordByEmail,
    canRecoveryPasswordBySms,
  } = useAuth();
  const { onRecoveryByEmail, onRecoveryBySms } = useRecoverySteps();
  // One form serves both channels. Both fields need a string as default, because the schema
  // expects one even for the channel that isn't chosen.
  const confirmChannelForm = useForm({
    resolver: valibotResolver(confirmChannelSchema(channel)),
    mode: 'onChange',
    defaultValues: { email: '', sms: '' },
  });
  const { handleSubmit, setError, reset } = confirmChannelForm;

  const [onSubmit, isValidating] = useOneAtATime(
    handleSubmit(async ({ email, sms }) => {
      try {
        await (channel === 'email' ? requestCodeByEmail(email) : requestCodeBySms(sms));
        goOn('confirmTokenForm');
      } catch (error) {
        // The channel selects the text: for 'sms' the key ends in sms.does_not_match. The error is
        // set on the field of the same name.
        const message = `screen.auth.password_recovery_confirm_method_form.validation.${channel}.does_not_match`;
        if (isWrongContact(error)) setError(channel, { message }, { shouldFocus: true });
        else tellFailure();
      }
    }),
  );

  return {
    confirmChannelForm,
    onSubmit,
    isValidating,
    toggleConfirmRecoveryChannel() {
      // Removes the typed text and its error before the switch, so that neither reappears if the
      // customer returns to this channel.
      reset();
      // From 'sms' the way leads to e-mail if that is possible, and from 'email' to SMS. An
      // account with a phone alone has no second channel and ends at the store's contacts.
      if (channel === 'sms' && canRecoveryPasswordByEmail) onRecoveryByEmail();
      else if (channel === 'email' && canRecoveryPasswordBySms) onRecoveryBySms();
      else onChangeActiveForm('storeContacts');
    },
  };
}
