/*
 * Gives a function that puts a whole shopping list into the cart by its id. It first checks that
 * the store sells, then hands the mutation to the shared cart filling, together with the list's
 * items as the cache knows them and a way to ask the gateway for them again.
 */
import type { ResultOf } from 'gql.tada';
import { client } from '~/client/client';
import { timeLimits } from '~/client/requestContext';
import { useFillCart } from '~/components/cart/useFillCart';
import { useStoreSells } from '~/components/cart/useStoreSells';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useAddShoppingListToCartMutation } from '~/graphql/lists/addShoppingListToCart';
import { SHOPPING_LISTS_QUERY } from '~/graphql/lists/shoppingLists';
import { useOneAtATime } from '~/hooks/useOneAtATime';
import { translate } from '~/i18n/translate';
import { AppError } from '~/utils/AppError';

const inTime = { timeLimit: timeLimits.press };

/** Puts everything on a list into the cart of the chosen store. */
export function useAddListToCart() {
  const storeId = useConsumer().favoriteStore?.id ?? '';
  const { showSnackbar } = useSnackBar();
  const storeSells = useStoreSells();
  const fillCart = useFillCart();
  const [send] = useAddShoppingListToCartMutation();

  const [addShoppingListToCart] = useOneAtATime(async (shoppingListId: string) => {
    if (!storeSells()) return;
    // A cache without the query, or a list that isn't in the answer, gives an empty array instead
    // of an error.
    const itemsIn = (answer?: ResultOf<typeof SHOPPING_LISTS_QUERY> | null) =>
      answer?.shoppingLists?.find(({ id }) => id === shoppingListId)?.items ?? [];
    try {
      await fillCart(
        async (context) => {
          const { data } = await send({ variables: { shoppingListId, storeId }, context });
          // A reply can arrive without a GraphQL error and still report no success; throwing keeps
          // it from counting as added.
          if (!data?.addShoppingListToCart?.success) throw new AppError(translate('errors.unexpected'));
          return data;
        },
        'screen.shopping_lists.added_to_cart',
        itemsIn(client.readQuery({ query: SHOPPING_LISTS_QUERY })),
        // another device may have changed the list
        async () => itemsIn((await client.query({ query: SHOPPING_LISTS_QUERY, context: inTime })).data),
      );
    } catch {
      // Failures end here as a warning, so the caller can drop the promise.
      showSnackbar(translate('errors.unexpected'), 'warning');
    }
  });
  return addShoppingListToCart;
}
