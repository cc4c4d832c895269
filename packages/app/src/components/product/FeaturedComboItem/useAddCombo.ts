/*
 * Builds the handler behind a combo's add button. A press passes the login guard first, then the
 * one-at-a-time guard, then the store check, and only then does `fillCart` run the mutation with
 * the context it supplies. `isAdding` comes from the middle guard and drives the button's loading
 * state.
 */
import { useReactiveState } from '~/client/useReactiveState';
import { selectedStoreIdReactiveVar } from '~/client/variables';
import { useAddComboToCartMutation } from '~/graphql/catalogue/addComboToCart';
import { useOneAtATime } from '~/hooks/useOneAtATime';
import type { Products } from '~/contexts/cart/fillCart';
import { translate } from '~/i18n/translate';
import { useFillCart } from '~/components/cart/useFillCart';
import { useStoreSells } from '~/components/cart/useStoreSells';
import { useLoggedinAction } from '~/components/account/LoginGuards/useLoggedinAction';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';

/** Puts all products of a combo into the cart. The server adds them again with every request, so none may be sent twice. */
export function useAddCombo(
  comboId: string | null | undefined,
  successMessage: string,
  products?: Products | null,
) {
  const [storeId] = useReactiveState(selectedStoreIdReactiveVar);
  const { showSnackbar } = useSnackBar();
  const storeSells = useStoreSells();
  const fillCart = useFillCart();
  const [send] = useAddComboToCartMutation();

  // The whole task, store check included, runs inside the guard, so a second press during a slow
  // request doesn't send the combo again.
  const [addCombo, isAdding] = useOneAtATime(async () => {
    if (!storeSells()) return;
    try {
      const variables = { addComboToCartId: comboId ?? '', storeId: storeId ?? '' };
      await fillCart((context) => send({ variables, context }), successMessage, products ?? []);
    } catch {
      // Catching here turns a failed request into a message, and the task still ends normally.
      showSnackbar(translate('errors.unexpected'), 'danger');
    }
  });
  // The login guard is the outermost, so a press by a logged-out customer leads to login without
  // starting the task.
  return { addCombo: useLoggedinAction(addCombo, true), isAdding };
}
