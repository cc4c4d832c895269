import type { RequestContext } from '~/client/requestContext';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { checkCartText } from '~/contexts/cart/fillCart';
import { useCartOperations } from '~/contexts/cart/useCartOperations';
import { translate } from '~/i18n/translate';

/**
 * Returns a function that adds several products to the cart with one mutation, and tells the customer whether anything
 * was added. It throws if the mutation has failed.
 */
export function useFillCart() {
  const { showSnackbar } = useSnackBar();
  const { fillCart, whenAtRest, holdsMoreThan } = useCartOperations();

  return async (send: (context: RequestContext) => Promise<unknown>, successMessage: string) => {
    const before = await whenAtRest();
    const answer = await fillCart(send);
    if (!answer) showSnackbar(translate(checkCartText), 'warning');
    else if (await holdsMoreThan(before)) showSnackbar(translate(successMessage), 'success');
    else showSnackbar(translate('screen.cart.nothing_added'), 'warning');
  };
}
