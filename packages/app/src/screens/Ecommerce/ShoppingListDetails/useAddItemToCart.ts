/*
 * Makes the press handler that puts a listed product into the cart. It checks the store, works out
 * the next quantity, compares it with the limits and only then changes the cart.
 */
import { useStoreSells } from '~/components/cart/useStoreSells';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useCartOperations } from '~/contexts/cart/useCartOperations';
import { useProductCartItem } from '~/contexts/cart/useProductCartItem';
import { translate } from '~/i18n/translate';
import type { CatalogueProduct } from '~/rules/product';
import { increased, limitPassed } from '~/rules/quantity';
import { stepsOf } from '~/rules/steps';

/** Returns a function that raises a product's quantity in the cart by one step. */
export function useAddItemToCart(product: CatalogueProduct) {
  const { cartItem, selectedVariant: variant } = useProductCartItem(product);
  const { addItemToCart } = useCartOperations();
  const { showSnackbar } = useSnackBar();
  const storeSells = useStoreSells();

  return async () => {
    if (!storeSells()) return;
    const { limits, ...steps } = stepsOf(product);
    // This is the new total, not the difference: with 2 in the cart and a step of 1, addItemToCart
    // gets 3. A product that isn't in the cart starts from 0.
    const quantity = increased(cartItem?.quantity ?? 0, steps);
    // The new total is checked before anything is sent, so a passed limit leaves the cart as it
    // is.
    const limit = limitPassed(quantity, limits);
    if (limit) return showSnackbar(limit.message, limit.snackBarType);
    try {
      await addItemToCart({ product, quantity, variant });
      showSnackbar(translate('screen.shopping_list_details.add_item_success'), 'success');
    } catch {
      showSnackbar(translate('errors.unexpected'), 'warning');
    }
  };
}
