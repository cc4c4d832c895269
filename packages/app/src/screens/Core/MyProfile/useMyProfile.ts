/*
 * Supplies the profile form and the handler that saves it. onSave runs through the form's own
 * validation, sends the changes with updateConsumer, reports the outcome in a snackbar and then
 * leaves through useAfterSaving. A failure ends after its message, so the form keeps what was
 * typed.
 */
import { errorMessage } from '~/client/errorMessage';
import { graphQLErrors } from '~/client/graphQLErrors';
import { useConsumerForm } from '~/components/account/ConsumerForm/useConsumerForm';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useFreshMessages } from '~/hooks/useFreshMessages';
import { useIsShown } from '~/hooks/useIsShown';
import { translate } from '~/i18n/translate';
import { legalProfileDataParser, naturalProfileDataParser } from '~/rules/personInput';
import type { Person } from '~/rules/personSchema';
import { useAfterSaving } from './useAfterSaving';

/**
 * Tests for the key and not its value: a person with a cnpj key counts as a company even if it is
 * empty.
 */
const inputOf = (person: Person) =>
  'cnpj' in person ? legalProfileDataParser(person) : naturalProfileDataParser(person);

/**
 * Matches part of the message, in any case, so "Another user has this e-mail" would count as well.
 */
const isEmailTaken = (error: unknown) =>
  graphQLErrors(error).some(({ message }) => /another user/i.test(message));

export function useMyProfile() {
  const { consumerData, updateConsumer } = useConsumer();
  const { showSnackbar } = useSnackBar();
  const form = useConsumerForm();
  const isShown = useIsShown();
  const leave = useAfterSaving();

  const onSave = useFreshMessages(
    form.handleSubmit(async (person) => {
      const { email } = person;
      try {
        // The e-mail is added only if it differs from the saved one; otherwise the spread of false
        // adds nothing.
        await updateConsumer({ ...inputOf(person), ...(email !== consumerData?.email && { email }) });
      } catch (error) {
        const taken = 'screen.register.legal_person_validation.email_unique';
        return showSnackbar(isEmailTaken(error) ? translate(taken) : errorMessage(error), 'danger');
      }
      showSnackbar(translate('screen.my_profile.success_save_msg'), 'success');
      // Customers may have moved on while the request ran. They still get the message, but leave()
      // would navigate away from wherever they are now.
      if (!isShown()) return;
      form.showSaved();
      leave();
    }),
  );

  return { form, onSave };
}
