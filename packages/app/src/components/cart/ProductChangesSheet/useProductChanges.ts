import { useState } from 'react';
import { errorMessage } from '~/client/errorMessage';
import { inTime } from '~/client/inTime';
import { useCart } from '~/contexts/cart/CartProvider';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useChangeCartStoreMutation } from '~/graphql/cart/changeCartStore';
import { useGetAllStoresQuery } from '~/graphql/stores/getAllStores';
import { useOneAtATime } from '~/hooks/useOneAtATime';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { sortChanges } from './sortChanges';

const noChanges = sortChanges([]);

export function useProductChanges() {
  const { cartData, moveCart, whenAtRest } = useCart();
  const { favoriteStore, handleChangeFavoriteStore } = useConsumer();
  const { showSnackbar } = useSnackBar();
  const [changeCartStore] = useChangeCartStoreMutation();
  // the app has this list in its cache; a page of the storefront may have to load it
  const { data, loading: isLoadingStores } = useGetAllStoresQuery({
    fetchPolicy: 'cache-first',
    skip: !cartData,
  });

  const [changedItems, setChangedItems] = useState(noChanges);
  const [isExpiredCart, setExpired] = useState(false);
  const [isOpen, setOpen] = useState(false);
  /** The store that was chosen when the sheet opened. */
  const [askedFor, setAskedFor] = useState(favoriteStore?.id);

  const [moveToChosenStore, isMoving] = useOneAtATime(async () => {
    setOpen(false);
    try {
      const variables = { storeId: favoriteStore?.id ?? '' };
      const answer = await inTime((context) => moveCart(() => changeCartStore({ variables, context })));
      if (answer.data?.changeCartStore?.message !== 'success') throw new Error('change cart store');
    } catch (error) {
      console.warn('change cart store: ', error);
      showSnackbar(errorMessage(error), 'danger');
    }
    // a cart that hasn't moved still has its changes, so the sheet opens again
    await whenAtRest();
  });

  // the sheet opens once for each new list of changes, and again after a move that left some
  const changes = isMoving ? undefined : cartData?.changedCartItems;
  const [seen, setSeen] = useState<typeof changes>();
  if (changes !== seen) {
    setSeen(changes);
    if (changes?.length) {
      setChangedItems(sortChanges(changes));
      setExpired(favoriteStore?.ecommerceId === cartData?.storeId);
      setAskedFor(favoriteStore?.id);
      setOpen(true);
    }
  } else if (isOpen && askedFor !== favoriteStore?.id) {
    setOpen(false); // in a browser the customer can leave the store without an answer
  }

  return {
    isOpen,
    changedItems,
    /** The cart expired in its own store, so there is no other store to go back to. */
    isExpiredCart,
    isLoadingStores,
    /** Chooses the cart's store again. */
    onClose() {
      setOpen(false);
      const cartStore = data?.stores?.find(({ ecommerceId }) => ecommerceId === cartData?.storeId);
      if (cartStore) handleChangeFavoriteStore(cartStore);
    },
    /** Moves the cart to the chosen store and accepts the changes. */
    onConfirm: () => void moveToChosenStore(),
  };
}
