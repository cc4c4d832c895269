import { useStoreSells } from '~/components/cart/useStoreSells';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { checkCartText } from '~/contexts/cart/fillCart';
import { useCartOperations } from '~/contexts/cart/useCartOperations';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useAddShoppingListToCartMutation } from '~/graphql/lists/addShoppingListToCart';
import { useOneAtATime } from '~/hooks/useOneAtATime';
import { translate } from '~/i18n/translate';

/** Puts everything on a list into the cart of the chosen store. */
export function useAddListToCart() {
  const storeId = useConsumer().favoriteStore?.id ?? '';
  const { showSnackbar } = useSnackBar();
  const storeSells = useStoreSells();
  const { fillCart, whenAtRest, holdsMoreThan } = useCartOperations();
  const [send] = useAddShoppingListToCartMutation();

  const [addShoppingListToCart] = useOneAtATime(async (shoppingListId: string) => {
    if (!storeSells()) return;
    try {
      const before = await whenAtRest();
      const answer = await fillCart((context) => send({ variables: { shoppingListId, storeId }, context }));
      if (!answer) return showSnackbar(translate(checkCartText), 'warning');
      if (!answer.data?.addShoppingListToCart?.success) throw new Error('The list was not added');
      if (await holdsMoreThan(before))
        showSnackbar(translate('screen.shopping_lists.added_to_cart'), 'success');
      else showSnackbar(translate('screen.cart.nothing_added'), 'warning');
    } catch {
      showSnackbar(translate('errors.unexpected'), 'warning');
    }
  });
  return addShoppingListToCart;
}
