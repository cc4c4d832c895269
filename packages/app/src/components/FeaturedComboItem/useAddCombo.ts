import { useRef } from 'react';
import { useConsumer } from '../../contexts/consumer/ConsumerProvider';
import { CART_QUERY } from '../../graphql/cart/cart';
import { useAddComboToCartMutation } from '../../graphql/catalogue/addComboToCart';
import { translate } from '../../i18n/translate';
import { useLoggedinAction } from '../LoginGuards/useLoggedinAction';
import { useSnackBar } from '../SnackBar/useSnackBar';

/** Puts all products of a combo into the cart, once at a time: the server adds them anew with every call. */
export function useAddCombo(comboId: string | null | undefined, successMessage: string) {
  const { favoriteStore } = useConsumer();
  const { showSnackbar } = useSnackBar();
  const [send, { loading }] = useAddComboToCartMutation({ refetchQueries: [CART_QUERY] });
  // a quick second press comes before the button has been drawn anew
  const isRunning = useRef(false);

  const addCombo = async () => {
    if (isRunning.current) return;
    isRunning.current = true;
    try {
      await send({ variables: { addComboToCartId: comboId ?? '', storeId: favoriteStore?.id ?? '' } });
      showSnackbar(translate(successMessage), 'success');
    } catch {
      showSnackbar(translate('errors.unexpected'), 'danger');
    } finally {
      isRunning.current = false;
    }
  };
  return { addCombo: useLoggedinAction(addCombo), isAdding: loading };
}
