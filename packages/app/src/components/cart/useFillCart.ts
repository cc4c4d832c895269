import type { RequestContext } from '~/client/requestContext';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { checkCartText, type Products } from '~/contexts/cart/fillCart';
import { useCartOperations } from '~/contexts/cart/useCartOperations';
import { translate } from '~/i18n/translate';

const shortfalls = { some: 'screen.cart.some_added', nothing: 'screen.cart.nothing_added' };

/**
 * Returns a function that adds several products to the cart with one mutation, and tells the customer whether all, some
 * or none of them were added. It throws if the mutation has failed.
 */
export function useFillCart() {
  const { showSnackbar } = useSnackBar();
  const { fillCart, whenAtRest, whatWasAdded } = useCartOperations();

  return async (
    send: (context: RequestContext) => Promise<unknown>,
    successMessage: string,
    products: Products = [],
    reload?: () => Promise<Products>,
  ) => {
    const before = await whenAtRest();
    const answer = await fillCart(send);
    const added = answer ? await whatWasAdded(before, products, reload) : undefined;
    if (added === 'all') showSnackbar(translate(successMessage), 'success');
    else showSnackbar(translate(added ? shortfalls[added] : checkCartText), 'warning');
  };
}
