import { errorMessage } from '~/client/errorMessage';
import { graphQLErrors } from '~/client/graphQLErrors';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useActivateUserCashbackMutation } from '~/graphql/clubOffers/activateUserCashback';
import { useOneAtATime } from '~/hooks/useOneAtATime';
import { translate } from '~/i18n/translate';
import { useRouter } from '~/navigation/useRouter';
import { askActivated } from './balance';

/** Milliseconds after which an answer counts as lost. */
const patience = 15_000;

/** Turns the customer's balance into a discount, which can't be undone. */
export function useCashbackActivation() {
  const { query, back, navigation } = useRouter<{ value: number | string }>();
  const { showSnackbar } = useSnackBar();
  const [activateCashback] = useActivateUserCashbackMutation();

  /** Whoever has left meanwhile stays where they are. */
  const leave = () => navigation.isFocused() && back();

  const [onConfirmActivation, isActivating] = useOneAtATime(async () => {
    try {
      const failure = await activateCashback({ context: { patience } }).then(
        () => undefined,
        (error: unknown) => error,
      );
      if (graphQLErrors(failure).length) throw failure;
      // asked in either case: the balance's own screen learns of it, and perhaps only the answer got lost
      const activated = await askActivated().catch(() => 0);
      if (failure && !activated) throw failure;
      showSnackbar(translate('screen.cashback_activation.activation_success'), 'success');
      leave();
    } catch (error) {
      showSnackbar(errorMessage(error), 'danger');
    }
  });

  return { value: Number(query?.value), isActivating, onConfirmActivation, onCancelActivation: leave };
}
