import { useState } from 'react';
import { useReactiveState } from '~/client/useReactiveState';
import { selectedStoreIdReactiveVar } from '~/client/variables';
import { useAddComboToCartMutation } from '~/graphql/catalogue/addComboToCart';
import { translate } from '~/i18n/translate';
import { useFillCart } from '~/components/cart/useFillCart';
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
  const fillCart = useFillCart();
  const [send] = useAddComboToCartMutation();
  const [isAdding, setAdding] = useState(false);

  const addCombo = async () => {
    if (!storeSells()) return;
    setAdding(true);
    try {
      const variables = { addComboToCartId: comboId ?? '', storeId: storeId ?? '' };
      await fillCart((context) => send({ variables, context }), successMessage);
    } catch {
      showSnackbar(translate('errors.unexpected'), 'danger');
    }
    setAdding(false);
  };
  return { addCombo: useLoggedinAction(addCombo, true), isAdding };
}
