import { useState } from 'react';
import { useReactiveState } from '~/client/useReactiveState';
import { selectedStoreIdReactiveVar } from '~/client/variables';
import { checkCartText } from '~/contexts/cart/fillCart';
import { useCartOperations } from '~/contexts/cart/useCartOperations';
import { useAddComboToCartMutation } from '~/graphql/catalogue/addComboToCart';
import { translate } from '~/i18n/translate';
import { useStoreSells } from '~/components/cart/useStoreSells';
import { useLoggedinAction } from '~/components/account/LoginGuards/useLoggedinAction';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';

/**
 * Puts all products of a combo into the cart. Callers must ignore presses while `isAdding`, because the server adds the
 * products again with every request.
 */
export function useAddCombo(comboId: string | null | undefined, successMessage: string) {
  const [storeId] = useReactiveState(selectedStoreIdReactiveVar);
  const { showSnackbar } = useSnackBar();
  const storeSells = useStoreSells();
  const { fillCart, whenAtRest, holdsMoreThan } = useCartOperations();
  const [send] = useAddComboToCartMutation();
  const [isAdding, setAdding] = useState(false);

  const addCombo = async () => {
    if (!storeSells()) return;
    setAdding(true);
    try {
      const variables = { addComboToCartId: comboId ?? '', storeId: storeId ?? '' };
      const before = await whenAtRest();
      const answer = await fillCart((context) => send({ variables, context }));
      if (!answer) showSnackbar(translate(checkCartText), 'warning');
      else if (await holdsMoreThan(before)) showSnackbar(translate(successMessage), 'success');
      else showSnackbar(translate('screen.cart.nothing_added'), 'warning');
    } catch {
      showSnackbar(translate('errors.unexpected'), 'danger');
    }
    setAdding(false);
  };
  return { addCombo: useLoggedinAction(addCombo, true), isAdding };
}
