import { useState } from 'react';
import { errorMessage } from '~/client/errorMessage';
import { inTime } from '~/client/inTime';
import { useCart } from '~/contexts/cart/CartProvider';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useChangeCartStoreMutation } from '~/graphql/cart/changeCartStore';
import { useGetAllStoresQuery } from '~/graphql/stores/getAllStores';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { sortChanges } from './sortChanges';

const noChanges = sortChanges([]);

/** What has changed in the cart, and the customer's answer to it. */
export function useProductChanges() {
  const { cartData, moveCart, whenAtRest } = useCart();
  const { favoriteStore, handleChangeFavoriteStore } = useConsumer();
  const { showSnackbar } = useSnackBar();
  const [changeCartStore] = useChangeCartStoreMutation();
  // the app has the list already, the storefront's pages don't
  const { data, loading: isLoadingStores } = useGetAllStoresQuery({
    fetchPolicy: 'cache-first',
    skip: !cartData,
  });

  const [changedItems, setChangedItems] = useState(noChanges);
  const [isExpiredCart, setExpired] = useState(false);
  const [isOpen, setOpen] = useState(false);
  const [isMoving, setMoving] = useState(false);

  // each list that has been fetched is looked at once, and once more when a move has ended
  const changes = isMoving ? undefined : cartData?.changedCartItems;
  const [seen, setSeen] = useState<typeof changes>();
  if (changes !== seen) {
    setSeen(changes);
    if (changes?.length) {
      setChangedItems(sortChanges(changes));
      setExpired(favoriteStore?.ecommerceId === cartData?.storeId);
      setOpen(true);
    }
  }

  async function takeAlong() {
    setOpen(false);
    setMoving(true);
    try {
      const variables = { storeId: favoriteStore?.id ?? '' };
      const answer = await inTime((context) => moveCart(() => changeCartStore({ variables, context })));
      if (answer.data?.changeCartStore?.message !== 'success') throw new Error('change cart store');
    } catch (error) {
      console.warn('change cart store: ', error);
      showSnackbar(errorMessage(error), 'danger');
    }
    // whatever the answer was: a cart that hasn't moved brings its changes again, and the sheet with them
    await whenAtRest();
    setMoving(false);
  }

  return {
    isOpen,
    changedItems,
    /** The cart is in its own store, where it waited too long: there is nothing to go back to. */
    isExpiredCart,
    isLoadingStores,
    /** Goes back to the cart's store. */
    onClose() {
      setOpen(false);
      const cartStore = data?.stores?.find(({ ecommerceId }) => ecommerceId === cartData?.storeId);
      if (cartStore) handleChangeFavoriteStore(cartStore);
    },
    /** Takes the cart along, with its changes. */
    onConfirm: () => void takeAlong(),
  };
}
