/*
 * Runs the activation that the customer confirms: it sends the mutation through `changeOnce`,
 * reads the discount again, shows a message and leaves the screen. A failure shows its message and
 * keeps the customer on the screen, where they can confirm again.
 */
import { changeOnce } from '~/client/changeOnce';
import { errorMessage } from '~/client/errorMessage';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useActivateUserCashbackMutation } from '~/graphql/clubOffers/activateUserCashback';
import { useOneAtATime } from '~/hooks/useOneAtATime';
import { translate } from '~/i18n/translate';
import { useRouter } from '~/navigation/useRouter';
import { fetchActiveDiscount } from './balance';

/** Turns the customer's balance into a discount, which can't be undone. */
export function useCashbackActivation() {
  const { query, back, navigation } = useRouter<'cashback_activation'>();
  const { showSnackbar } = useSnackBar();
  const [activateCashback] = useActivateUserCashbackMutation();

  /** Goes back, unless the customer has left the screen already. */
  const leave = () => navigation.isFocused() && back();

  const [onConfirmActivation, isActivating] = useOneAtATime(async () => {
    try {
      await changeOnce<unknown>({
        name: 'cashback',
        send: (context) => activateCashback({ context }),
        // An amount of 0 or null becomes undefined, so `find` answers with a value only when a
        // discount is active.
        find: async () => (await fetchActiveDiscount()) || undefined,
      });
      // A failure here is swallowed because the activation has already succeeded; otherwise the
      // `catch` below would report it as failed.
      await fetchActiveDiscount().catch(() => {}); // updates the screen with the balance
      showSnackbar(translate('screen.cashback_activation.activation_success'), 'success');
      leave();
    } catch (error) {
      showSnackbar(errorMessage(error), 'danger');
    }
  });

  return { value: Number(query?.value), isActivating, onConfirmActivation, onCancelActivation: leave };
}
