/*
 * Drives the deletion sheets and sends the request behind them. One value from useOpenSheet tells
 * which sheet is open; onConfirm moves it from 'confirm' to 'success' once the request has
 * succeeded. The ref wasSent links that success to onClose, which logs the customer out only if it
 * is set.
 */
import { useRef } from 'react';
import { errorMessage } from '~/client/errorMessage';
import { graphQLErrors } from '~/client/graphQLErrors';
import { useOpenSheet } from '~/components/kit/BottomSheet/useOpenSheet';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useCreateConsumerDeleteRequestMutation } from '~/graphql/consumer/createConsumerDeleteRequest';
import { useOneAtATime } from '~/hooks/useOneAtATime';
import { translate } from '~/i18n/translate';
import { useNavigator } from '~/navigation/useNavigator';

/**
 * Recognises the refusal by its exact English text, so a change of wording on the server would
 * make it show up as an ordinary error.
 */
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
  const [sendRequest] = useCreateConsumerDeleteRequestMutation({ fetchPolicy: 'no-cache' });
  // A ref rather than state, because a second onClose can come before the next render and must
  // already see the reset value.
  const wasSent = useRef(false);

  // Also yields isSending, which the confirm button shows as its loading state.
  const [onConfirm, isSending] = useOneAtATime(async () => {
    try {
      await sendRequest();
      // Set before the sheet opens, so that the sheet can't be closed while this is still false.
      wasSent.current = true;
      open('success');
    } catch (error) {
      const pending = 'screen.my_profile.invalid_delete_request';
      showSnackbar(isPending(error) ? translate(pending) : errorMessage(error), 'danger');
      // After any failure the customer ends up at home, still logged in, as wasSent stays false.
      navigateHome();
    }
  });

  return {
    isConfirming: openSheet === 'confirm',
    isRequested: openSheet === 'success',
    isSending,
    onAsk: () => open('confirm'),
    onCancel: () => close('confirm'),

    onConfirm,

    /** A closing sheet can call this twice: the second call does nothing. */
    onClose() {
      close('success');
      if (!wasSent.current) return;
      // Reset before the logout starts, so that a repeated call returns at the line above.
      wasSent.current = false;
      void handleLogout();
      navigateHome();
    },
  };
}
