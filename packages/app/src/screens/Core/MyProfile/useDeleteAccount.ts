import { useRef } from 'react';
import { errorMessage } from '~/client/errorMessage';
import { graphQLErrors } from '~/client/graphQLErrors';
import { useOpenSheet } from '~/components/kit/BottomSheet/useOpenSheet';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useCreateConsumerDeleteRequestMutation } from '~/graphql/consumer/createConsumerDeleteRequest';
import { translate } from '~/i18n/translate';
import { useNavigator } from '~/navigation/useNavigator';

const isPending = (error: unknown) =>
  graphQLErrors(error).some(
    ({ message }) => message === 'This user already has a pending delete data request',
  );

/** Asks the retailer to delete the account. Closing the message about what happens next logs the customer out. */
export function useDeleteAccount() {
  const { handleLogout } = useConsumer();
  const { navigateHome } = useNavigator();
  const { showSnackbar } = useSnackBar();
  const { openSheet, open, close } = useOpenSheet<'confirm' | 'success'>();
  const [sendRequest, { loading }] = useCreateConsumerDeleteRequestMutation({ fetchPolicy: 'no-cache' });
  const wasSent = useRef(false);

  return {
    isConfirming: openSheet === 'confirm',
    isRequested: openSheet === 'success',
    isSending: loading,
    onAsk: () => open('confirm'),
    onCancel: () => close('confirm'),

    async onConfirm() {
      try {
        await sendRequest();
        wasSent.current = true;
        open('success');
      } catch (error) {
        const pending = 'screen.my_profile.invalid_delete_request';
        showSnackbar(isPending(error) ? translate(pending) : errorMessage(error), 'danger');
        navigateHome();
      }
    },

    /** A closing sheet can call this twice: the second call does nothing. */
    onClose() {
      close('success');
      if (!wasSent.current) return;
      wasSent.current = false;
      void handleLogout();
      navigateHome();
    },
  };
}
