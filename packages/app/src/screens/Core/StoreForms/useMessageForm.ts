/*
 * Holds the state of the message form and sends it. The customer's record supplies the first
 * values, tells the schema which fields to leave unchecked, and fills the form again when it
 * arrives late. A valid submit becomes one mutation, whose outcome is told in a snackbar.
 */
import { valibotResolver } from '@hookform/resolvers/valibot';
import { useEffect, useEffectEvent } from 'react';
import { useForm } from 'react-hook-form';
import { graphQLErrors } from '~/client/graphQLErrors';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useSendEmailMutation } from '~/graphql/contact/sendEmailToTheCompany';
import type { TypeMessage } from '~/graphql/enums';
import { useOneAtATime } from '~/hooks/useOneAtATime';
import { translate } from '~/i18n/translate';
import { masks } from '~/utils/masks';
import { messageSchema } from './messageSchema';

/** The form for a message or a job application to the retailer. */
export function useMessageForm(typeMessage: TypeMessage) {
  const { consumerData, favoriteStore } = useConsumer();
  const { showSnackbar } = useSnackBar();
  const [sendEmail] = useSendEmailMutation({ fetchPolicy: 'no-cache' });

  // Computed in each render, so the schema and the read-only fields follow the record.
  const known = {
    name: consumerData?.name ?? '',
    documentNo: masks.username(consumerData?.documentNo, false),
    email: consumerData?.email ?? '',
  };
  // Validating on each change keeps `isValid` current for the button. The default values count
  // only at the first render, which is why `fill` exists.
  const form = useForm({
    resolver: valibotResolver(messageSchema({ needsFile: typeMessage === 'WORK_WITH_US', known })),
    mode: 'onChange',
    defaultValues: { ...known, subject: '', message: '', file: { name: '', base64: '' } },
  });

  // the customer's record may come later than the form
  const fill = useEffectEvent(() => {
    // Resetting single fields leaves a subject or message typed meanwhile alone. It also makes the
    // known value the field's default, to which the reset after sending returns.
    for (const name of ['name', 'documentNo', 'email'] as const)
      if (known[name]) form.resetField(name, { defaultValue: known[name] });
  });
  useEffect(() => fill(), [consumerData]);

  const [onSubmit, isSending] = useOneAtATime(
    form.handleSubmit(async ({ file, ...message }) => {
      const variables = {
        ...message,
        storeId: favoriteStore?.id ?? '',
        fileName: file.name,
        fileBase64: file.base64,
        typeMessage,
      };
      try {
        await sendEmail({ variables });
        showSnackbar(translate('screen.store_forms.form.success_message'), 'success');
        // Only a success clears the form; after an error the text stays for another attempt.
        form.reset();
      } catch (error) {
        // without an answer the message may have arrived, and the gateway can't be asked for it
        if (graphQLErrors(error).length)
          showSnackbar(translate('screen.store_forms.form.error_message'), 'danger');
        else showSnackbar(translate('screen.store_forms.form.unknown_message'), 'warning');
      }
    }),
  );

  return { form, known, isValid: form.formState.isValid, isSending, onSubmit };
}
